/** The slices of `app.homepage`. An empty reply leaves each of them as it is. */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { homepageActions } from '~/core/actions/home';
import { compareBy } from '~/core/helpers/compareBy';
import { entriesOf, type LayoutData, resolveFile, toLayout } from '~/core/helpers/contentRecords';
import type { ContentRecord, FileRef } from '~/state/types/content';
import type { CopyBlock, CrewContribution, Cruise101Entry, Deal, HomepageState } from '~/state/types/home';

const {
  copyBlockActions,
  crewAppreciationActions,
  cruise101Actions,
  homeConfigActions,
  offerCarouselActions,
  overflowCarouselActions,
  triggerWifiGuideActions,
} = homepageActions;

/**
 * As it comes from the server, the image is a reference to a file of the record, not yet a source
 * address.
 */
type OffersEntry = ContentRecord<{ sectionContent?: readonly (Omit<Deal, 'image'> & { image?: FileRef })[] }>;

/**
 * Turns file references into image sources with the record's own `files`, so it needs the whole
 * entry and not just its sections.
 */
const toDeals = ({ data, files }: OffersEntry): readonly Deal[] =>
  entriesOf(data.sectionContent).map(({ image, ...section }) => {
    // The alternative text moves into the image, where Deal expects it. A section without an image
    // is passed on as it was, with any altText still at its top level.
    const { altText, ...deal } = section;
    return image ? { ...deal, image: { src: resolveFile(files, image), alt: altText } } : section;
  });

/**
 * Entries without sectionContent are left out, so a reply made up of such entries empties the
 * carousel, whereas an empty reply keeps the old one.
 */
const offersCarousel = createReducer<HomepageState['offersCarousel']>([], builder =>
  builder
    .addCase(offerCarouselActions.setCarouselOffers, (state, { payload }) =>
      payload.length === 0
        ? state
        : (payload as readonly OffersEntry[])
            .filter(({ data }) => data.sectionContent)
            .map(entry => ({ name: entry.name, data: toDeals(entry) })),
    )
    .addCase(offerCarouselActions.reset, () => []),
);

/**
 * The overflow carousel, layout, copy block and crew contribution are all read from this one kind
 * of record, so every part is optional.
 */
interface HomeV2Data extends LayoutData {
  /** The cruise phases that the entry serves. */
  category?: readonly string[];
  /**
   * The phases stand on the entry itself; the copyBlock reducer adds them to the stored block.
   */
  copyBlock?: Omit<CopyBlock, 'category'>;
  crewAppreciation?: CrewContribution;
}

type HomeV2Entry = ContentRecord<HomeV2Data>;

/**
 * The flag must be exactly true, so an entry without it counts as inactive.
 */
const activeEntries = (records: readonly ContentRecord[]) =>
  (records as readonly HomeV2Entry[]).filter(({ data }) => data.active === true);

/**
 * Each item gets an image object even when it has no image of its own. The alternative text is the
 * name of the referenced file, or undefined when there is none.
 */
const toOverflowEntry = ({ data, files }: HomeV2Entry) => ({
  category: data.category,
  elements: entriesOf(data.sectionContent).map(section => ({
    ...section,
    sectionItems: entriesOf(section.sectionItems).map(item => ({
      ...item,
      image: { src: resolveFile(files, item.image), alt: files?.[item.image?.ref ?? '']?.name },
    })),
  })),
});

/**
 * Only a reply without records keeps the old carousel. One whose entries are all inactive gives an
 * empty list.
 */
const overflowCarousel = createReducer<HomepageState['overflowCarousel']>([], builder =>
  builder
    .addCase(overflowCarouselActions.setOverflowCarousel, (state, { payload }) =>
      payload.length === 0 ? state : activeEntries(payload).map(toOverflowEntry),
    )
    .addCase(overflowCarouselActions.reset, () => []),
);

/**
 * Sorts a copy, because sort works in place and the records belong to the action's payload.
 */
const inEditorsOrder = <Entry extends { order?: number }>(entries: readonly Entry[]) =>
  [...entries].sort(compareBy(({ order }) => order ?? Number.NaN));

