import DOMPurify from 'dompurify';
import {
  type AllHTMLAttributes,
  type ElementType,
  type MouseEvent,
  useLayoutEffect,
  useMemo,
  useRef,
} from 'react';
import { useLinkHandler } from '../hooks/useLinkHandler';
import { scrollTables } from './scrollTables';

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

const sanitize = (html: string, withoutLinks?: boolean) =>
  DOMPurify.sanitize(html, {
    ADD_ATTR: ['target'],
    // A form would load its target in place of the app, with what the guest has typed. Its content stays. The rules of
    // a style element hold for the whole page, and can send what the guest types to another host, letter by letter.
    FORBID_TAGS: ['form', 'style', ...(withoutLinks ? ['a', 'area'] : [])],
  });

export const SanitizedHtml = ({
  html,
  component: Element = 'div',
  withoutLinks,
  style,
  ...props
}: SanitizedHtmlProps) => {
  const openLink = useLinkHandler();
  const text = useRef<HTMLElement>(null);
  // React writes the markup anew for each new object, which would scroll the tables back.
  const markup = useMemo(() => ({ __html: sanitize(html, withoutLinks) }), [html, withoutLinks]);

  useLayoutEffect(
    () => (text.current && markup.__html.includes('<table') ? scrollTables(text.current) : undefined),
    [markup],
  );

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

  return (
    <Element
      {...props}
      ref={text}
      style={{ overflowWrap: 'anywhere', ...style }}
      onClick={followLink}
      // The sanitised markup must not be parsed and written anew: that can turn harmless text into elements again.
      // biome-ignore lint/security/noDangerouslySetInnerHtml: DOMPurify's output is made to be used as inner markup
      dangerouslySetInnerHTML={markup}
    />
  );
};
