import { mirror } from './mirror';

/** The statuses of a guided feature that is scheduled for the guest. */
export const GUIDED_FEATURE_STATUSES = mirror('UNSCHEDULED', 'SCHEDULED', 'OPENED', 'DISMISSED', 'COMPLETED');
export type GuidedFeatureStatus = keyof typeof GUIDED_FEATURE_STATUSES;
