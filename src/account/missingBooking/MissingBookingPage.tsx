/*
 * Lays out a centred title, a text and optional content in the account's background and column, so
 * that the steps of adding a booking look alike.
 */
import type { ReactNode } from 'react';
import type { Message } from '~/messages/types';
import { BackgroundLayout } from '~/widgets/layout/BackgroundLayout';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body2, H1 } from '~/widgets/typography/Typography';

interface MissingBookingPageProps {
  /**
   * The title is still a message, which is formatted here, whereas the text arrives formatted, so
   * a caller can join several messages into it.
   */
  title: Message;
  text: string;
  /**
   * Left out when there is nothing to fill in, as when no booking was found.
   */
  children?: ReactNode;
}

/** The page around both steps of adding a booking. */
export const MissingBookingPage = ({ title, text, children }: MissingBookingPageProps) => (
  <BackgroundLayout>
    <PagePadding>
      <ContentColumn>
        <H1 align="center">
          <Text message={title} />
        </H1>
        <Body2 align="center" margin="1rem 0 1.5rem">
          {text}
        </Body2>
        {children}
      </ContentColumn>
    </PagePadding>
  </BackgroundLayout>
);
