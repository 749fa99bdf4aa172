/*
 * Switches the ship or cloud network off by pointing its probe at an address meant not to answer,
 * and on again by restoring the address from the options. Each switch starts a new check.
 */
import { getNetworkApi } from '~/core/api/networkApi';
import type { NetworkManager } from '~/core/api/networkManager';
import { registerTestHook } from '~/core/testHooks';
import { settings } from '~/settings';

const NO_SERVER = settings.DISABLED_PROBE_URL || 'https://network-disabled.invalid/';

export const forceNetworkRecheck = (manager: NetworkManager) => manager.checkNewNetwork();

/** The manager's options keep the real addresses, however often a network is switched off. */
const switchNetwork = (probe: 'shipNetworkCheck' | 'cloudNetworkCheck', isOn: boolean) => (): void => {
  // Fetched when the hook runs, not at import, so a test can supply its own manager first.
  const manager = getNetworkApi();
  manager[probe] = isOn ? manager.options[probe] : NO_SERVER;
  void forceNetworkRecheck(manager);
};

export const networkHooks = {
  disableShipNetwork: switchNetwork('shipNetworkCheck', false),
  enableShipNetwork: switchNetwork('shipNetworkCheck', true),
  disableCloudNetwork: switchNetwork('cloudNetworkCheck', false),
  enableCloudNetwork: switchNetwork('cloudNetworkCheck', true),
};

/**
 * Registers each hook under its key in `networkHooks`.
 */
export const registerNetworkHooks = () => {
  for (const [name, hook] of Object.entries(networkHooks)) registerTestHook(name, hook);
};
