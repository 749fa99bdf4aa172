/*
 * Lists the product flags and the developer flags with a switch for each, and shows the store's
 * value next to the default worked out from the built-in list. A moved switch dispatches an
 * update, and the new status comes back through the store. The reset button dispatches a refresh
 * of the flags, and a table of the flags by ship closes the panel.
 */
import { useDispatch, useSelector } from 'react-redux';
import { refreshFeatureFlags, updateFeatureFlag } from '~/core/actions/flags';
import { DEVELOPER_FLAGS, PRODUCT_FLAGS } from '~/core/constants/flags';
import { builtInFlags } from '~/core/flags/builtInFlags';
import { evaluateFeatureFlags } from '~/core/flags/evaluateFeatureFlags';
import { FLEET_CODE } from '~/settings';
import { userInfoRoles } from '~/state/account/account';
import { appFeatureFlags } from '~/state/app';
import { createSelector } from '~/state/createSelector';
import { shipCode } from '~/state/ship';
import type { FeatureFlagValues } from '~/state/types/flags';
import { PlainList } from '~/widgets/lists/PlainList';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body2Bold } from '~/widgets/typography/Typography';
import { ToolButton } from '../../ToolButton';
import { LabeledControl } from '../LabeledControl';
import { FeatureFlagsByShipTable } from './FeatureFlagsByShipTable';

const FLAG_STATUS_LABELS = { enabled: 'ENABLED', disabled: 'DISABLED', missing: 'MISSING' };
/**
 * The spread comes first so that the two words after it win, while `missing` is taken over.
 */
const DEFAULT_LABELS = { ...FLAG_STATUS_LABELS, enabled: 'On', disabled: 'Off' };

/**
 * Tells an absent flag from one that is off: with `{ a: false }`, `a` gives `DISABLED` and `b`
 * gives `MISSING`. `Object.hasOwn` also keeps an inherited name such as `toString` from counting
 * as a flag.
 */
const flagStatusLabel = (flags: FeatureFlagValues | undefined, key: string, labels = FLAG_STATUS_LABELS) => {
  if (!flags || !Object.hasOwn(flags, key)) return labels.missing;
  return flags[key] ? labels.enabled : labels.disabled;
};

/** What the built-in list gives for this guest on this ship. */
const defaultFlags = createSelector([shipCode, userInfoRoles], (shipCode, roles) =>
  evaluateFeatureFlags({ featureFlags: builtInFlags, fleetID: FLEET_CODE, shipCode, roles }),
);

/**
 * The keys come from the constants and not from the store, so a flag that the store lacks still
 * has its row.
 */
const FlagList = ({ keys }: { keys: readonly string[] }) => {
  const dispatch = useDispatch();
  const flags = useSelector(appFeatureFlags);
  // The defaults depend on the ship code and the user's roles but not on the current flags, so
  // moving a switch leaves them as they are.
  const defaults = useSelector(defaultFlags);
  // `=== true` turns an absent flag into `false`, so the switch gets a boolean in any case, and
  // only the status text tells absent from off.
  return (
    <PlainList>
      {keys.map(key => (
        <li key={key}>
          <LabeledControl
            label={`${key} (Default: ${flagStatusLabel(defaults, key, DEFAULT_LABELS)})`}
            checked={flags?.[key] === true}
            status={flagStatusLabel(flags, key)}
            onChange={checked => dispatch(updateFeatureFlag(key, checked))}
          />
        </li>
      ))}
    </PlainList>
  );
};

export const FeatureFlagTestHooks = () => {
  const dispatch = useDispatch();
  return (
    <>
      <LabelValue label="FEATURE_FLAG" value="Name of the feature flag" />
      <LabelValue
        label="Default Value"
        value="The default value is pulled from the bundled featureFlag.json file, these are the defaults applied to the app before the remote featureFlag.json file is fetched from the content server."
      />
      <LabelValue
        label="Status"
        value="The [ENABLED|DISABLED] status of a feature flag. If the status is 'MISSING' this indicates the flag is availible as a default in the app but is likely missing in the remote file."
      />
      <Body2Bold>Public/General Flags</Body2Bold>
      <FlagList keys={Object.keys(PRODUCT_FLAGS)} />
      <Body2Bold>Internal Developer Flags</Body2Bold>
      <FlagList keys={Object.keys(DEVELOPER_FLAGS)} />
      <ToolButton onClick={() => dispatch(refreshFeatureFlags())}>Reset Flags</ToolButton>
      <Body2Bold>Flags refreshed from network</Body2Bold>
      <FeatureFlagsByShipTable />
    </>
  );
};
