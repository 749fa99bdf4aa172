import { isAnyOf } from '@reduxjs/toolkit';
import { exhaustMap, filter, map, merge, mergeMap, Observable, switchMap, takeUntil, tap, timer } from 'rxjs';
import { applicationResume, doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import {
  chatReopenWebsocket,
  chatWebsocketClosed,
  chatWebsocketMessageReceived,
  chatWebsocketRecovered,
  startSendChatWebsocket,
  updateUnreadMessageCount,
} from '~/core/actions/chatSocket';
import { loginSuccess, logoutComplete } from '~/core/actions/session';
import { refreshShip, updateActiveShip } from '~/core/actions/ship';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { WAITING_KEYS } from '~/core/constants/waiting';
import type { AppAction, AppEpic, Socket } from '~/core/epics/types';
import { isRecord } from '~/core/helpers/records';
import { settings } from '~/settings';
import { userInfoPrincipal } from '~/state/account/account';
import { isCrew } from '~/state/account/crew';
import { readUnreadCounts } from './replies';

const actionOfFrame = (frame: unknown): AppAction =>
  isRecord(frame) && frame.messageCount
    ? updateUnreadMessageCount({
        messageCount: Number(frame.messageCount),
        conversationId: typeof frame.conversationId === 'string' ? frame.conversationId : undefined,
        unreadMap: readUnreadCounts(frame.unreadMap),
      })
    : chatWebsocketMessageReceived(frame);

/**
 * A websocket that ends sooner after it has opened counts as a failed attempt, like one that never opens. The time is
 * short, because weak Wi-Fi ends each one after some seconds, and what is announced while none is open is lost.
 */
const HELD_AFTER_MS = TIME_CONSTANTS.FIVE_SECONDS_MS;

/** The next failure doubles it, which makes the longest wait after unread counts 63 seconds. */
const MAX_FACTOR_AFTER_COUNTS = 32;

/**
 * Keeps one websocket open while a guest is signed in. One that has held is replaced at once. Failures in a row wait
 * 1, 3, 7, ... seconds for the next attempt. A sign-in and the ship's return start the series anew. The first one that
 * holds after a failure is reported, because what was announced during the waits has to be read.
 *
 * An iPhone cuts the websocket while it is locked, often without a "close" event. So the websocket is replaced when the
 * guest unlocks the phone, and the old one counts as failed.
 */
export const chatWebsocketEpic: AppEpic = (action$, state$, { openSocket }) => {
  let backoffFactor = 1;
  let hasFailed = false;
  let connected: Socket | undefined;

  /** Emits the socket's frames as actions, and ends with CHAT_WEBSOCKET_CLOSED. */
  const connect = () =>
    new Observable<AppAction>(subscriber => {
      const socket = openSocket(`${settings.WSS_BASE}/socket/websocket`);
      const greeting = { cookie: settings.CHAT_SOCKET_COOKIE, fidelioid: userInfoPrincipal(state$.value) };
      const listening = new AbortController();
      const options = { signal: listening.signal };
      let openedAt = Number.POSITIVE_INFINITY;

      const end = (reason: Parameters<typeof chatWebsocketClosed>[0]) => {
        const hasHeld = Date.now() - openedAt >= HELD_AFTER_MS;
        backoffFactor = hasHeld ? 1 : backoffFactor * 2;
        hasFailed ||= !hasHeld;
        subscriber.next(chatWebsocketClosed(reason));
        subscriber.complete();
      };
      const hold = () => {
        if (hasFailed) subscriber.next(chatWebsocketRecovered());
        hasFailed = false;
      };
      const greet = () => {
        openedAt = Date.now();
        subscriber.add(timer(HELD_AFTER_MS).subscribe(hold));
        connected = socket;
        socket.send(JSON.stringify(greeting));
      };
      const receive = ({ data }: MessageEvent<string>) => {
        try {
          const action = actionOfFrame(JSON.parse(data));
          // On weak Wi-Fi the counts arrive although no websocket holds for long.
          if (updateUnreadMessageCount.match(action))
            backoffFactor = Math.min(backoffFactor, MAX_FACTOR_AFTER_COUNTS);
          subscriber.next(action);
        } catch (error) {
          end({ error });
        }
      };

      socket.addEventListener('open', greet, options);
      socket.addEventListener('message', receive, options);
      socket.addEventListener(
        'error',
        () => end({ error: new Error('The chat websocket has failed') }),
        options,
      );
      socket.addEventListener(
        'close',
        ({ code, reason, wasClean }) => end({ code, reason, wasClean }),
        options,
      );
      return () => {
        listening.abort();
        connected = undefined;
        socket.close();
      };
    });

  const canConnect = () => Boolean(userInfoPrincipal(state$.value)) && !isCrew(state$.value);

  const arrival$ = action$.pipe(
    filter(isAnyOf(loginSuccess, refreshShip, updateActiveShip)),
    tap(() => {
      backoffFactor = 1;
    }),
  );

  const frames$ = merge(arrival$, action$.pipe(filter(chatReopenWebsocket.match))).pipe(
    filter(canConnect),
    exhaustMap(() =>
      connect().pipe(takeUntil(action$.pipe(filter(isAnyOf(logoutComplete, applicationResume))))),
    ),
  );

  const unlock$ = action$.pipe(
    filter(applicationResume.match),
    filter(canConnect),
    tap(() => {
      hasFailed = true;
    }),
  );

  const reopen$ = merge(action$.pipe(filter(chatWebsocketClosed.match)), unlock$).pipe(
    switchMap(() => timer((backoffFactor - 1) * TIME_CONSTANTS.ONE_SECOND_MS)),
    map(() => chatReopenWebsocket()),
  );

  const send$ = action$.pipe(
    filter(startSendChatWebsocket.match),
    mergeMap(({ message }) => {
      connected?.send(JSON.stringify(message));
      return [startWaitingFor(WAITING_KEYS.CHAT_WEBSOCKET), doneWaitingFor(WAITING_KEYS.CHAT_WEBSOCKET)];
    }),
  );

  return merge(frames$, reopen$, send$);
};
