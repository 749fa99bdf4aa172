/*
 * Sets the page title and lays out a padded column that shows the same title as its heading,
 * followed by whatever children the caller passes. One message feeds both places, so the two
 * cannot drift apart.
 */
import type { ReactNode } from 'react';
import type { Message } from '~/messages/types';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';

/** The page around the form and around the thanks. */
export const FeedbackPage = ({ title, children }: { title: Message; children: ReactNode }) => {
  usePageTitle(title);
  return (
    <PageBody>
      <PagePadding>
        <ContentColumn>
          <PageHeading title={<Text message={title} />} />
          {children}
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
