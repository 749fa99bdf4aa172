/*
 * Drives the content epics through a whole store: a test dispatches a trigger, looks at the search
 * requests that were recorded, replies to one and reads the outcome through the selectors. The
 * helper `start` bundles these steps. Time is moved by hand with the mocked timers, so nothing
 * here waits for a real clock.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { applicationResume } from '~/core/actions/app';
import { fetchHomepageConfig } from '~/core/actions/content';
import { fetchFleetShipData } from '~/core/actions/decks';
import { updateFeatureFlag } from '~/core/actions/flags';
import { faqActions, iaatoActions, lifeOnboardActions } from '~/core/actions/help';
import { homepageActions } from '~/core/actions/home';
import { fetchPorts } from '~/core/actions/ports';
import { updateActiveShip } from '~/core/actions/ship';
import type { AppAction } from '~/core/epics/types';
import { appFaq, appHomepage, appIaato, appLifeOnboard } from '~/state/app';
import { appWaiting } from '~/state/waiting';

const { getHomePageV2Content } = homepageActions;
const { getCruise101 } = homepageActions.cruise101Actions;
const { getOffersCarousel } = homepageActions.offerCarouselActions;

/**
 * Serves both as past state and as a trigger. The code shows up in the searches as `r=av` or as
 * `name:AV`.
 */
const averyn = updateActiveShip({ code: 'AV' });
const homeV2 = updateFeatureFlag('HOME_PAGE_V2', true);
const MINUTE = 60_000;

/**
 * The actions in `past` prepare the state without leaving requests behind; the test that expects
 * an empty list of requests depends on this.
 */
const start = (...past: AppAction[]) => {
  const store = startStore({ past });
  // The type is matched together with both of its separators, so a count for `homepage` does not
  // include `homepageV2`.
  const searches = (type: string) => store.requests.filter(({ path }) => path.includes(`&t=${type}&`));
  /** Dispatches the trigger and answers its search. */
  const load = (trigger: UnknownAction, type: string, results: unknown) => {
    // Only the latest search of the type gets the reply, as a test may load the same type several
    // times. If the trigger sent no search, nothing is answered and the expectations that follow
    // have to notice it.
    store.dispatch(trigger);
    searches(type).at(-1)?.reply({ results });
    // Lets work that is due within a millisecond run, so the caller can read the state straight
    // away.
    vi.advanceTimersByTime(1);
  };
  return { ...store, searches, load };
};

test.each([
  [applicationResume(), 'r=main,av&t=pages&q=data.preload:true&orderby=name'],
  [applicationResume(), 'r=main&t=guestAction&q=data.active:true&orderby=name'],
  [applicationResume(), 'r=main&t=homepage&q=&orderby=data.active DESC'],
  [applicationResume(), 'r=main&t=deckplan&q=&orderby=name'],
  [averyn, 'r=main&t=deckplan&q=name:AV&orderby=name'],
  [averyn, 'r=main&t=lifeonboard&q=name:AV&orderby=name'],
  [averyn, 'r=main&t=faq&q=&orderby=order'],
  [getOffersCarousel(), 'r=av&t=offerscarousel&q=&orderby=data.active DESC'],
])('%j searches for %s', (trigger, query) => {
  const { dispatch, requests } = start(averyn, homeV2);
  dispatch(trigger);
  // One trigger can send several searches, as the four rows for `applicationResume` show, so the
  // expected path only has to be among them.
  expect(requests.map(({ path }) => path)).toContain(`/anchor/api/search?${query}&o=&p=&hydrate=true`);
});

test('the tiles follow the layout, once the ship is known', () => {
  // No ship is set at first. The layout is answered, yet the tiles have to wait for the ship code
  // that their search carries.
  const { dispatch, load, searches } = start();
  load(fetchHomepageConfig(), 'homepage', []);
  expect(searches('tiles')).toEqual([]);
  dispatch(averyn);
  expect(searches('tiles')[0]?.path).toContain('r=av&');
});

test('with their flags off, home V2 and the expedition documents ask for nothing', () => {
  // The ship is set, so a missing ship cannot be the reason for the silence. The home flag is
  // simply never set, while the other one is switched off explicitly.
  const { dispatch, requests } = start(averyn, updateFeatureFlag('IAATO', false));
  for (const trigger of [
    getHomePageV2Content(),
    getCruise101(),
    getOffersCarousel(),
    iaatoActions.fetchIaatoDocs(),
  ]) {
    dispatch(trigger);
  }
  expect(requests).toEqual([]);
});

/**
 * Builds one record whose images can refer to its only file by the key `pool`. Entries in `data`
 * are spread last and so win over the first two arguments.
 */
