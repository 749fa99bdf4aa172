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

/** A link in something that lies over the page, and that goes when the guest does. */
export const ClosingLink = ({ to, close, ...anchorProps }: ClosingLinkProps) => {
  const openLink = useLinkHandler();
  return (
    <a
      href={hrefOf(to)}
      onClick={event => {
        event.preventDefault();
        // What closes gives the focus back; only after that may the new page take it.
        flushSync(close);
        openLink(to);
      }}
      {...anchorProps}
    />
  );
};
