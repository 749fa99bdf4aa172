/*
 * Shows the guest's cruises as one column of cards and scrolls to the one that matters now. The
 * grouped bookings come from the store, and a refresh is asked for on mount, so the list may first
 * show stored data and then change. When the selector yields a new grouping, the cards render
 * again and an effect scrolls to the card that holds the shared ref. A button at the end leads to
 * the page for a missing booking.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshUserData } from '~/core/actions/account';
import { navigatePush } from '~/core/actions/navigation';
import { BACKGROUND_IMAGES } from '~/data/images';
import { messages } from '~/messages/messages';
import { nextBookingsPCF } from '~/state/account/bookings';
import type { BookingsByTime, CruiseBooking } from '~/state/types/booking';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { ScreenReaderPageTitle } from '~/widgets/typography/ScreenReaderPageTitle';
import { BrandBackground } from '../landing/BrandBackground';
import { CurrentBookingCard, FutureBookingCard, PastCruiseCard } from './bookingCards';

/** The cards scroll over the fleet's picture, which stays fixed. */
const Backdrop = styled(BrandBackground)({
  background: `linear-gradient(rgba(255, 255, 255, 0.03), rgba(255, 255, 255, 1)), ${coveringImage(BACKGROUND_IMAGES.background)}`,
  paddingTop: '0.5rem',
});

/**
 * Serves as the equality check of useSelector. While the three counts match, the earlier object is
 * kept, so a refresh with as many bookings as before does not scroll the list under the guest's
 * finger.
 */
const haveSameCounts = (one: BookingsByTime, other: BookingsByTime) =>
  (['past', 'current', 'future'] as const).every(time => one[time].length === other[time].length);

/** Keeps room above the card for its ribbon. */
const SCROLL_MARGIN = '2.1rem';

/** The list opens at the current or next cruise, with later cruises above it and past ones below. */
export const BookingsList = () => {
  const dispatch = useDispatch();
  const bookings = useSelector(nextBookingsPCF, haveSameCounts);
  const { past, current, future } = bookings;
  // Stays null when there is neither a current nor a future cruise. The list then keeps its
  // position.
  const firstInView = useRef<HTMLDivElement>(null);
  usePageTitle(messages.bookings, messages.myAccount);

  useEffect(() => {
    dispatch(refreshUserData());
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: Other bookings move the card that is to be in view.
  useEffect(() => {
    firstInView.current?.scrollIntoView();
  }, [bookings]);

  // The ref goes to the first current booking, or else to the first future one. The test is by
  // identity, which still holds in the reversed lists because copying an array keeps the same
  // booking objects.
  const cards = (list: readonly CruiseBooking[], Card: (props: { booking: CruiseBooking }) => ReactNode) =>
    list.map(booking => (
      <div
        key={`${booking.bookingNumber} ${booking.sailDate}`}
        ref={booking === (current[0] ?? future[0]) ? firstInView : undefined}
        style={{ scrollMarginTop: SCROLL_MARGIN }}
      >
        <Card booking={booking} />
      </div>
    ));

  // The lists are copied before reverse(), which works in place and would otherwise reorder the
  // array held in the store.
  return (
    <Backdrop>
      <ScreenReaderPageTitle>
        <Text message={messages.bookings} />
      </ScreenReaderPageTitle>
      <PagePadding>
        <ContentColumn>
          {cards([...future].reverse(), FutureBookingCard)}
          {cards(current, CurrentBookingCard)}
          {cards([...past].reverse(), PastCruiseCard)}
          <CenteredColumn>
            <Button
              kind={BUTTON_KINDS.PRIMARY_CTA}
              type="button"
              role="link"
              normalCase
              onClick={() => dispatch(navigatePush('/account/bookings/missing'))}
            >
              <Text message={messages.missingABooking} />
            </Button>
          </CenteredColumn>
        </ContentColumn>
      </PagePadding>
    </Backdrop>
  );
};
