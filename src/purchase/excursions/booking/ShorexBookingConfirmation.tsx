/*
 * Shows the outcome of a reservation from the store, provided that it belongs to the departure in
 * the address. The outer component makes that check and redirects to the excursion list if it
 * fails. The inner one looks up the tour for its name, time and place, takes the guests and the
 * total from the reservation, and clears the reservation on leaving.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Link as RouteLink } from 'wouter';
import { navigatePush } from '~/core/actions/navigation';
import { shorexPendingClear } from '~/core/actions/shorex';
import { fullDate } from '~/core/helpers/dates';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { Redirect } from '~/frame/routes/Redirect';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shorexPendingReservations } from '~/state/purchase/shorex';
import type { PendingShorexReservation } from '~/state/types/shorex';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { Link } from '~/widgets/typography/Typography';
import { BookingConfirmationCard } from '../../confirmation/BookingConfirmationCard';
import { MissingDataPage } from '../../MissingDataPage';
import { useExcursion } from '../useExcursion';

function Confirmation({ pending, guestNames = [], totalPrice }: PendingShorexReservation) {
  const dispatch = useDispatch();
  const { excursion, ...lookup } = useExcursion();
  // The effect does nothing on mount and dispatches in its cleanup, so the card keeps its data
  // while it is on screen. It sits in this component, not in the outer one, so a redirect does not
  // clear a reservation that was never shown. It also stands before the early return, as hooks
  // must.
  useEffect(() => () => void dispatch(shorexPendingClear()), [dispatch]);

  if (!excursion) return <MissingDataPage {...lookup} />;
  const { nameExcursion, departure } = excursion;
  const walletLink = (
    <Link component={RouteLink} to="/account/wallet" fontSize="inherit" textDecoration="underline">
      {formatMessage(messages.preCruisePurchaseMultipleLink)}
    </Link>
  );
  return (
    <PageBody>
      <BookingConfirmationCard
        title={formatMessage(pending ? messages.excursionPending : messages.excursionBookingConfirmed)}
        subtitle={formatMessage(messages.bookingConfirmationSubtitle, {
          excursion: nameExcursion,
          adverb: formatMessage(pending ? messages.pending : messages.confirmed),
        })}
        details={{
          title: nameExcursion,
          date: fullDate(departure.dateDprt),
          time: formatUiTextTime(departure),
          location: departure.meetingPoint,
          guests: guestNames,
          pending,
          totalPrice,
        }}
        ticketInfo={<Text message={messages.shorexDigitalTicketOnCruise} values={{ walletLink }} />}
        action={{ label: formatMessage(messages.bookMore), onClick: () => dispatch(navigatePush('/shorex')) }}
      />
    </PageBody>
  );
}

/** Confirms only the booking of its own departure, and only after the server has answered. */
export function ShorexBookingConfirmation() {
  const departureID = useScreenRoute().params?.departureID;
  const reservation = useSelector(shorexPendingReservations);
  // `pending` has three states: undefined sends the guest to the list, true shows the pending
  // texts and false the confirmed ones. The id is turned into text because route parameters are
  // text: 5 has to match "5".
  return reservation?.pending !== undefined && String(reservation.departureID) === departureID ? (
    <Confirmation {...reservation} />
  ) : (
    <Redirect to="/shorex" />
  );
}
