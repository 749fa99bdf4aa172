import type { ReactNode } from 'react';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';

/** Underlined text that opens a route or a web address. Any other link opens the home. */
export const TextLinkButton = ({ link, children }: { link?: string; children: ReactNode }) => {
  const openLink = useLinkHandler();
  return (
    <Button
      type="button"
      kind={BUTTON_KINDS.TEXT_LINK}
      normalCase
      onClick={() => link && openLink(link, '/')}
    >
      {children}
    </Button>
  );
};
