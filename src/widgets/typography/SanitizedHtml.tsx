import DOMPurify from 'dompurify';
import parse from 'html-react-parser';
import type { AllHTMLAttributes, ElementType } from 'react';

interface SanitizedHtmlProps extends AllHTMLAttributes<HTMLElement> {
  /** Markup from a server or a text; scripts and event handlers are taken out. */
  html: string;
  component?: ElementType;
  /** Links are replaced by their content. */
  withoutLinks?: boolean;
}

export const SanitizedHtml = ({
  html,
  component: Element = 'div',
  withoutLinks,
  ...props
}: SanitizedHtmlProps) => (
  <Element {...props}>
    {parse(
      DOMPurify.sanitize(html, { ADD_ATTR: ['target'], FORBID_TAGS: withoutLinks ? ['a', 'area'] : [] }),
    )}
  </Element>
);
