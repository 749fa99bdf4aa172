/*
 * Checks which parts of the state survive a restart when local storage has limited room. A store
 * filled with bulky lists is saved under a quota, read back and merged into a fresh state, and the
 * app's own selectors then tell what counts as loaded. As the quota shrinks, the tours go first,
 * then the programme, the map and the chat, while passes and tickets must survive throughout.
 */
import { expect, test, vi } from 'vitest';
import { annSignedIn, bookingOf } from '~/account/testing/guest';
import { mergeStoredState } from '~/app/store/mergeStoredState';
import { createRecordedStore } from '~/app/testing/recordedStore';
import { walletContents } from '~/state/account/wallet';
import { chatConvoList } from '~/state/messaging/chat';
import { areCurrentExcursionsFetched } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import { allEventActivities } from '~/state/voyage/activities';
import { speciesData } from '~/state/voyage/fleet';
import { isProgrammeMissing } from '~/voyage/itinerary/useVoyageDayLoad';
import { fetchDigitalKeycardSuccess } from './actions/account';
import { getBoardingPassSuccess } from './actions/bookings';
import { getAllConversationsSuccess } from './actions/chat';
import { refreshAllEventsSuccess, refreshEventsSuccess } from './actions/events';
import { loadSpeciesSuccess } from './actions/fleetMap';
import { populateUserSchedule } from './actions/schedule';
import { updateCruiseItinerary } from './actions/ship';
import { getShorexTicketSuccess, refreshShorexByDateSuccess } from './actions/shorex';

/** Stubs a local storage that takes so many characters, and records whether each write has succeeded. */
const stubStorage = (quota: number) => {
  const entries = new Map<string, string>();
  const writes: boolean[] = [];
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, text: string) => {
      // Measures each text alone, not the sum over all keys. The result is recorded before the
      // throw, so failed attempts show up in `writes` as well.
      writes.push(text.length <= quota);
      if (text.length > quota) throw new Error('QuotaExceededError');
      entries.set(key, text);
    },
  });
  return writes;
};

const DAY = '2024-03-04';
/**
 * Each list carries 100 × 1,000 = 100,000 characters of filler, which sets the scale of the
 * quotas: at 150,000 one list fits but not two, and at 50,000 none does.
 */
const hundred = <Item>(make: (id: string, text: string) => Item) =>
  Array.from({ length: 100 }, (_, index) => make(`${index}`, 'x'.repeat(1000)));

/**
 * Makes one ticket per id, pointing at the event with the same id. The ids used below, "7" and
 * "8", lie within the "0" to "99" that `hundred` hands out.
 */
const scheduleWithTickets = (...eventIds: string[]) => {
  const data = eventIds.map(id => ({ id, startTime: `${DAY}T19:00:00`, event: { id } }));
  return populateUserSchedule([{ schedule: [{ type: 'XDINING_EVENT', data }] }]);
};

const startVoyage = () => {
  const events = hundred((eventId, description) => ({
    originType: 'XDINING',
    eventId,
    description,
    startDateTime: '20240304190000',
  }));
  const tours = hundred((nbrTour, description) => ({
    nbrTour,
    description,
    excursionDepartures: [{ idTourDprt: nbrTour, dateDprt: DAY }],
  }));
  const bookings = [bookingOf('QX1', '20240304', '20240308')];
  return createRecordedStore({
    past: [
      ...annSignedIn({ network: 'SHIP', principal: '1001', bookings }),
      updateCruiseItinerary([{ date: DAY }]),
      getBoardingPassSuccess([{ checkinComplete: true }]),
      fetchDigitalKeycardSuccess({ resBoardCC: '7042010010' }),
      getShorexTicketSuccess([{ idTourDprt: 1, departDateString: '20240304' }]),
      scheduleWithTickets('7'),
      refreshShorexByDateSuccess({ date: DAY, shorex: tours as never }),
      refreshAllEventsSuccess(events),
      refreshEventsSuccess(events as never),
      loadSpeciesSuccess(hundred((id, name) => ({ id, name, data: {} }))),
      getAllConversationsSuccess({
        convoList: hundred((id, owner) => ({ id, owner, participants: [] })),
        unreadCountMap: {},
        userMap: {},
      }),
    ],
  }).store;
};

/**
 * Merges into the state of a new, empty store, so whatever the checks find there beyond the
 * initial state came out of the storage.
 */
const stateAfterRestart = (stored: object = {}): RootState => {
  const initial = createRecordedStore({}).store.getState();
  return mergeStoredState({ ...stored }, initial, initial);
};

/**
 * The keys match the names in `kept`, and their order matters too, because the loaded names are
 * compared as an array.
 */
const LOADED = {
  tours: areCurrentExcursionsFetched,
  programme: (state: RootState) => !isProgrammeMissing(state) && allEventActivities(state).length > 0,
  map: (state: RootState) => Boolean(speciesData(state)),
  chat: (state: RootState) => Boolean(chatConvoList(state)?.length),
};

test.each([
  { quota: 500_000, kept: ['tours', 'programme', 'map', 'chat'] },
  { quota: 450_000, kept: ['programme', 'map', 'chat'] },
  { quota: 250_000, kept: ['map', 'chat'] },
  { quota: 150_000, kept: ['chat'] },
  { quota: 50_000, kept: [] },
])('a storage for $quota characters holds the passes, the tickets and $kept', async ({ quota, kept }) => {
  vi.useFakeTimers();
  // Gives each quota a newly loaded `storedState`, so nothing that module remembers from one case
  // reaches the next. The import has to come after this reset.
  vi.resetModules();
  // The stub keeps pushing to this same array, so it is emptied in place further down; a new array
  // would stay empty.
  const writes = stubStorage(quota);
  const { readStoredState, storeState } = await import('./storedState');
  const voyage = startVoyage();
  const restart = () => {
    storeState({ ...voyage.getState() });
    // Runs any write that is waiting on a timer before the storage is read back.
    vi.runAllTimers();
    return stateAfterRestart(readStoredState());
  };

  const state = restart();
  expect(state.account).toMatchObject({ boardingPass: [{}], digitalKeycard: { resBoardCC: '7042010010' } });
  // One excursion ticket and one for event "7"; adding event "8" below makes three.
  expect(walletContents(state).tickets).toHaveLength(2);
  expect(Object.entries(LOADED).flatMap(([name, isLoaded]) => (isLoaded(state) ? [name] : []))).toEqual(kept);

  // The next write fits at once, and brings the event of a new ticket.
  writes.length = 0;
  voyage.dispatch(scheduleWithTickets('7', '8'));
  expect(walletContents(restart()).tickets).toHaveLength(3);
  // Exactly one attempt, and it succeeded: a failed try with a larger text first would give
  // `[false, true]`.
  expect(writes).toEqual([true]);
});
