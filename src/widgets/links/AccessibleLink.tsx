import type { ComponentProps, KeyboardEvent, MouseEvent } from 'react';

type Press = MouseEvent | KeyboardEvent;

interface AccessibleLinkProps extends ComponentProps<'a'> {
  /** Runs for a click, Enter or Space. Without it the anchor is a plain link. */
  callback?(event: Press): void;
}

const onPress = (callback: (event: Press) => void) => {
  const run = (event: Press) => {
    event.preventDefault();
    callback(event);
  };
  return {
    onClick: run,
    onKeyDown: (event: KeyboardEvent) => [' ', 'Enter'].includes(event.key) && run(event),
  };
};

export const AccessibleLink = ({ callback, children, ...anchorProps }: AccessibleLinkProps) => (
  <a role="link" tabIndex={0} {...(callback && onPress(callback))} {...anchorProps}>
    {children}
  </a>
);