const toCruise101Entry = ({ id, name, data }: Cruise101Entry): Cruise101Entry => ({
  id,
  name,
  data: data.items ? { ...data, items: inEditorsOrder(entriesOf(data.items)) } : data,
});

/**
 * Order applies at two levels: the records are sorted by their own `order` here, and
 * toCruise101Entry then sorts the items within each.
 */
const cruise101 = createReducer<HomepageState['cruise101']>([], builder =>
  builder
    .addCase(cruise101Actions.setCruise101, (state, { payload }) =>
      payload.length === 0
        ? state
        : inEditorsOrder(payload as readonly ContentRecord<Cruise101Entry['data']>[]).map(toCruise101Entry),
    )
    .addCase(cruise101Actions.reset, () => []),
);

/**
 * Image references are resolved against the files of this entry, and a layout keeps nothing of the
 * record but its name and content.
 */
const toHomeV2Layout = (entry: HomeV2Entry) => {
  const { name, content } = toLayout(
    entry,
    ({ image, label }) => ({ image: { src: resolveFile(entry.files, image), alt: label } }),
    ({ category }) => ({ category }),
  );
  return { name, content };
};

/** An inactive entry removes the layout of its phases, even one that the same reply has just set. */
const config = createReducer<HomepageState['config']>({}, builder =>
  builder
    .addCase(homeConfigActions.fetchHomeConfigSuccess, (state, { payload }) => {
      // Works on a shallow copy, so phases that the reply does not mention keep their layout.
      const layouts = { ...(state as HomepageState['config']) };
      // Entries apply in the order of the reply, and the last one for a phase decides. If the
      // first is active for phases A and B and the second inactive for B, A gets a layout and B
      // ends without one.
      for (const entry of payload as readonly HomeV2Entry[]) {
        for (const phase of entry.data.category ?? []) {
          if (entry.data.active === true) layouts[phase] = toHomeV2Layout(entry);
          else delete layouts[phase];
        }
      }
      return layouts;
    })
    .addCase(homeConfigActions.reset, () => ({})),
);

/**
 * The first record decides whether the slice changes at all: without a copyBlock there, or with an
 * empty reply, the old blocks stay. Otherwise they are replaced by those of the active entries.
 */
const copyBlock = createReducer<HomepageState['copyBlock']>([], builder =>
  builder.addCase(copyBlockActions.setCopyBlock, (state, { payload }) =>
    (payload as readonly HomeV2Entry[])[0]?.data.copyBlock
      ? activeEntries(payload).map(({ data }) => ({ category: data.category, ...data.copyBlock }))
      : state,
  ),
);

/**
 * Begins with zero amounts under DEFAULT, so that key can be read before a reply arrives.
 */
const crewAppreciation = createReducer<HomepageState['crewAppreciation']>(
  { DEFAULT: { standardContribution: 0, suiteContribution: 0 } },
  builder =>
    builder.addCase(crewAppreciationActions.setContributions, (state, { payload }) => {
      for (const { data } of activeEntries(payload)) {
        if (!data.crewAppreciation) continue;
        // Writes phase by phase into the existing state, so a phase that no active entry names
        // keeps its amounts. When two entries name the same phase, the later one wins.
        for (const phase of data.category ?? []) state[phase] = data.crewAppreciation;
      }
    }),
);

/**
 * Null until a value is first set, and again after it is cleared; the payload is stored as it
 * comes.
 */
const triggerWifiGuide = createReducer<HomepageState['triggerWifiGuide']>(null, builder =>
  builder
    .addCase(triggerWifiGuideActions.setTriggerWifiGuideLastTriggered, (_state, { payload }) => payload)
    .addCase(triggerWifiGuideActions.clearTriggerWifiGuideLastTriggered, () => null),
);

export const homepage = combineReducers({
  crewAppreciation,
  cruise101,
  triggerWifiGuide,
  config,
  offersCarousel,
  overflowCarousel,
  copyBlock,
});
