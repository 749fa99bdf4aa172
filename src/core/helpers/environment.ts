/*
 * Looks up the name of the build's environment by the priority in the settings; a priority outside
 * the table gives "UNKNOWN".
 */
import { settings } from '~/settings';

const ENVIRONMENTS = { 1: 'DEV', 2: 'QA', 5: 'STAGE', 7: 'PROD' } as const;
export type Environment = (typeof ENVIRONMENTS)[keyof typeof ENVIRONMENTS] | 'UNKNOWN';

/** The deployment environment of this build. */
export const getEnvironment = (): Environment =>
  (ENVIRONMENTS as Readonly<Record<string, Environment>>)[settings.ENVIRONMENT_PRIORITY] ?? 'UNKNOWN';
