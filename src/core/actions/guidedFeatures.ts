import { createAction } from '@reduxjs/toolkit';
import type { ContentRecord } from '~/state/types/content';
import type { GuidedFeatureStatus } from '../constants/guidedFeatures';

/** Guides of a few pages that open over any screen, by hand or at a planned time. */
export const guidedFeatureActions = {
  activeActions: {
    guidedFeatureSetActive: createAction(
      'guidedFeatures/active/guidedFeatureSetActive',
      (featureId: string, scheduleId?: string) => ({ payload: { featureId, scheduleId } }),
    ),
    guidedFeatureClearActive: createAction('guidedFeatures/active/guidedFeatureClearActive'),
  },
  featureActions: {
    fetchGuidedPages: createAction('guidedFeatures/features/fetchGuidedPages'),
    fetchGuidedPagesSuccess: createAction<readonly ContentRecord[]>(
      'guidedFeatures/features/fetchGuidedPagesSuccess',
    ),
  },
  scheduleActions: {
    fetchGuidedFeatureSchedule: createAction('guidedFeatures/schedule/fetchSchedule'),
    fetchGuidedFeatureScheduleSuccess: createAction<readonly ContentRecord[]>(
      'guidedFeatures/schedule/fetchGuidedFeatureScheduleSuccess',
    ),
    setScheduledFeatureStatus: createAction(
      'guidedFeatures/schedule/setScheduledFeatureStatus',
      (id: string, status: GuidedFeatureStatus) => ({ payload: { id, status } }),
    ),
    /** For all planned guides, or only for those with the given ids. */
    scheduleAllGuidedFeatures: createAction<readonly string[] | undefined>(
      'guidedFeatures/schedule/scheduleAllGuidedFeatures',
    ),
  },
};
