/*
 * Tests which menus are served at a given time, how the hub orders its venue tiles, and which
 * opening hours apply to a chosen day. Each test builds its own state with stateWith and calls the
 * selectors on it, so no test needs another to run first. Where the answer hangs on the ship's
 * clock, the state carries a fixed time.
 */
import { expect, test } from 'vitest';
import { allCategories, appSelectedDateAllHours } from '../dining/venueHours';
import { shipClockAt, stateWith } from '../testing';
import { menuAvailableCalculator, sortVenues } from './ordering';

// The start counts as served and the end does not: 11:00 is open, 14:00 is closed. For 22:00 to
// 02:00 either half is enough, so 23:30 passes by the start and 00:00 by the end. Equal times give
// an empty span, not a whole day.
test.each([
  { from: '11:00', to: '14:00', at: '10:59', isOpen: false },
  { from: '11:00', to: '14:00', at: '11:00', isOpen: true },
  { from: '11:00', to: '14:00', at: '14:00', isOpen: false },
  { from: '22:00', to: '02:00', at: '21:59', isOpen: false },
  { from: '22:00', to: '02:00', at: '23:30', isOpen: true },
  { from: '22:00', to: '02:00', at: '00:00', isOpen: true },
  { from: '22:00', to: '02:00', at: '02:00', isOpen: false },
  { from: '12:00', to: '12:00', at: '12:00', isOpen: false },
  { from: null, to: null, at: '12:00', isOpen: false },
])('serves a menu from $from to $to at $at: $isOpen', ({ from, to, at, isOpen }) => {
  const venues = { bar: { menus: [{ id: 'drinks', startTime: from, endTime: to }] } };
  const app = { ordering: { venues } };
  const closed = { isInMenuHours: false, openMenues: {} };
  expect(
    menuAvailableCalculator(stateWith({ app, ship: { time: shipClockAt(`2024-05-03T${at}`) } })),
  ).toEqual({
    bar: isOpen ? { isInMenuHours: true, openMenues: { drinks: 'drinks' } } : closed,
  });
  // Without a ship time in the state the menu is expected to be closed, even in the rows where it
  // was open just now.
  expect(menuAvailableCalculator(stateWith({ app }))).toEqual({ bar: closed });
});

// Tiles are matched to venues by the last part of their link. One venue is inactive, one has no
// menus and one link has no venue at all, and these three keep their given order behind the open
// ones.
test('puts the venues first that take orders now', () => {
  const allDay = [{ id: 'm', startTime: '00:00', endTime: '23:59' }];
  const links = ['/venue/off', '/venue/closed', '/venue/open', '/inRoomOrdering', '/venue/unknown'];
  const openLinks = (isInRoomActive: boolean) => {
    const state = stateWith({
      ship: { time: shipClockAt('2024-05-03T12:00') },
      app: {
        atYourServiceConfig: { content: [{ items: links.map(link => ({ link })) }] },
        ordering: {
          venues: {
            off: { active: false, menus: allDay },
            closed: { active: true, menus: [] },
            open: { active: true, menus: allDay },
            inRoomOrdering: { active: isInRoomActive, menus: [{ startTime: null, endTime: null }] },
          },
        },
      },
    });
    return sortVenues(state).content?.[0]?.items.map(({ link, isMenuAvailable }) => [link, isMenuAvailable]);
  };
  expect(openLinks(true)).toEqual([
    ['/venue/open', true],
    ['/inRoomOrdering', true],
    ['/venue/off', false],
    ['/venue/closed', false],
    ['/venue/unknown', false],
  ]);
  // Ordering to the stateroom skips only the check of hours, which is why its menu without times
  // passed above. Once the venue is inactive, its tile is unavailable like the others.
  expect(openLinks(false)?.filter(([, isAvailable]) => isAvailable)).toEqual([['/venue/open', true]]);
});

test('gives the hours of the chosen day, venue by venue', () => {
  const [morning, evening, always] = [{ startTime: '07:00' }, { startTime: '18:00' }, { open24Hours: true }];
  const entry = (data: object, references?: object) => ({ id: '', name: '', data, references });
  const state = stateWith({
    app: {
      itinerary: { selectedDate: '2024-05-03' },
      openingHours: [
        entry(
          { category: 'Dining', venue: { pathRef: 'v/grill' }, defaultHours: [morning] },
          { 'v/grill': { name: 'Grill' } },
        ),
        entry({ category: 'SPA', otherVenue: 'Sauna', overrideHours: [{ ...always, dates: ['2024-5-4'] }] }),
        entry({
          category: 'dining',
          otherVenue: 'Grill',
          defaultHours: [always],
          overrideHours: [{ ...evening, dates: ['2024-5-2', '2024-5-3'] }],
        }),
        entry({ defaultHours: [always] }),
        entry({ otherVenue: 'Shop', defaultHours: [{ subtext: 'Ask a steward' }] }),
      ],
    },
  });
  // A slot that is open all day has no startTime and would show up here as undefined. Its absence
  // proves that the override for 3 May replaced the default hours of the second Grill entry.
  const hours = appSelectedDateAllHours(state).map(({ venueName, selectedDateHours }) => [
    venueName,
    selectedDateHours.map(({ startTime }) => startTime),
  ]);
  // Both Grill entries end up under one name, one by its reference and one by otherVenue. Sauna
  // has hours for 4 May only, and Shop has a text but no times, so neither is listed.
  expect(hours).toEqual([['Grill', ['07:00', '18:00']]]);
  expect(allCategories(state)).toEqual(['dining', 'spa']);
});
