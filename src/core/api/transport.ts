/*
 * Turns an address and a caller's options into one `fetch` call, then reads the response as JSON,
 * text, a blob or a stream. The readers share `__fetch`, which completes the URL, merges the
 * headers and limits the wait. Token, ship code and version are read anew for each request, so a
 * change applies to the next one. `__fetch` returns HTTP errors as ordinary responses, and the
 * readers turn them into rejections.
 */
import { ENABLE_TEST_HOOKS, settings } from '~/settings';
import { TIME_CONSTANTS } from '../constants/time';
import { NO_CONTENT } from '../helpers/records';
import { logNetwork } from '../log';
import type { NetworkOptions } from './networkOptions';
import type { RequestFailure, RequestOptions } from './types';
import { withTimeout } from './withTimeout';

declare global {
  interface Window {
    /** The version of this bundle, set by the page once it has read its version file. */
    APP_VERSION_NUMBER?: string;
  }
}

/** A dummy origin that lets `URL` parse a relative address. It is removed again afterwards. */
const PLACEHOLDER_ORIGIN = 'http://page.invalid';

/**
 * `X-Demo:1` becomes `{ 'X-Demo': '1' }`; a setting without a colon adds no header.
 */
const readAdditionalHeader = (): Record<string, string> => {
  const [name, value] = settings.ADDITIONAL_HEADER.split(':');
  return name && value !== undefined ? { [name]: value } : {};
};

const readJsonOrText = (text: string): RequestFailure['data'] => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

export const timeoutError = (ms: number) => new Error(`Network call timed out at ${ms} ms`);

/** Sends single requests with the common headers and parameters, and parses their responses. */
export class Transport extends EventTarget {
  readonly additionalHeader = readAdditionalHeader();

  constructor(readonly options: NetworkOptions) {
    super();
  }

  get token() {
    return this.options.getToken();
  }

  getPlatform = () => settings.PLATFORM;

  /** A browser build assumes that it is on the ship's network. */
  isWebapp = () => ['web', 'local'].includes(this.getPlatform());

  getVersion = () => globalThis.window?.APP_VERSION_NUMBER || 'unknown';

  testhooksEnabled = () => ENABLE_TEST_HOOKS;

  protected completeUrl(address: string, searchParams: RequestOptions['searchParams']): string {
    const url = new URL(address, PLACEHOLDER_ORIGIN);
    const parameters = {
      ...searchParams,
      shipCode: this.options.getShipCode() ?? null,
      platform: this.getPlatform(),
      version: this.getVersion(),
    };
    // `set` replaces, so the common parameters win over the same names in the address or the
    // caller's options. Without a ship code, `shipCode=null` is sent.
    for (const [name, value] of Object.entries(parameters)) url.searchParams.set(name, String(value));
    return address.startsWith('http') ? url.href : url.href.slice(PLACEHOLDER_ORIGIN.length);
  }

  /** `isStream` turns the timeout off. */
  async __fetch(address: string, options: RequestOptions = {}, isStream = false): Promise<Response> {
    // `settings` holds the caller's remaining fetch options here and hides the imported settings.
    const { searchParams, timeout, controller = new AbortController(), ...settings } = options;
    const url = this.completeUrl(address, searchParams);
    // Later entries win: a caller can change `credentials`, but the token and the common headers
    // replace the caller's headers of the same name.
    const request: RequestInit = {
      credentials: 'include',
      ...settings,
      headers: {
        ...settings.headers,
        ...(this.token && { authToken: this.token }),
        'x-mobile-app': 'ship',
        ...this.additionalHeader,
      },
    };
    logNetwork('Fetch', url, request);
    if (isStream) return fetch(url, request);

    // A missing, zero or unreadable timeout gives one minute.
    const ms = Number.parseInt(String(timeout), 10) || TIME_CONSTANTS.ONE_MINUTE_MS;
    // Made beforehand so that the `catch` can tell this timeout from other failures by identity.
    const tooLate = timeoutError(ms);
    try {
      // `await` keeps a rejection inside this `try`. The limit ends when the headers arrive and
      // does not cover reading the body.
      return await withTimeout(ms, fetch(url, { ...request, signal: controller.signal }), tooLate);
    } catch (error) {
      // `withTimeout` only stops waiting, so the request itself has to be aborted.
      if (error === tooLate) controller.abort({ reason: controller.signal.reason, path: url });
      throw error;
    }
  }

  async __fetchJson<Reply>(address: string, options?: RequestOptions): Promise<Reply> {
    const response = await this.__fetch(address, options);
    // Comes before the `ok` branch because there is no body to parse; the caller gets the status
    // itself.
    if (response.status === NO_CONTENT) return NO_CONTENT as Reply;
    if (response.ok) return response.json();

    // Read as text first, because a failed `response.json()` would have used up the body.
    const text = await response.text();
    logNetwork('API response', response.status, response.url);
    logNetwork('API text', text);
    const failure: RequestFailure = Object.assign(new Error(response.statusText), {
      data: readJsonOrText(text),
      status: response.status,
    });
    logNetwork('Throwing error:', failure);
    throw failure;
  }

  async __fetchText(address: string, options?: RequestOptions): Promise<string> {
    const response = await this.__fetch(address, options);
    // Unlike the failure from `__fetchJson`, this error carries neither `status` nor `data`.
    if (!response.ok) throw new Error(response.statusText);
    return response.text();
  }

  async fetchBlob(address: string, options?: RequestOptions): Promise<Blob> {
    logNetwork('Fetching blob: ', address);
    const response = await this.__fetch(address, options);
    if (response.ok) return response.blob();
    logNetwork('Error fetching blob:', response.statusText, response.url);
    throw new Error(response.statusText);
  }

  async fetchStream(address: string, options?: RequestOptions): Promise<Response['body']> {
    logNetwork('Fetching stream: ', address);
    const response = await this.__fetch(address, options, true);
    // Handed over unread, so the caller receives the data as it arrives.
    if (response.ok) return response.body;
    logNetwork('Error fetching stream:', response.statusText, response.url);
    throw new Error(response.statusText);
  }
}
