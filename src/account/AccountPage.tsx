/*
 * Wraps its children in the page body, padding and content column, the plain frame for account
 * content without a heading.
 */
import type { ReactNode } from 'react';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';

export const AccountPage = ({ children }: { children?: ReactNode }) => (
  <PageBody>
    <PagePadding>
      <ContentColumn>{children}</ContentColumn>
    </PagePadding>
  </PageBody>
);
