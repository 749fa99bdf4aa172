/*
 * Shows the network state and lets a tester switch the ship and cloud networks. A switch changes
 * React state, an effect then runs the matching hook, and the hook replaces the probe address and
 * starts a check. The positions are also kept on `window`, so they survive closing the panel. The
 * API roots shown come from the manager's options and stay the same while a network is off.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { applicationStart, resetState } from '~/core/actions/app';
import { refreshShipTime } from '~/core/actions/ship';
import { getNetworkApi } from '~/core/api/networkApi';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { actualNetwork } from '~/state/actualNetwork';
import { shipCode, shipDateTime } from '~/state/ship';
import { isWaitingFor } from '~/state/waiting';
import { Divider } from '~/widgets/layout/Divider';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body3 } from '~/widgets/typography/Typography';
import { forceNetworkRecheck, networkHooks } from '../networkHooks';
import { ToolButton } from '../ToolButton';
import { LabeledControl } from './LabeledControl';

declare global {
  interface Window {
    /** The positions of the network switches. They last as long as the page, like the probe addresses. */
    shipNetworkOn?: boolean;
    cloudNetworkOn?: boolean;
  }
}

type WindowFlag = 'shipNetworkOn' | 'cloudNetworkOn';

/**
 * A flag that was never set counts as on, as both networks start enabled.
 */
const isWindowFlagOn = (name: WindowFlag) => !Object.hasOwn(window, name) || Boolean(window[name]);

/** Applies a switch's position when the screen opens and whenever the position changes. */
const useNetworkSwitch = (flag: WindowFlag, enable: () => void, disable: () => void) => {
  const [isOn, setIsOn] = useState(() => isWindowFlagOn(flag));
  // `enable` and `disable` must keep their identity between renders; functions created inline
  // would start a new check after every render.
  useEffect(() => {
    if (isOn) enable();
    else disable();
    window[flag] = isOn;
  }, [isOn, flag, enable, disable]);
  return [isOn, setIsOn] as const;
};

const { enableShipNetwork, disableShipNetwork, enableCloudNetwork, disableCloudNetwork } = networkHooks;

export const NetworkTestHooks = () => {
  const dispatch = useDispatch();
  const manager = getNetworkApi();
  const isRefreshingTime = useSelector(isWaitingFor(WAITING_KEYS.SHIPTIME_REFRESH));
  const [isShipOn, setIsShipOn] = useNetworkSwitch('shipNetworkOn', enableShipNetwork, disableShipNetwork);
  const [isCloudOn, setIsCloudOn] = useNetworkSwitch(
    'cloudNetworkOn',
    enableCloudNetwork,
    disableCloudNetwork,
  );
  const [isOffline, setIsOffline] = useState(!isShipOn && !isCloudOn);
  // The positions to return to when "Offline" is switched off.
  const [saved, setSaved] = useState({ shipEnabled: isShipOn, cloudEnabled: isCloudOn });
  const [isSettingUp, setIsSettingUp] = useState(false);

  const switchOffline = (offline: boolean) => {
    setIsOffline(offline);
    // Saved only on the way to offline, before both switches go off.
    if (offline) setSaved({ shipEnabled: isShipOn, cloudEnabled: isCloudOn });
    // With ship on and cloud off, going offline turns both off, and coming back restores ship on
    // and cloud off. Going offline ignores `saved`, so it does not matter that this render still
    // holds the old one.
    setIsShipOn(!offline && saved.shipEnabled);
    setIsCloudOn(!offline && saved.cloudEnabled);
  };

  const setUpPrecruise = () => {
    // Disables the button until the timeout has run; after that, a running refresh of the ship
    // time keeps it disabled.
    setIsSettingUp(true);
    // Also unlocks the two network switches, which are disabled while offline.
    setIsOffline(false);
    setIsShipOn(false);
    setIsCloudOn(true);
    // The app restarts after this render, whose effects switch the networks.
    setTimeout(() => {
      dispatch(resetState());
      dispatch(applicationStart());
      // Needed even though the switches start checks themselves: if ship was already off and cloud
      // on, no position changes, no effect runs and nothing else here would ask for a check.
      void forceNetworkRecheck(manager);
      dispatch(refreshShipTime());
      setIsSettingUp(false);
    });
  };

  return (
    <>
      <LoadingOverlay display={isRefreshingTime} />
      <LabelValue label="Network" value={useSelector(actualNetwork)} />
      <LabelValue label="Ship" value={useSelector(shipCode) ?? 'null'} />
      <LabelValue label="ServerTime" value={useSelector(shipDateTime)?.toISO() ?? 'null'} />
      <ToolButton onClick={() => forceNetworkRecheck(manager)}>Check Network</ToolButton>
      <LabelValue label="Ship API Root" value={manager.options.shipNetworkApiRoot} />
      <LabelValue label="Cloud API Root" value={manager.options.cloudNetworkApiRoot} />
      <div>
        <LabeledControl
          label="Offline (all networks disabled)"
          checked={isOffline}
          onChange={switchOffline}
        />
        <LabeledControl label="Ship network" checked={isShipOn} disabled={isOffline} onChange={setIsShipOn} />
        <LabeledControl
          label="Cloud network"
          checked={isCloudOn}
          disabled={isOffline}
          onChange={setIsCloudOn}
        />
      </div>
      <Divider />
      <Body3>Set up precruise: force network to cloud, then app reset and app start</Body3>
      <ToolButton disabled={isSettingUp || isRefreshingTime} onClick={setUpPrecruise}>
        Precruise
      </ToolButton>
    </>
  );
};
