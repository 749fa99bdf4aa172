/** Small pieces that the screens of dining, ordering, spa and excursions share. */

import { messages } from '~/messages/messages';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { DetailGridItem } from '../info/DetailGridItem';
import { LoadingOverlay } from '../overlays/LoadingOverlay';
import { Text } from '../Text';
import { SanitizedHtml } from '../typography/SanitizedHtml';
import { Body1, Body2 } from '../typography/Typography';
import { PageBody } from './PageBody';
import { PagePadding } from './PagePadding';

/** A column of blocks with even gaps. */
export const Stack = styled('div')<{ $gap?: string }>(({ $gap = '1.5rem' }) => ({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: $gap,
}));

/** Stays visible under a screen's scrolling content on phones. The bottom padding clears the footer's emblem. */
export const PhoneActionBar = styled('div')({
  display: 'grid',
  gap: '0.5rem',
  padding: `12px 20px ${PAGE_END}`,
  background: theme.white,
  boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.12)',
  zIndex: 1,
  [`@media ${theme.devices.tablet}`]: { display: 'none' },
});

const Html = styled(SanitizedHtml)({
  '& > :first-of-type': { marginTop: 0 },
  '& > :last-child': { marginBottom: 0 },
});

export const HtmlDescription = ({ html }: { html: string | undefined }) =>
  html && (
    <Body2 component="div">
      <Html html={html} />
    </Body2>
  );

export const LocationItem = ({ location }: { location: string | undefined }) => (
  <DetailGridItem>
    <DetailGridItem.Icon IconComponent={<Icons.Location />} />
    <DetailGridItem.Title>
      <Text message={messages.location} />
    </DetailGridItem.Title>
    <DetailGridItem.Subtitle>{location}</DetailGridItem.Subtitle>
  </DetailGridItem>
);

/** Replaces a screen whose data is missing: a spinner while it loads, and "feature unavailable" afterwards. */
export const UnavailablePage = ({ isLoading }: { isLoading: boolean }) => (
  <PageBody>
    <LoadingOverlay display={isLoading} />
    {!isLoading && (
      <PagePadding>
        <Body1 align="center">
          <Text message={messages.featureUnavailable} />
        </Body1>
      </PagePadding>
    )}
  </PageBody>
);