const layout = (active: boolean, category: string[], data = {}) => ({
  name: 'Layout',
  data: { active, category, ...data },
  files: { pool: { path: 'content/pool.jpg', name: 'Pool' } },
});

test('one reply fills the layout, the copy block and the crew amounts of each phase it names', () => {
  const { load, read } = start(homeV2);
  const amounts = { standardContribution: 17, suiteContribution: 19 };
  // Covers an image that resolves, an empty entry that must be dropped, and a reference without a
  // file, which keeps its alternative text but gets no `src`.
  const sectionItems = [
    { label: 'Swim', link: '/spa', image: { ref: 'pool' } },
    null,
    { label: 'Lost', image: { ref: 'gone' } },
  ];
  load(getHomePageV2Content(), 'homepageV2', [
    layout(true, ['PRE_CRUISE', 'ON_CRUISE'], {
      copyBlock: { copyBlockTitle: 'Welcome' },
      crewAppreciation: amounts,
      sectionContent: [{ name: 'Today', sectionItems }],
    }),
    { name: 'Without data' },
  ]);
  const homepage = read(appHomepage);
  // The record names two phases, so the same amounts must be stored under both.
  expect(homepage?.crewAppreciation).toMatchObject({ PRE_CRUISE: amounts, ON_CRUISE: amounts });
  expect(homepage?.copyBlock).toEqual([{ category: ['PRE_CRUISE', 'ON_CRUISE'], copyBlockTitle: 'Welcome' }]);
  expect(homepage?.config.ON_CRUISE?.content?.[0]?.items).toEqual([
    { label: 'Swim', link: '/spa', image: { src: 'content/pool.jpg', alt: 'Swim' } },
    { label: 'Lost', image: { alt: 'Lost' } },
  ]);
  // The carousel takes the alternative text from the file's name, "Pool", whereas the same item in
  // the layout above takes it from its label, "Swim".
  expect(homepage?.overflowCarousel[0]?.elements[0]?.sectionItems?.[0]?.image?.alt).toBe('Pool');

  // An empty reply must leave the stored homepage as it was.
  load(getHomePageV2Content(), 'homepageV2', []);
  expect(read(appHomepage)).toEqual(homepage);

  // The inactive record follows the active one for the same phase and removes it. PRE_CRUISE is
  // not mentioned in this reply and therefore stays.
  load(getHomePageV2Content(), 'homepageV2', [layout(true, ['ON_CRUISE']), layout(false, ['ON_CRUISE'])]);
  expect(Object.keys(read(appHomepage)?.config ?? {})).toEqual(['PRE_CRUISE']);
});

test('deals get their pictures, and Cruise 101 the editors’ order', () => {
  const { load, read } = start(averyn, homeV2);
  const sectionContent = [{ image: { ref: 'pool' }, altText: 'Pool' }, { altText: 'Plain' }];
  // The second record has no section content and must not appear in the result. In the first,
  // `altText` moves into the image when there is one and otherwise stays where it is.
  load(getOffersCarousel(), 'offerscarousel', [layout(false, [], { sectionContent }), layout(true, [])]);
  expect(read(appHomepage)?.offersCarousel).toEqual([
    { name: 'Layout', data: [{ image: { src: 'content/pool.jpg', alt: 'Pool' } }, { altText: 'Plain' }] },
  ]);

  // The orders 2, none and 1 must come out as 1, 2, none: an entry without an order goes last. The
  // same list is used for the records and for the items inside them, so both levels are checked.
  const unordered = [{ id: 'second', order: 2 }, { id: 'last' }, { id: 'first', order: 1 }];
  const ordered = [{ id: 'first' }, { id: 'second' }, { id: 'last' }];
  load(
    getCruise101(),
    'cruise101',
    unordered.map(entry => ({ ...entry, data: { items: unordered } })),
  );
  expect(read(appHomepage)?.cruise101).toMatchObject(
    ordered.map(entry => ({ ...entry, data: { items: ordered } })),
  );
});

test.each([undefined, 'no list'])('a reply whose results are %j keeps the stored FAQ', results => {
  const { load, read } = start();
  // Only the second category has a title, and the entry must still be stored as not nested.
  const categories = [{ items: [] }, { title: 'Later', items: [] }];
  load(faqActions.fetchFaq({ force: true }), 'faq', [{ name: 'Money', data: { categories } }]);
  load(faqActions.fetchFaq({ force: true }), 'faq', results);
  expect(read(appFaq)).toMatchObject([{ name: 'Money', isNested: false }]);
  // Even a reply that cannot be used has to end the waiting state, or the app would go on showing
  // that it loads.
  expect(read(appWaiting)).toEqual([]);
});

