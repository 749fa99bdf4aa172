import type { StateObservable } from 'redux-observable';
import { filter, map, pairwise, takeUntil } from 'rxjs';
import type { RootState } from '~/state/types/root';
import type { EpicDependencies, SendRequest } from './types';

/** Signing in and registering: their replies belong to the next guest, not to the one who is leaving. */
const SIGN_IN = /^\/(authentication|registration)\/v[\d.]+\/companyCode\/\w+(\/multiAuth)?$/;

/**
 * Withholds every reply that arrives after its guest has signed out, whatever epic asked for it: it would
 * write the guest's data into the emptied store. Content is the same for everyone and comes through.
 */
export const withholdLateReplies = (
  dependencies: EpicDependencies,
  state$: StateObservable<RootState>,
): EpicDependencies => {
  const signedOut$ = state$.pipe(
    map(state => Boolean(state.account.user.token)),
    pairwise(),
    filter(([wasSignedIn, isSignedIn]) => wasSignedIn && !isSignedIn),
  );
  const whileSignedIn =
    (send: SendRequest): SendRequest =>
    <Reply>(...[path, options]: Parameters<SendRequest>) => {
      const reply$ = send<Reply>(path, options);
      return SIGN_IN.test(path) ? reply$ : reply$.pipe(takeUntil(signedOut$));
    };
  return {
    ...dependencies,
    getJson: whileSignedIn(dependencies.getJson),
    postJson: whileSignedIn(dependencies.postJson),
    putJson: whileSignedIn(dependencies.putJson),
    deleteJson: whileSignedIn(dependencies.deleteJson),
    getJsonAem: whileSignedIn(dependencies.getJsonAem),
    postJsonAem: whileSignedIn(dependencies.postJsonAem),
  };
};
