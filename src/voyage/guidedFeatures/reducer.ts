/*
 * Keeps which guide is open, which guides exist and when each is to open, as three slices that do
 * not read each other. Replies with guides and schedules arrive as raw content records and are
 * reduced to keys, so a schedule entry names its guide, and a guide its pages, by collection key.
 * The scheduling epics read the statuses kept here and write them back through
 * setScheduledFeatureStatus.
 */
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { applicationStart } from '~/core/actions/app';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { logoutComplete } from '~/core/actions/session';
import { GUIDED_FEATURE_STATUSES } from '~/core/constants/guidedFeatures';
import { entriesOf } from '~/core/helpers/contentRecords';
import { pageCollectionKey } from '~/core/helpers/paths';
import type {
  ContentRecord,
  GuidedFeature,
  GuidedFeaturesState,
  ScheduledGuidedFeature,
} from '~/state/types/content';
import { OFFLINE_GUIDED_FEATURES } from './offlineGuide';

const { activeActions, featureActions, scheduleActions } = guidedFeatureActions;

/**
 * Holds one guide at most: activating another replaces the whole value, its scheduleId included.
 */
const active = createReducer<GuidedFeaturesState['active']>(null, builder =>
  builder
    .addCase(activeActions.guidedFeatureSetActive, (_state, { payload }) => payload)
    .addCase(activeActions.guidedFeatureClearActive, () => null),
);

interface GuideData {
  features?: readonly { guidedPage?: { pathRef?: string }; template?: string }[];
}

/** The pages that a guide refers to, in order. A reference to a missing page is skipped. */
export const pagesOfGuide = ({ data, references }: ContentRecord) =>
  entriesOf((data as GuideData).features).flatMap(({ guidedPage, template }) => {
    const page = references?.[guidedPage?.pathRef ?? ''];
    return page ? [{ page, template }] : [];
  });

/**
 * Page keys are built with the root of the guide, not that of the page: in a guide of root 'main',
 * the page 'first' becomes 'main-first'.
 */
const toFeature = (guide: ContentRecord): GuidedFeature => {
  const { id, name, path, root } = guide;
  const pages = pagesOfGuide(guide).map(({ page, template }) => ({
    pageKey: pageCollectionKey(root, page.id),
    template,
  }));
  return { id, name, path, root, pages };
};

type Features = GuidedFeaturesState['features'];

/**
 * Spread last, so the app's own guide wins over a stored one with the same key, while the other
 * stored guides stay.
 */
const withOfflineGuide = (stored: Features): Features => ({ ...stored, ...OFFLINE_GUIDED_FEATURES });

/**
 * A reply replaces the fetched guides as a whole, so one that it no longer contains disappears.
 * The offline guide is put back each time, even when the reply is empty.
 */
const features = createReducer<Features>({}, builder =>
  builder
    .addCase(featureActions.fetchGuidedPagesSuccess, (_state, { payload }) => ({
      ...OFFLINE_GUIDED_FEATURES,
      ...Object.fromEntries(
        payload.map(guide => [pageCollectionKey(guide.root, guide.id), toFeature(guide)]),
      ),
    }))
    .addCase(applicationStart, withOfflineGuide)
    .addCase(logoutComplete, withOfflineGuide),
);

interface ScheduleData extends Omit<ScheduledGuidedFeature, 'status' | 'guidedFeature'> {
  active?: boolean;
  guidedFeature?: { pathRef?: string };
}

const schedule = createReducer<GuidedFeaturesState['schedule']>({}, builder =>
  builder
    .addCase(scheduleActions.fetchGuidedFeatureScheduleSuccess, (state, { payload }) => {
      for (const { id, data, references } of payload as readonly ContentRecord<ScheduleData>[]) {
        const { active: isActive, guidedFeature, ...timing } = data;
        const guide = references?.[guidedFeature?.pathRef ?? ''];
        // Only an explicit false removes the entry; a record without the flag counts as active. A
        // record whose guide is not among its references changes nothing.
        if (isActive === false) delete state[id];
        else if (guide) {
          // New timing overrides the old, but the status survives: an entry already DISMISSED
          // stays so when the schedule is fetched again, and only a new one begins as UNSCHEDULED.
          state[id] = {
            ...state[id],
            ...timing,
            status: state[id]?.status ?? GUIDED_FEATURE_STATUSES.UNSCHEDULED,
            guidedFeature: { id: pageCollectionKey(guide.root, guide.id), name: guide.name },
          };
        }
      }
    })
    .addCase(scheduleActions.setScheduledFeatureStatus, (state, { payload: { id, status } }) => {
      // A status for an unknown id is ignored, so that it cannot create an entry without a guide
      // or a time.
      const entry = state[id];
      if (entry) entry.status = status;
    }),
);

export const guidedFeatures = combineReducers({ active, features, schedule });
