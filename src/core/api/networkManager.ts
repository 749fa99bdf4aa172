import { NETWORK_STATES, type NetworkState } from '../constants/states';
import { TIME_CONSTANTS } from '../constants/time';
import { logNetwork } from '../log';
import { plugin } from '../phone/device';
import { checkNetworkOptions, type NetworkOptions } from './networkOptions';
import { Transport, timeoutError } from './transport';
import { withTimeout } from './withTimeout';

const { CLOUD, OFFLINE, PENDING, SHIP } = NETWORK_STATES;

const PROBE_TIMEOUT_MS = TIME_CONSTANTS.FIVE_SECONDS_MS;
const LONGEST_RECHECK_INTERVAL_MS = 8 * TIME_CONSTANTS.ONE_MINUTE_MS;

type Answer = Exclude<NetworkState, 'PENDING'>;

const SETTLED_LOG: Record<Answer, string> = {
  SHIP: 'Set network to ship',
  CLOUD: 'Set to cloud',
  OFFLINE: 'Set to offline',
};

/** With these connection types the phone may be on the ship's network. A mobile connection only reaches the cloud. */
const MAY_REACH_SHIP: readonly (string | undefined)[] = ['wifi', 'ethernet', 'unknown', undefined];

/**
 * Finds out which servers the phone can reach: the ship's, only the cloud's, or none. The answer lives in the
 * store; the manager announces each change of it as an event.
 */
export class NetworkManager extends Transport {
  static readonly Events = { NETWORK_CHANGED: 'networkChanged' } as const;

  /** The URLs of the probes. Test hooks replace them to simulate the loss of a network. */
  shipNetworkCheck: string;
  cloudNetworkCheck: string;

  lastNetworkCheck = 0;
  inFlightNetworkCheck: Promise<void> | undefined;
  recheckShipNetworkInterval: number | undefined;
  networkCheckTimeout: ReturnType<typeof setTimeout> | undefined;

  constructor(options: NetworkOptions) {
    checkNetworkOptions(options);
    super(options);
    this.shipNetworkCheck = options.shipNetworkCheck;
    this.cloudNetworkCheck = options.cloudNetworkCheck;
  }

  onNetworkChanged(handler: (state: NetworkState) => void) {
    this.addEventListener(NetworkManager.Events.NETWORK_CHANGED, event =>
      handler((event as CustomEvent<NetworkState>).detail),
    );
  }

  updateNetwork(state: NetworkState) {
    if (state === this.options.getNetworkState()) return;
    this.dispatchEvent(new CustomEvent(NetworkManager.Events.NETWORK_CHANGED, { detail: state }));
  }

  /** Updates the network state if a check is due. It never rejects, and concurrent callers share one probe. */
  async checkNetwork(): Promise<void> {
    if (this.isBrowserBuild()) return this.updateNetwork(SHIP);
    if (!this.isCheckDue()) return;
    logNetwork('...Checking network');
    this.lastNetworkCheck = Date.now();
    return this.inFlightNetworkCheck ?? this.startProbe(() => this.probe());
  }

  /**
   * Probes at once, because the phone has changed its network. A probe that is already running may have tried the
   * former one, so it no longer decides, and whoever waits for it waits for the new one, too.
   */
  async checkNewNetwork(probe = () => this.probe()): Promise<void> {
    if (this.isBrowserBuild()) return this.updateNetwork(SHIP);
    this.stopRechecking();
    this.lastNetworkCheck = Date.now();
    const check = this.startProbe(probe);
    this.updateNetwork(PENDING);
    return check;
  }

  /** A browser build takes the ship's network for granted, and probes only to try the test hooks. */
  private isBrowserBuild() {
    return this.isWebapp() && !this.testhooksEnabled();
  }

  private isCheckDue() {
    const {
      minCheckIntervalMillis = TIME_CONSTANTS.ONE_MINUTE_MS,
      minOfflineCheckIntervalMillis = TIME_CONSTANTS.ONE_SECOND_MS - 1,
    } = this.options;
    const state = this.options.getNetworkState();
    const age = Date.now() - this.lastNetworkCheck;
    return (
      !state ||
      state === PENDING ||
      // The guest has set the phone's clock back.
      age < 0 ||
      age >= minCheckIntervalMillis ||
      (state === OFFLINE && age >= minOfflineCheckIntervalMillis)
    );
  }

  private startProbe(probe: () => Promise<Answer>): Promise<void> {
    const check: Promise<void> = probe().then(answer => {
      if (this.inFlightNetworkCheck === check) {
        this.settle(answer);
        this.inFlightNetworkCheck = undefined;
      }
      return this.inFlightNetworkCheck;
    });
    this.inFlightNetworkCheck = check;
    return check;
  }

  private async probe(): Promise<Answer> {
    try {
      await this.__fetchShipCheck();
      return SHIP;
    } catch {
      return this.__checkCloudNetwork();
    }
  }

  private settle(state: Answer) {
    logNetwork(SETTLED_LOG[state]);
    if (state === OFFLINE || (state === CLOUD && this.isWebapp())) this.recheckNetwork();
    else this.stopRechecking();
    this.updateNetwork(state);
  }

  /** Any answer at all means that the ship is there, even an error. */
  __fetchShipCheck(): Promise<Response> {
    const request = fetch(this.shipNetworkCheck, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' });
    return withTimeout(PROBE_TIMEOUT_MS, request, timeoutError(PROBE_TIMEOUT_MS));
  }

  async __checkCloudNetwork(): Promise<Answer> {
    logNetwork('Check cloud network');
    const request = this.__fetchJson(this.cloudNetworkCheck, {
      cache: 'no-store',
      timeout: PROBE_TIMEOUT_MS,
    });
    try {
      // The request's own timeout ends with the headers, and the body may never arrive.
      await withTimeout(PROBE_TIMEOUT_MS, request, timeoutError(PROBE_TIMEOUT_MS));
      return CLOUD;
    } catch {
      return OFFLINE;
    }
  }

  /**
   * Schedules the next check with exponential backoff: after 1, 2, 4 … 256 seconds, then no more until one
   * succeeds.
   */
  recheckNetwork() {
    if (this.networkCheckTimeout !== undefined) return;
    const previous = this.recheckShipNetworkInterval;
    const interval = previous === undefined ? TIME_CONSTANTS.ONE_SECOND_MS : 2 * previous;
    this.recheckShipNetworkInterval = interval;
    if (interval > LONGEST_RECHECK_INTERVAL_MS) return;
    this.networkCheckTimeout = setTimeout(() => {
      this.networkCheckTimeout = undefined;
      // This check is due even if a request has just made one, because nothing else continues the series.
      this.lastNetworkCheck = 0;
      this.checkNetwork();
    }, interval);
  }

  private stopRechecking() {
    clearTimeout(this.networkCheckTimeout);
    this.networkCheckTimeout = undefined;
    this.recheckShipNetworkInterval = undefined;
  }

  nowOnline = (): Promise<void> =>
    MAY_REACH_SHIP.includes(plugin('connection')?.type)
      ? this.checkNewNetwork()
      : this.checkNewNetwork(() => this.__checkCloudNetwork());

  nowOffline = async (): Promise<void> => {
    if (this.options.getNetworkState() === PENDING) return this.checkNetwork();
    this.recheckNetwork();
    this.updateNetwork(OFFLINE);
  };
}
