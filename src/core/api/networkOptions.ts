import { settings } from '~/settings';
import type { NetworkState } from '../constants/states';

/** The getters through which the client reads the current state of the store. */
export interface NetworkGetters {
  getShipCode(): string | null | undefined;
  getNetworkState(): NetworkState | null | undefined;
  /** The network that the last completed check has found. Without it, `getNetworkState` answers. */
  getSettledNetworkState?(): NetworkState | null | undefined;
  getToken(): string | undefined;
}

/** The addresses of the two deployments of the servers: on board and in the cloud. */
export interface NetworkRoots {
  shipNetworkCheck: string;
  cloudNetworkCheck: string;
  shipNetworkApiRoot: string;
  cloudNetworkApiRoot: string;
  /** The root of the API that serves only the card offer. */
  cloudAemApiRoot?: string;
  shipAemApiRoot?: string;
  shipNetworkContentRoot: string;
  cloudNetworkContentRoot: string;
  shipNetworkAnchorRoot: string;
  cloudNetworkAnchorRoot: string;
}

export interface NetworkOptions extends NetworkGetters, NetworkRoots {
  /** The age in milliseconds at which the network state is checked again. */
  minCheckIntervalMillis?: number;
  minOfflineCheckIntervalMillis?: number;
}

/** A host is reached over https unless it names a scheme itself. */
export const withScheme = (host: string) => (/^https?:\/\//.test(host) ? host : `https://${host}`);

const shipBase = settings.SHIP_BASE;
const cloudBase = withScheme(settings.CLOUD_SERVER);

export const networkRoots: NetworkRoots = {
  shipNetworkCheck: `${shipBase}/myip`,
  cloudNetworkCheck: `${cloudBase}/ds-public/api/shipinfo/v1.0.0/ship`,
  shipNetworkApiRoot: `${shipBase}/qel-ds-ship/api`,
  cloudNetworkApiRoot: `${cloudBase}/ds-public/api`,
  cloudAemApiRoot: `${cloudBase}/api`,
  shipAemApiRoot: `${shipBase}/api`,
  shipNetworkContentRoot: `${shipBase}/content`,
  cloudNetworkContentRoot: `${cloudBase}/content`,
  shipNetworkAnchorRoot: shipBase,
  cloudNetworkAnchorRoot: `${cloudBase}/ds-public/api`,
};

const REQUIRED_OPTIONS = [
  'getShipCode',
  'getNetworkState',
  'shipNetworkCheck',
  'cloudNetworkCheck',
  'shipNetworkApiRoot',
  'cloudNetworkApiRoot',
  'shipNetworkContentRoot',
  'cloudNetworkContentRoot',
  'shipNetworkAnchorRoot',
  'cloudNetworkAnchorRoot',
  'getToken',
] as const;

const GETTERS = ['getShipCode', 'getNetworkState', 'getToken'] as const;

export const checkNetworkOptions = (options: NetworkOptions): void => {
  const missing = REQUIRED_OPTIONS.find(name => options[name] === undefined);
  if (missing) throw new Error(`Missing parameter ${missing} when constructing new Network`);
  const wrong = GETTERS.find(name => typeof options[name] !== 'function');
  if (wrong) throw new Error(`${wrong} must be a function`);
};
