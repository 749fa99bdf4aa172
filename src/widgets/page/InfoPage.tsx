/*
 * Frames simple text pages. One title message feeds both the page title hook and the visible
 * heading, so the two stay the same.
 */
import type { ReactNode } from 'react';
import type { Message } from '~/messages/types';
import { usePageTitle } from '../hooks/usePageTitle';
import { LoadingOverlay } from '../overlays/LoadingOverlay';
import { Text } from '../Text';
import { PageHeading } from '../typography/PageHeading';
import { ContentColumn } from './ContentColumn';
import { PageBody } from './PageBody';
import { PagePadding } from './PagePadding';

interface InfoPageProps {
  title: Message;
  isLoading?: boolean;
  /**
   * The children are rendered even while isLoading is true, underneath the overlay, so they must
   * cope with data that has not arrived.
   */
  children: ReactNode;
}

/** A page with a heading above one column, such as the FAQ. */
export const InfoPage = ({ title, isLoading, children }: InfoPageProps) => {
  usePageTitle(title);
  return (
    <PageBody>
      <LoadingOverlay display={isLoading} />
      <PagePadding>
        <ContentColumn>
          <PageHeading title={<Text message={title} />} />
          {children}
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
