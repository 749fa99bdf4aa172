import type { ComponentProps } from 'react';
import { flushSync } from 'react-dom';
import { hrefOf } from '~/core/helpers/links';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';

interface ClosingLinkProps extends ComponentProps<'a'> {
  /** A path of the app or a web address. */
  to: string;
  /** Closes the menu or the sheet around the link. */
  close(): void;
}

/** A link inside a menu or a sheet, which closes that overlay when it is followed. */
export const ClosingLink = ({ to, close, ...anchorProps }: ClosingLinkProps) => {
  const openLink = useLinkHandler();
  return (
    <a
      href={hrefOf(to)}
      onClick={event => {
        event.preventDefault();
        // A closing overlay restores the focus. That must happen before the new page takes the focus.
        flushSync(close);
        openLink(to);
      }}
      {...anchorProps}
    />
  );
};
