import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { messages } from '~/messages/messages';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body2, H2 } from '~/widgets/typography/Typography';
import { hasCheckinRecord, isLoadingDocument } from '../data/selectors';

/** Shows "No Booking Found" in place of a page's content when the first load has brought no check-in record. */
export const RequireRecord = ({ children }: { children?: ReactNode }) => {
  const hasRecord = useSelector(hasCheckinRecord);
  const isLoading = useSelector(isLoadingDocument);
  if (hasRecord || isLoading) return children;
  return (
    <PagePadding>
      <H2 component="h1" align="center" textTransform="capitalize">
        <Text message={messages.OLCINoBookingHeader} />
      </H2>
      <Body2 align="center">
        <Text message={messages.OLCINoBookingSubheader} />
      </Body2>
    </PagePadding>
  );
};
