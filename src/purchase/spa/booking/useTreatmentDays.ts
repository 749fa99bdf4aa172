import { useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { spaActions } from '~/core/actions/spa';
import { clamp } from '~/core/helpers/numbers';
import { createSelector } from '~/state/createSelector';
import { NO_ITEMS } from '~/state/empty';
import { spaTreatmentDataSelector } from '~/state/purchase/spa';
import { shipDate } from '~/state/ship';
import { cruiseItinerary } from '~/state/voyage/itinerary';
import { useFreshPrices } from '../../useFreshPrices';

const DAYS_PER_WEEK = 7;

/**
 * The days of the voyage. The stored ones count as missing once the voyage is over, so that the form loads those of the
 * next. On a cruise-tour the last day is ashore.
 */
const treatmentDays = createSelector(
  [spaTreatmentDataSelector, cruiseItinerary, shipDate],
  (days, itinerary, today) => (today && itinerary.every(({ date }) => date < today) ? NO_ITEMS : days),
);

/** The chosen day of the voyage and its week, whose slots are requested when the week comes on screen. */
export function useTreatmentDays(treatmentId: string, shipCodeSF: string | null | undefined) {
  const dispatch = useDispatch();
  const days = useSelector(treatmentDays);
  const [chosenIndex, setChosenIndex] = useState(0);
  const dayIndex = clamp(0, chosenIndex, days.length - 1);
  const weekIndex = Math.floor(dayIndex / DAYS_PER_WEEK);
  const week = days.slice(weekIndex * DAYS_PER_WEEK, (weekIndex + 1) * DAYS_PER_WEEK);

  // The store may still hold another treatment's slots, if the app was ended on this screen.
  const requestedWeeks = useRef(new Set<string>());
  useLayoutEffect(() => {
    dispatch(spaActions.clearTreatmentAvailability());
    requestedWeeks.current.clear();
    return () => void dispatch(spaActions.clearTreatmentAvailability());
  }, [dispatch]);

  const [startDate, endDate] = [week[0], week.at(-1)].map(day => day?.date.toFormat('yyyyMMdd'));
  useLayoutEffect(() => {
    if (!shipCodeSF || !startDate || !endDate) return;
    // The epic may remember a reply from an earlier visit, whose slots are gone.
    const force = !requestedWeeks.current.has(startDate);
    requestedWeeks.current.add(startDate);
    dispatch(
      spaActions.getPreCruiseSpaTreatmentAvailability({ treatmentId, shipCodeSF, startDate, endDate, force }),
    );
  }, [dispatch, treatmentId, shipCodeSF, startDate, endDate]);

  // The first read belongs to the week, above. The other weeks are read again when they come on screen.
  const isReadingPrices = useFreshPrices(hasReturned => {
    if (!hasReturned || !shipCodeSF || !startDate || !endDate) return;
    requestedWeeks.current = new Set([startDate]);
    dispatch(spaActions.rereadTreatmentAvailability({ treatmentId, shipCodeSF, startDate, endDate }));
  }, spaActions.rereadTreatmentAvailability.type);

  return {
    isReadingPrices,
    day: days[dayIndex],
    week,
    weekIndex,
    weekCount: Math.ceil(days.length / DAYS_PER_WEEK),
    selectDay: (cruiseDay: number) => setChosenIndex(cruiseDay - 1),
    selectWeek: (step: number) => setChosenIndex((weekIndex + step) * DAYS_PER_WEEK),
  };
}

export type TreatmentDays = ReturnType<typeof useTreatmentDays>;
