import DOMPurify from 'dompurify';
import type { AllHTMLAttributes, ElementType, MouseEvent } from 'react';
import { useLinkHandler } from '../hooks/useLinkHandler';

interface SanitizedHtmlProps extends AllHTMLAttributes<HTMLElement> {
  /** Markup from a server or a text; scripts, event handlers and forms are taken out. */
  html: string;
  component?: ElementType;
  /** Links are replaced by their content. */
  withoutLinks?: boolean;
}

/** In WebKit any MathML element may be a link. */
const LINKS = 'a, area, math[href], math [href]';

/** The web view opens these links itself without leaving the app. */
const STAYS_IN_APP = /^(#\/|mailto:|sms:|tel:)/i;

export const SanitizedHtml = ({
  html,
  component: Element = 'div',
  withoutLinks,
  ...props
}: SanitizedHtmlProps) => {
  const openLink = useLinkHandler();

  /** Any other link would load in the web view, in place of the app. */
  const followLink = (event: MouseEvent) => {
    const link = event.target instanceof window.Element && event.target.closest(LINKS);
    if (!link) return;
    const address = (link.getAttribute('href') ?? link.getAttribute('xlink:href') ?? '').trim();
    // Within another link, the web view may ignore this address, as Chromium does for MathML, and follow the outer one.
    if (STAYS_IN_APP.test(address) && !link.parentElement?.closest(LINKS)) return;
    event.preventDefault();
    openLink(address);
  };

  const markup = DOMPurify.sanitize(html, {
    ADD_ATTR: ['target'],
    // A form would load its target in place of the app, with what the guest has typed. Its content stays. The rules of
    // a style element hold for the whole page, and can send what the guest types to another host, letter by letter.
    FORBID_TAGS: ['form', 'style', ...(withoutLinks ? ['a', 'area'] : [])],
  });
  // The sanitised markup must not be parsed and written anew: that can turn harmless text into elements again.
  // biome-ignore lint/security/noDangerouslySetInnerHtml: DOMPurify's output is made to be used as inner markup
  return <Element {...props} onClick={followLink} dangerouslySetInnerHTML={{ __html: markup }} />;
};
