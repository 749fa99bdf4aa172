/*
 * Shows today's itinerary day as a card, with its times in the device's clock format. If the store
 * has no such day, the component requests the itinerary, and the card appears once the store has
 * one. The overlay follows the requests in the store, so it can also cover a card that is already
 * there.
 */
import type { DateTime } from 'luxon';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { ACTION_TYPES } from '~/core/actions/types';
import { arrivalOf } from '~/core/helpers/portTimes';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { is24Hour } from '~/state/device';
import { shipName, shipTemperature } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { cruiseItineraryToday } from '~/state/voyage/itinerary';
import { isOneInFlight } from '~/state/waiting';
import { PortDayCard } from '~/widgets/cards/PortDayCard';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';

/**
 * A refresh of the events counts too, whichever part of the app began it.
 */
const isLoading = (state: RootState) =>
  isOneInFlight(state, [ACTION_TYPES.EVENTS_REFRESH, ACTION_TYPES.REFRESH_CRUISE_ITINERARY]);

/** Where the ship is today, and when to be back on board. */
export function ItineraryTodayCard() {
  const dispatch = useDispatch();
  const today = useSelector(cruiseItineraryToday);
  const timeFormat = useSelector(is24Hour) ? 'HH:mm' : 'h:mm a';
  const loading = useSelector(isLoading);
  const name = useSelector(shipName);
  const temperature = useSelector(shipTemperature);

  // Depends on the day and not on each render, so a day that stays missing does not set off one
  // request after another.
  useEffect(() => {
    if (!today) dispatch(refreshCruiseItinerary());
  }, [today, dispatch]);

  // Half past five in the afternoon becomes "17:30" or "5:30 pm". Without a moment the whole chain
  // is skipped and the result is undefined.
  const time = (moment?: DateTime | null) => moment?.toFormat(timeFormat).toLowerCase();
  return (
    <>
      <LoadingOverlay display={loading} />
      {today && (
        <PortDayCard
          bannerLabel={formatMessage(messages.currentCruise)}
          shipName={name}
          date={today.date.toFormat('MMM dd')}
          location={today.dayDescription}
          tempC={temperature?.celsius}
          tempF={temperature?.fahrenheit}
          arriveLabel={formatMessage(messages.arrive)}
          arrive={time(arrivalOf(today))}
          allAboardLabel={formatMessage(messages.allAboard)}
          aboard={time(today.allAboardTime)}
          info={formatMessage(messages.allAboardLatestInfo)}
        />
      )}
    </>
  );
}
