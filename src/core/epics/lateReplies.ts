import type { StateObservable } from 'redux-observable';
import { filter, map, pairwise, takeUntil } from 'rxjs';
import type { RootState } from '~/state/types/root';
import type { EpicDependencies, SendRequest } from './types';

/** The replies to signing in and registering belong to the next guest, so a sign-out does not drop them. */
const SIGN_IN = /^\/(authentication|registration)\/v[\d.]+\/companyCode\/\w+(\/multiAuth)?$/;

/**
 * Drops every reply that arrives after its guest has signed out, because it would write that guest's data
 * into the cleared store. Content is the same for all guests and passes.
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