/**
 * Stands where a string belongs. Its key is easy to find in the serialised state if the object
 * slips through.
 */
const BROKEN = { broken: true };
const section = { name: BROKEN, category: BROKEN, sectionItems: [{ label: BROKEN, image: { ref: 'file' } }] };
const phase = { active: true, category: ['ON_CRUISE'], sectionContent: [section] };

// Each row gives the record type, the action that triggers its search, and data with the broken
// object in the text fields of that type.
test.each([
  ['homepage', fetchHomepageConfig(), { ...phase, header: { text: BROKEN }, menu: { text: BROKEN } }],
  [
    'homepageV2',
    getHomePageV2Content(),
    { ...phase, sectionContent: [{ name: BROKEN }], copyBlock: { copy: BROKEN } },
  ],
  ['offerscarousel', getOffersCarousel(), { sectionContent: [{ urlLink: BROKEN, image: { ref: 'file' } }] }],
  [
    'guestAction',
    applicationResume(),
    { state: 'HAS_BOOKING', actions: [{ label: BROKEN, on: { days: BROKEN } }] },
  ],
  [
    'cruise101',
    getCruise101(),
    { title: BROKEN, items: [{ highlightedSection: { highlightedTitle: BROKEN } }] },
  ],
  [
    'faq',
    faqActions.fetchFaq({ force: true }),
    { categories: [{ title: BROKEN, items: [{ question: BROKEN }] }] },
  ],
  ['lifeonboard', averyn, { sections: [{ title: BROKEN, sections: [{ topics: [{ title: BROKEN }] }] }] }],
  ['deckplan', applicationResume(), { decks: [{ name: BROKEN, image: { ref: 'file' } }] }],
  ['shipData', fetchFleetShipData(), { fullName: BROKEN, guests: BROKEN }],
  ['ports', fetchPorts('SJU'), { name: BROKEN, notes: 'Old town' }],
])(
  'a record of type %s is stored without the fields that hold an object in place of a string',
  (type, trigger, data) => {
    const { load, read } = start(averyn, homeV2);
    // The waiting list is blanked because it changes with the requests themselves, and the
    // comparison is about content only.
    const stored = () =>
      read(({ app, cruise, fleet }) => JSON.stringify([{ ...app, waiting: [] }, cruise, fleet]));
    const before = stored();
    load(trigger, type, [{ id: 'one', name: 'AV', data, files: { file: { path: BROKEN } } }]);
    // Without this check the test would also pass if the whole record were thrown away. The record
    // has to be stored, minus its broken fields.
    expect(stored()).not.toBe(before);
    expect(stored()).not.toContain('broken');
  },
);

test('life on board gets ids, survives an empty reply, and is cleared when the ship changes', () => {
  const { dispatch, load, read } = start(averyn);
  const refresh = lifeOnboardActions.refreshLifeOnboard({ force: true });
  // The first topic has no id and must be given one; the second must keep its own.
  load(refresh, 'lifeonboard', [{ data: { sections: [{ sections: [{ topics: [{}, { id: 'own' }] }] }] } }]);
  load(refresh, 'lifeonboard', []);
  expect(read(appLifeOnboard)?.[0]?.sections[0]?.topics).toEqual([{ id: expect.any(String) }, { id: 'own' }]);
  // An update without a code leaves no active ship, so the content of the previous one has to go.
  dispatch(updateActiveShip({}));
  expect(read(appLifeOnboard)).toEqual([]);
});

test('the expedition documents are searched once an hour, and the later of two with one name counts', () => {
  const { dispatch, load, read, searches } = start(updateFeatureFlag('IAATO', true));
  const list = (name: string) => ({
    data: { documents: [{ name: 'Rules', pdf: { ref: 'file' } }, { name: 'Without a file' }] },
    files: { file: { name, path: `content/${name}` } },
  });
  // Both records list a document called "Rules", and the file of the later record wins. The entry
  // without a file is left out of the result.
  load(iaatoActions.fetchIaatoDocs(), 'iaato', [list('old.pdf'), list('new.pdf')]);
  expect(read(appIaato)).toEqual({ Rules: { name: 'new.pdf', path: 'content/new.pdf' } });

  // `load` has already moved the clock by 1 ms, so this request comes 59 minutes and 1 ms after
  // the reply and sends nothing. One more minute passes the hour, and the second search goes out.
  vi.advanceTimersByTime(59 * MINUTE);
  dispatch(iaatoActions.fetchIaatoDocs());
  expect(searches('iaato')).toHaveLength(1);
  vi.advanceTimersByTime(MINUTE);
  dispatch(iaatoActions.fetchIaatoDocs());
  expect(searches('iaato')).toHaveLength(2);
});
