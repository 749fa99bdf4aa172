import { Subject } from 'rxjs';
import type { RequestFailure, RequestOptions } from '../../api/types';
import type { RequestType } from '../requestEpicConfig';
import type { Socket } from '../types';

/** A request that an epic has sent. The test answers it. */
export interface SentRequest {
  type: RequestType;
  path: string;
  options: RequestOptions;
  reply(body: unknown): void;
  fail(failure: RequestFailure): void;
}

/** A websocket that an epic has opened. The test plays the server with `emit`. */
class ScriptedSocket extends EventTarget {
  readonly sent: string[] = [];
  isClosed = false;

  constructor(readonly address: string) {
    super();
  }

  send(frame: string) {
    this.sent.push(frame);
  }

  close() {
    this.isClosed = true;
  }

  emit(type: 'open' | 'message' | 'error' | 'close', fields: object = {}) {
    this.dispatchEvent(Object.assign(new Event(type), fields));
  }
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

/** A fake server that answers when the test says so. `operations` replaces the real request functions. */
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
  const sockets: ScriptedSocket[] = [];
  const openSocket = (address: string): Socket => {
    const socket = new ScriptedSocket(address);
    sockets.push(socket);
    return socket;
  };
  const operations = Object.fromEntries(REQUEST_TYPES.map(type => [type, send(type)]));
  return { requests, sockets, operations: { ...operations, openSocket } };
};
