/*
 * Turns an operation's path into a full URL and hands it to the fetch methods inherited from
 * NetworkManager. A request first awaits the network check, stops with an error if the app is
 * offline, and only then reads the root of the ship or the cloud. Building a content URL skips the
 * offline error, and its synchronous form skips the check too. The network state comes from the
 * functions in the options, so the class keeps no copy of it.
 */
import { NETWORK_STATES } from '../constants/states';
import { NO_NETWORK } from './failures';
import { NetworkManager } from './networkManager';
import type { RequestOptions } from './types';

/**
 * The API client. Each operation appends its path to the root URL of the server that the phone can reach: the
 * ship's or the cloud's.
 */
export class Network extends NetworkManager {
  /** Requests wait for a running check. The addresses of pictures do not, so they name the last server meanwhile. */
  private get isOnCloud() {
    // Without a getter for the settled state, the current one serves. Both are called detached
    // from the options object, so they must not rely on this.
    const { getNetworkState, getSettledNetworkState = getNetworkState } = this.options;
    // Every state but CLOUD, offline included, selects the ship's roots.
    return getSettledNetworkState() === NETWORK_STATES.CLOUD;
  }

  get apiRoot() {
    return this.isOnCloud ? this.options.cloudNetworkApiRoot : this.options.shipNetworkApiRoot;
  }

  get aemRoot() {
    return this.isOnCloud ? this.options.cloudAemApiRoot : this.options.shipAemApiRoot;
  }

  get contentRoot() {
    return this.isOnCloud ? this.options.cloudNetworkContentRoot : this.options.shipNetworkContentRoot;
  }

  get anchorCMSRoot() {
    return this.isOnCloud ? this.options.cloudNetworkAnchorRoot : this.options.shipNetworkAnchorRoot;
  }

  async checkNetworkAndRejectOffline(): Promise<void> {
    await this.checkNetwork();
    // The state is read after the awaited check, because its value before may be outdated. Callers
    // can tell this failure by its message: isOutcomeUnknown takes it as proof that nothing was
    // sent.
    if (this.options.getNetworkState() === NETWORK_STATES.OFFLINE) throw new Error(NO_NETWORK);
  }

  // The roots are read after the check, which may have found another network.

  async __conditionallyFetchJson<Reply>(path: string, options?: RequestOptions): Promise<Reply> {
    await this.checkNetworkAndRejectOffline();
    return this.__fetchJson(this.apiRoot + path, options);
  }

  async __conditionallyFetchJsonAem<Reply>(
    path: string,
    options?: RequestOptions,
  ): Promise<Reply | undefined> {
    await this.checkNetworkAndRejectOffline();
    // The root may be empty for one of the two servers. The caller then gets undefined, not an
    // error, and must handle that.
    return this.aemRoot ? this.__fetchJson(this.aemRoot + path, options) : undefined;
  }

  getJson<Reply>(path: string, options?: RequestOptions) {
    return this.__conditionallyFetchJson<Reply>(path, options);
  }

  postJson<Reply>(path: string, options?: RequestOptions) {
    // The method comes after the spread, so options cannot override it. The same holds for the
    // other operations that name a method.
    return this.__conditionallyFetchJson<Reply>(path, { ...options, method: 'POST' });
  }

  putJson<Reply>(path: string, options?: RequestOptions) {
    return this.__conditionallyFetchJson<Reply>(path, { ...options, method: 'PUT' });
  }

  deleteJson<Reply>(path: string, options?: RequestOptions) {
    return this.__conditionallyFetchJson<Reply>(path, { ...options, method: 'DELETE' });
  }

  fetchJsonAem<Reply>(path: string, options?: RequestOptions) {
    return this.__conditionallyFetchJsonAem<Reply>(path, { ...options, method: 'POST' });
  }

  fetchJsonAemGet<Reply>(path: string, options?: RequestOptions) {
    return this.__conditionallyFetchJsonAem<Reply>(path, { ...options, method: 'GET' });
  }

  async getContentJson<Reply>(path: string, options?: RequestOptions): Promise<Reply> {
    await this.checkNetworkAndRejectOffline();
    // Set last, so a caller cannot widen it: cookies go along only if the content has the page's
    // own origin.
    return this.__fetchJson(this.__getContentURL(path), { ...options, credentials: 'same-origin' });
  }

  async getContentText(path: string, options?: RequestOptions): Promise<string> {
    await this.checkNetworkAndRejectOffline();
    return this.__fetchText(this.__getContentURL(path), options);
  }

  async getContentBlob(path: string, options?: RequestOptions): Promise<Blob> {
    await this.checkNetworkAndRejectOffline();
    return this.fetchBlob(this.__getContentURL(path), options);
  }

  async getContentStream(path: string, options?: RequestOptions): Promise<Response['body']> {
    await this.checkNetworkAndRejectOffline();
    return this.fetchStream(this.__getContentURL(path), options);
  }

  /** Returns a URL even while offline. */
  async getContentURL(path: string): Promise<string> {
    // Waits for the check but ignores an offline result, unlike the requests above.
    await this.checkNetwork();
    return this.__getContentURL(path);
  }

  getContentURLInPath(prefix: string, fileName: string | null | undefined): string | null {
    // Synchronous, so it starts no check and uses the last known server. An empty file name gives
    // null instead of the URL of a folder.
    return fileName ? this.__getContentURL(`${prefix}/${fileName}`) : null;
  }

  __getAnchorURL(path: string): string {
    return this.anchorCMSRoot + path;
  }

  __getContentURL(path: string): string {
    // These paths have a root of their own and return early, without ship folder or parameters.
    if (path.startsWith('/anchor')) return this.__getAnchorURL(path);
    // Turns undefined into null, so the query reads shipCode=null and not shipCode=undefined.
    const shipCode = this.options.getShipCode() ?? null;
    // For ship AV in the cloud, /onboard_assets/a.pdf becomes /onboard_assets/av/a.pdf. A path
    // without that folder stays as it is.
    const url = this.contentRoot + (this.isOnCloud && shipCode ? inShipFolder(path, shipCode) : path);
    // The path may bring its own query: /a.pdf?page=1 must continue with an ampersand, as a second
    // question mark would become part of the page value.
    const separator = url.includes('?') ? '&' : '?';
    return `${url}${separator}shipCode=${shipCode}&version=${this.getVersion()}&platform=${this.getPlatform()}`;
  }
}

/** In the cloud, each ship's files are in a folder of their own. */
const inShipFolder = (path: string, shipCode: string) =>
  path.replace('onboard_assets', `onboard_assets/${shipCode.toLowerCase()}`);
