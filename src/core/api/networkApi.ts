/*
 * Keeps one `Network` client for the whole app: it is created once with the store's getters, tied
 * to the phone's connection events, and handed out afterwards to callers, who get an error if they
 * ask too early.
 */
import type { NetworkState } from '../constants/states';
import { plugin, whenDeviceReady } from '../phone/device';
import { Network } from './network';
import { type NetworkGetters, networkRoots } from './networkOptions';

let networkApi: Network | undefined;

/** Creates the single API client. `onNetworkChanged` is called for every change, including the first. */
export const createNetworkApi = ({
  onNetworkChanged,
  ...getters
}: NetworkGetters & { onNetworkChanged(state: NetworkState): void }): Network => {
  if (networkApi) throw new Error('The network api object has already been created');
  const api = new Network({ ...networkRoots, ...getters });
  networkApi = api;
  // Attached before the device callback, which may run at once and report the first state.
  api.onNetworkChanged(onNetworkChanged);

  const cookies = plugin('cookies');
  cookies?.inject(networkRoots.shipNetworkApiRoot);
  cookies?.inject(networkRoots.cloudNetworkApiRoot);
  whenDeviceReady(() => {
    document.addEventListener('online', api.nowOnline);
    document.addEventListener('offline', api.nowOffline);
    // The events report only later changes, so the present connection is read once here.
    if (plugin('connection')?.type === 'none') api.nowOffline();
    else api.nowOnline();
  });
  return api;
};

export const getNetworkApi = (): Network => {
  if (!networkApi) throw new Error('The network api object is not created yet');
  return networkApi;
};
