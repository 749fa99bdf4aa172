import { mirror } from './mirror';

/** The life of a guided feature that is planned for the guest. */
export const GUIDED_FEATURE_STATUSES = mirror('UNSCHEDULED', 'SCHEDULED', 'OPENED', 'DISMISSED', 'COMPLETED');
export type GuidedFeatureStatus = keyof typeof GUIDED_FEATURE_STATUSES;
