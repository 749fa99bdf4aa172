import DOMPurify from 'dompurify';
import { createElement, Fragment, type ReactNode } from 'react';
import { Body2, Body2Bold } from '~/widgets/typography/Typography';

const rebuildChildren = (parent: Node | null): ReactNode =>
  createElement(Fragment, null, ...[...(parent?.childNodes ?? [])].map(rebuild));

const rebuild = (node: Node): ReactNode => {
  if (node.nodeType === Node.TEXT_NODE) return node.textContent;
  if (node.nodeName === 'P') return <Body2 color="darkGray">{rebuildChildren(node)}</Body2>;
  if (node.nodeName !== 'STRONG') return rebuildChildren(node);
  return (
    <Body2Bold component="strong" color="inherit">
      {rebuildChildren(node)}
    </Body2Bold>
  );
};

/**
 * Editors' HTML reduced to paragraphs and bold text; any other element keeps only its text. Scripts and styles are
 * removed whole before that, or their source would show.
 */
export const HtmlCopy = ({ content }: { content?: string }) =>
  content && (
    <Body2 component="div" color="darkGray" style={{ overflowWrap: 'anywhere' }}>
      {rebuildChildren(DOMPurify.sanitize(content, { RETURN_DOM_FRAGMENT: true, FORBID_TAGS: ['style'] }))}
    </Body2>
  );
