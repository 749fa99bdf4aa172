/*
 * Lays out a simple page: `title` sets both the page title and the visible heading, and the
 * children follow in the same column.
 */
import type { ReactNode } from 'react';
import type { Message } from '~/messages/types';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';

interface InfoPageProps {
  title: Message;
  /**
   * Controls just the overlay. The children are rendered either way, so they must cope with data
   * that has not arrived yet.
   */
  isLoading?: boolean;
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
