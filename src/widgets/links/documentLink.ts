import type { MouseEvent } from 'react';
import { documentHref } from '~/core/helpers/links';
import { openDocument } from '~/core/phone/browser';

/**
 * The `href` and the `onClick` of a link to a document. If the web view followed the link, an iPhone would show the
 * document in place of the app, without a way back, and Android would do nothing.
 */
export const documentLink = (address: string) => {
  const href = documentHref(address);
  const open = (event: MouseEvent) => {
    event.preventDefault();
    if (href) openDocument(href);
  };
  return { href, onClick: open };
};
