/*
 * Draws one card for a current, a future or a past cruise. The three share a header made from the
 * booking's summary, so the dates and the ship's name read alike on each. The future card keeps
 * its own countdown state, while the past card asks the store for a survey link and shows its
 * buttons according to the sign-in, the features and the cruise's dates.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getSurveyUrlAction } from '~/core/actions/bookings';
import { navigatePush } from '~/core/actions/navigation';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { isWebAddress } from '~/core/helpers/links';
import { openExternalUrl } from '~/core/phone/browser';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { FLEET_CODE } from '~/settings';
import { surveyURLs } from '~/state/account/account';
import { corvelId } from '~/state/account/guest';
import { isFeatureOn } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import type { CruiseBooking } from '~/state/types/booking';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { BookingCard } from '~/widgets/cards/BookingCard';
import { PreCruiseCountdownCard } from '~/widgets/cards/PreCruiseCountdownCard';
import { useInterval } from '~/widgets/hooks/useInterval';
import { cruiseCountdown, mayHaveStatement, mayHaveSurvey } from './bookingRules';
import { getBookingSummary } from './bookingSummary';

interface CardProps {
  booking: CruiseBooking;
}

/**
 * Leaves out the summary's cruiseInterval, because the result is spread into the card's props.
 */
const headerOf = (booking: CruiseBooking) => {
  const { date, shipName } = getBookingSummary(booking);
  const bookingNumber = formatMessage(messages.bookingNumberWithValue, {
    bookingNumber: booking.bookingNumber,
  });
  return { date, shipName, bookingNumber };
};

export const CurrentBookingCard = ({ booking }: CardProps) => (
  <BookingCard
    {...headerOf(booking)}
    title={booking.voyageName}
    bannerLabel={formatMessage(messages.currentCruise)}
    bannerType="PRIMARY"
  />
);

/**
 * The first countdown is worked out during the first render, so the card never appears without
 * numbers. Each minute it is computed anew from the clock instead of being counted down, so a late
 * or skipped tick causes no lasting error.
 */
export const FutureBookingCard = ({ booking }: CardProps) => {
  const [left, setLeft] = useState(() => cruiseCountdown(booking));
  useInterval(() => setLeft(cruiseCountdown(booking)), TIME_CONSTANTS.ONE_MINUTE_MS);
  return (
    <PreCruiseCountdownCard
      {...headerOf(booking)}
      {...left}
      location={booking.voyageName}
      bannerLabel={formatMessage(messages.futureCruise)}
      countdownLabel={formatMessage(messages.cruiseCountDown)}
      daysLabel={formatMessage(messages.days, { count: left.days })}
      hoursLabel={formatMessage(messages.hours, { count: left.hours })}
      minutesLabel={formatMessage(messages.minutes, { count: left.minutes })}
    />
  );
};

/**
 * Asking for a survey link and showing it are separate: a link already in the store is offered
 * even when the cruise is no longer recent enough to ask again.
 */
export const PastCruiseCard = ({ booking }: CardProps) => {
  const dispatch = useDispatch();
  const { bookingNumber = '', voyageId = '' } = booking;
  const loyaltyNumber = useSelector(corvelId);
  const surveyUrl = useSelector(surveyURLs)?.[bookingNumber] ?? '';
  // The selector comes before the &&, here and in the next condition. As a right-hand operand it
  // could be skipped, which would change the order of hooks between renders.
  const offersSurvey = useSelector(isFeatureOn('SURVEY')) && isWebAddress(surveyUrl);
  const offersStatement =
    useSelector(userFeatureState) === 'AUTHENTICATED' && FLEET_CODE !== 'JEX' && mayHaveStatement(booking);
  const isRecent = mayHaveSurvey(booking);

  // The dependencies are plain values, not the booking object, so a refresh that brings an equal
  // booking does not ask again. The answer arrives through the surveyURLs selector above, under
  // this booking's number.
  useEffect(() => {
    if (isRecent && loyaltyNumber) dispatch(getSurveyUrlAction(loyaltyNumber, voyageId, bookingNumber));
  }, [dispatch, isRecent, loyaltyNumber, voyageId, bookingNumber]);

  const header = headerOf(booking);
  // Several past cruises show buttons with the same text. The label adds the ship and the dates,
  // as in "ms Averyn, Jan 28–Feb 4, 2024", so that a screen reader can tell them apart.
  const linkProps = (text: Message) =>
    ({
      type: 'button',
      role: 'link',
      'aria-label': [formatMessage(text), header.shipName, header.date].join(', '),
      children: formatMessage(text),
    }) as const;

  return (
    <BookingCard
      {...header}
      title={booking.voyageName}
      bannerLabel={formatMessage(messages.pastCruise)}
      bannerType="TERTIARY"
    >
      {offersSurvey && (
        <Button
          kind={BUTTON_KINDS.PRIMARY_CTA}
          onClick={() => openExternalUrl(surveyUrl)}
          {...linkProps(messages.surveyButtonText)}
        />
      )}
      {offersStatement && (
        <Button
          kind={BUTTON_KINDS.SECONDARY_TEXT}
          style={{ display: 'block', marginTop: offersSurvey ? undefined : 0 }}
          onClick={() => dispatch(navigatePush('/account/statement/'))}
          {...linkProps(messages.pastStatementButtonText)}
        />
      )}
    </BookingCard>
  );
};
