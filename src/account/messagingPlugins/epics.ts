/*
 * Keeps two messaging plugins of the phone in step with the session. A shared factory watches the
 * actions and hands the user, or null, to a callback that talks to one plugin. No action comes out
 * of these epics, so their whole effect lies in those calls.
 */
import { ignoreElements, tap } from 'rxjs';
import { loginSuccess, logout, tokenVerifySuccess, type UserRecord } from '~/core/actions/session';
import type { AppEpic } from '~/core/epics/types';
import { logResponsys } from '~/core/log';
import { plugin } from '~/core/phone/device';

/** Creates an epic that gives a messaging plugin the user on sign-in, and null on sign-out. */
const createIdentityEpic =
  (tell: (user: UserRecord | null) => void): AppEpic =>
  action$ =>
    action$.pipe(
      tap(action => {
        // A plugin may hear of the same guest twice, the second time with the principal and
        // details of the token check.
        if (loginSuccess.match(action) || tokenVerifySuccess.match(action)) tell(action.user);
        if (logout.match(action)) tell(null);
      }),
      ignoreElements(),
    );

export const messagePluginEpic = createIdentityEpic(user => {
  const shipMessages = plugin('shipMessages');
  if (user) shipMessages?.setUserData({ token: user.token ?? '', principal: user.principal ?? '' });
  else shipMessages?.setUserData();
  shipMessages?.setEnabled(user !== null);
});

export const responsysPluginEpic = createIdentityEpic(user => {
  const step = user ? 'register' : 'unregister';
  // Sign-out registers an empty id, while a guest without a corvelId is registered as 'unknown'.
  plugin('marketingPush')?.registerUserId(
    user ? (user.details?.corvelId ?? 'unknown') : '',
    () => logResponsys(`responsys user ${step} success`),
    error => logResponsys(`responsys user ${step} fail`, error),
  );
});
