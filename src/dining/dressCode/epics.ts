/*
 * Keeps the dress codes in the store up to date in two stages. The first three epics turn app
 * events, such as a new selected day or a new itinerary, into fetch actions for one date or a
 * span. The two request epics answer those actions with content searches under the ship's root.
 * Both end in the same success action, so the reducer need not know which search ran.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import type { DateTime } from 'luxon';
import { filter, map, mergeMap } from 'rxjs';
import { applicationResume, applicationStart } from '~/core/actions/app';
import {
  fetchDresscodeByDateAction,
  fetchDresscodeByDateRangeAction,
  fetchDresscodeSuccess,
  updateDresscodeByDateAction,
  updateDresscodeByDateRangeAction,
} from '~/core/actions/dresscode';
import { updateSelectedDate } from '~/core/actions/schedule';
import { updateCruiseItinerary } from '~/core/actions/ship';
import { createContentRequestEpic } from '~/core/epics/createContentRequestEpic';
import { shipCodeIsKnown } from '~/core/epics/triggers';
import type { AppEpic } from '~/core/epics/types';
import { resultsOf, type SearchReply } from '~/core/helpers/contentRecords';
import { toDateTime } from '~/core/helpers/dates';
import { eventDatePickerOptions } from '~/state/voyage/dayPicker';
import { shipRoot } from '../content';

/**
 * Accepts luxon dates and strings alike. A missing day or date gives a falsy result, which callers
 * test before they use it.
 */
const isoDateOf = (day?: { date?: DateTime | string }) => day?.date && toDateTime(day.date).toISODate();

/** Asks for the dress codes from the first day of the list to the last. An empty list asks for nothing. */
const fetchSpanOf = (days: readonly { date?: DateTime | string }[]) => {
  // Takes the ends as they stand without sorting, so the days must come in date order. A list with
  // a single day gives a span that starts and ends on that day.
  const [start, end] = [isoDateOf(days[0]), isoDateOf(days.at(-1))];
  return start && end ? [fetchDresscodeByDateRangeAction(start, end)] : [];
};

/**
 * A missing date becomes an empty string here, and the filter of `fetchDresscodeByDate` then drops
 * it, so no search goes out.
 */
const updateDresscodeByDate: AppEpic = action$ =>
  action$.pipe(
    filter(isAnyOf(updateSelectedDate, updateDresscodeByDateAction)),
    map(({ date }) => fetchDresscodeByDateAction(date ?? '')),
  );

/**
 * Reads the itinerary from the action itself and not from the store.
 */
const updateDresscodeOnItineraryUpdate: AppEpic = action$ =>
  action$.pipe(
    filter(updateCruiseItinerary.match),
    mergeMap(({ itinerary }) => fetchSpanOf(itinerary)),
  );

/**
 * These triggers carry no days, so the span comes from the day picker's options in the current
 * state. An empty picker yields no action.
 */
const updateDresscodeByDateRange: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(applicationResume, applicationStart, updateDresscodeByDateRangeAction)),
    mergeMap(() => fetchSpanOf(eventDatePickerOptions(state$.value))),
  );

const onSuccess = (reply: SearchReply) => fetchDresscodeSuccess(resultsOf(reply));

/**
 * Searches for a single day. The ship code is part of the search root, which is why the request
 * depends on `shipCodeIsKnown`.
 */
const fetchDresscodeByDate = createContentRequestEpic({
  name: 'fetchDresscodeByDate',
  triggeringActions: [fetchDresscodeByDateAction],
  contentPath: ({ date }, state, { anchorSearch }) =>
    anchorSearch({ type: 'dresscode', query: `data.date:date(${date})`, root: shipRoot(state) }),
  options: { filter: ({ date }) => Boolean(date), delayWhen: shipCodeIsKnown },
  successActionCreator: onSuccess,
});

/**
 * The same search for a span, with both ends put into one `between` query. One request covers the
 * voyage instead of one per day, and it is skipped unless both ends are present.
 */
const fetchDresscodeByDateRange = createContentRequestEpic({
  name: 'fetchDresscodeByDateRange',
  triggeringActions: [fetchDresscodeByDateRangeAction],
  contentPath: ({ start, end }, state, { anchorSearch }) =>
    anchorSearch({
      type: 'dresscode',
      query: `data.date:between(date(${start}),date(${end}))`,
      root: shipRoot(state),
    }),
  options: { filter: ({ start, end }) => Boolean(start && end), delayWhen: shipCodeIsKnown },
  successActionCreator: onSuccess,
});

/**
 * The translating epics only emit fetch actions, so they have an effect only together with the two
 * request epics at the end.
 */
export const dressCodeEpics: readonly AppEpic[] = [
  updateDresscodeByDate,
  updateDresscodeOnItineraryUpdate,
  updateDresscodeByDateRange,
  fetchDresscodeByDate,
  fetchDresscodeByDateRange,
];
