import { useSelector } from 'react-redux';
import type { FeatureFlag } from '~/core/constants/flags';
import type { MOBILE_ONLY } from '~/core/constants/menus';
import type { FeatureState } from '~/core/constants/states';
import { type Environment, getEnvironment } from '~/core/helpers/environment';
import { isMobileOnlyDevice } from '~/core/helpers/page';
import { appFeatureFlags } from '~/state/app';
import { userFeatureState } from '~/state/featureState';
import { type ConditionalEntry, createConditionMatcher } from './conditions';

interface GuestConditions {
  environment: Environment;
  featureFlag: FeatureFlag;
  featureState: FeatureState;
  navigation: typeof MOBILE_ONLY;
  /** A condition on a build setting. */
  processEnv: boolean;
}

/** The conditions of a menu or route entry: `on` and `off` say for whom it exists. */
export type EntryConditions = ConditionalEntry<GuestConditions>;

/** Filters the entries to those that exist for this guest in this build. */
export const useAvailableEntries = <Entry extends EntryConditions>(entries: readonly Entry[]) => {
  const flags = useSelector(appFeatureFlags);
  const featureState = useSelector(userFeatureState);
  return entries.filter(
    createConditionMatcher<GuestConditions>({
      environment: environment => environment === getEnvironment(),
      featureFlag: flag => flags?.[flag] === true,
      featureState: state => state === featureState,
      navigation: isMobileOnlyDevice,
      processEnv: isOn => isOn,
    }),
  );
};
