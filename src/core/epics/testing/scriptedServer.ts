import { Subject } from 'rxjs';
import type { RequestFailure, RequestOptions } from '../../api/types';
import type { RequestType } from '../requestEpicConfig';

/** A request that an epic has sent. The test answers it. */
export interface SentRequest {
  type: RequestType;
  path: string;
  options: RequestOptions;
  reply(body: unknown): void;
  fail(failure: RequestFailure): void;
}

const REQUEST_TYPES: readonly RequestType[] = [
  'getJson',
  'postJson',
  'putJson',
  'deleteJson',
  'getJsonAem',
  'postJsonAem',
  'getContentJson',
];

/** A server that answers when the test says so. `operations` takes the place of the real requests. */
export const scriptedServer = () => {
  const requests: SentRequest[] = [];
  const send =
    (type: RequestType) =>
    (path: string, options: RequestOptions = {}) => {
      const reply$ = new Subject<unknown>();
      const reply = (body: unknown) => {
        reply$.next(body);
        reply$.complete();
      };
      requests.push({ type, path, options, reply, fail: failure => reply$.error(failure) });
      return reply$;
    };
  return { requests, operations: Object.fromEntries(REQUEST_TYPES.map(type => [type, send(type)])) };
};
