import DOMPurify from 'dompurify';
import parse from 'html-react-parser';
import type { AllHTMLAttributes, ElementType } from 'react';

interface SanitizedHtmlProps extends AllHTMLAttributes<HTMLElement> {
  /** Markup from a server or a text; scripts and event handlers are taken out. */
  html: string;
  component?: ElementType;
}

export const SanitizedHtml = ({ html, component: Element = 'div', ...props }: SanitizedHtmlProps) => (
  <Element {...props}>{parse(DOMPurify.sanitize(html, { ADD_ATTR: ['target'] }))}</Element>
);
