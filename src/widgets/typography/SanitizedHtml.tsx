import DOMPurify from 'dompurify';
import type { AllHTMLAttributes, ElementType, MouseEvent } from 'react';
import { useLinkHandler } from '../hooks/useLinkHandler';

interface SanitizedHtmlProps extends AllHTMLAttributes<HTMLElement> {
  /** Markup from a server or a text; scripts and event handlers are taken out. */
  html: string;
  component?: ElementType;
  /** Links are replaced by their content. */
  withoutLinks?: boolean;
}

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
    const link = event.target instanceof window.Element && event.target.closest('a, area');
    if (!link) return;
    const address = link.getAttribute('href')?.trim() ?? '';
    if (STAYS_IN_APP.test(address)) return;
    event.preventDefault();
    openLink(address);
  };

  const markup = DOMPurify.sanitize(html, {
    ADD_ATTR: ['target'],
    FORBID_TAGS: withoutLinks ? ['a', 'area'] : [],
  });
  // The sanitised markup must not be parsed and written anew: that can turn harmless text into elements again.
  // biome-ignore lint/security/noDangerouslySetInnerHtml: DOMPurify's output is made to be used as inner markup
  return <Element {...props} onClick={followLink} dangerouslySetInnerHTML={{ __html: markup }} />;
};
