/*
 * Turns biometrics actions into operations on the phone's keychain and their outcomes back into
 * actions. Most epics only report true or false and are built with `createCheckEpic`; the others
 * use `createKeychainEpic` directly because they need the answer, the error or several result
 * actions. At start-up the checks form a chain: `applicationStart` leads to
 * `setBiometricsAvailable`, which in turn triggers the check for a stored entry. Storing a
 * password writes user name and password as JSON under one key, and retrieving it reads that entry
 * and starts a login.
 */
import { catchError, concat, defaultIfEmpty, defer, filter, map, mergeMap, type Observable, of } from 'rxjs';
import { applicationResume, applicationStart, doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import {
  biometricsCheckAvailable,
  biometricsCheckEnabled,
  biometricsCheckFingerprintDbChange,
  biometricsKeyDelete,
  biometricsKeyDeleteResult,
  biometricsKeyHas,
  biometricsKeyHasResult,
  biometricsKeySave,
  biometricsKeySaveResult,
  biometricsKeyVerify,
  biometricsKeyVerifyResult,
  biometricsRetrievePassword,
  setBiometricsAvailable,
  setBiometricsEnabled,
  setFingerprintDbChanged,
  storeBiometricPassword,
} from '~/core/actions/biometrics';
import { formFailed, formSucceeded } from '~/core/actions/forms';
import { type LoginValues, startLogin } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { flattenActions } from '~/core/epics/actionList';
import type { ActionMatcher, ActionOf } from '~/core/epics/requestEpicConfig';
import type { ActionList, AppEpic, Biometrics } from '~/core/epics/types';
import { userInfoDetails } from '~/state/account/account';
import type { RootState } from '~/state/types/root';

/** The entry of the phone's keychain that holds the guest's user name and password. */
export const BIOMETRICS_PASSWORD_KEY = 'BIOMETRICS_PASSWORD_KEY';

interface KeychainEpicConfig<Creator extends ActionMatcher, Answer> {
  triggeringActions: readonly Creator[];
  /** The name on the waiting list. It defaults to the triggering action's type. */
  waitingIdentifier?: string;
  /**
   * May complete without emitting; `onSuccess` then receives undefined. An error, thrown or
   * emitted, goes to `onFailure`.
   */
  operation(keychain: Biometrics, action: ActionOf<Creator>, state: RootState): Observable<Answer>;
  onSuccess(answer: Answer | undefined, action: ActionOf<Creator>): ActionList;
  onFailure(error: unknown, action: ActionOf<Creator>): ActionList;
}

/**
 * Creates an epic that runs one keychain operation, keeps its name on the waiting list meanwhile, and
 * dispatches the outcome.
 */
const createKeychainEpic =
  <Creator extends ActionMatcher, Answer>(config: KeychainEpicConfig<Creator, Answer>): AppEpic =>
  (action$, state$, { biometrics }) => {
    const isTrigger = (action: unknown): action is ActionOf<Creator> =>
      config.triggeringActions.some(creator => creator.match(action));

    // `mergeMap` lets operations overlap, so a second trigger does not cancel a running one.
    return action$.pipe(
      filter(isTrigger),
      mergeMap(action => {
        const name = config.waitingIdentifier ?? action.type;
        // `defer` turns an exception thrown by `operation` into an error of the stream.
        // `catchError` stands after `map`, so it also catches what `onSuccess` throws, and it
        // stands inside the inner stream, so one failure does not end the epic.
        const outcome$ = defer(() => config.operation(biometrics, action, state$.value)).pipe(
          defaultIfEmpty(undefined),
          map(answer => config.onSuccess(answer, action)),
          catchError(error => of(config.onFailure(error, action))),
          mergeMap(flattenActions),
        );
        // `concat` fixes the order: the name goes on the list, the outcome follows, and the name
        // comes off once the operation has completed. Failures are already turned into actions, so
        // they reach the last step too.
        return concat(of(startWaitingFor(name)), outcome$, of(doneWaitingFor(name)));
      }),
    );
  };

/** Creates a keychain epic that only reports whether the operation succeeded. */
const createCheckEpic = <Creator extends ActionMatcher>({
  result,
  ...config
}: Pick<KeychainEpicConfig<Creator, unknown>, 'triggeringActions' | 'waitingIdentifier' | 'operation'> & {
  /**
   * Receives true when the operation emits or completes empty, and false on any error, whose
   * details are dropped.
   */
  result(ok: boolean): ActionList;
}) => createKeychainEpic({ ...config, onSuccess: () => result(true), onFailure: () => result(false) });

const biometricsDeleteKeyEpic = createCheckEpic({
  triggeringActions: [biometricsKeyDelete],
  operation: (keychain, { key }) => keychain.deleteKey(key),
  result: biometricsKeyDeleteResult,
});

const biometricsHasKeyEpic = createCheckEpic({
  triggeringActions: [biometricsKeyHas],
  operation: (keychain, { key }) => keychain.hasKey(key),
  result: biometricsKeyHasResult,
});

/**
 * The error of `JSON.parse` quotes its input and would show part of the password, so an empty error replaces
 * it.
 */
const readLogin = (stored = ''): LoginValues => {
  try {
    return JSON.parse(stored);
  } catch {
    throw new Error();
  }
};

/** Signs in with the credentials that the keychain releases after a biometric check. */
const biometricsRetrievePasswordEpic = createKeychainEpic({
  triggeringActions: [biometricsRetrievePassword],
  operation: (keychain, { prompt }) => keychain.verifyKey(BIOMETRICS_PASSWORD_KEY, prompt),
  // Unreadable content makes `readLogin` throw here, which ends in `onFailure` like a refused
  // check.
  onSuccess: stored => startLogin(readLogin(stored)),
  // The login form shows the failure, although the guest did not submit it.
  onFailure: error => formFailed(FORM_NAMES.LOGIN, error),
});

const biometricsSaveKeyEpic = createCheckEpic({
  triggeringActions: [biometricsKeySave],
  operation: (keychain, { key, value }) => keychain.saveKey(key, value),
  result: biometricsKeySaveResult,
});

const biometricsStorePasswordEpic = createKeychainEpic({
  triggeringActions: [storeBiometricPassword],
  // The guest has to be signed in, because the user name is taken from the account state;
  // `JSON.stringify` would leave out an undefined one.
  operation: (keychain, { password }, state) => {
    const username = userInfoDetails(state)?.userName;
    return keychain.saveKey(BIOMETRICS_PASSWORD_KEY, JSON.stringify({ username, password }));
  },
  // `formSucceeded` comes last, when `enabled` is already set; the password form closes on it.
  onSuccess: (_answer, { form }) => [
    biometricsKeySaveResult(true),
    setBiometricsEnabled(true),
    formSucceeded(form),
  ],
  // `enabled` is not touched, so a failed save leaves the earlier setting in place.
  onFailure: (error, { form }) => [biometricsKeySaveResult(false), formFailed(form, error)],
});

const biometricsVerifyKeyEpic = createKeychainEpic({
  triggeringActions: [biometricsKeyVerify],
  operation: (keychain, { key, message }) => keychain.verifyKey(key, message),
  // Unlike the yes-or-no checks, this one passes the released value on, so it cannot use
  // `createCheckEpic`.
  onSuccess: value => biometricsKeyVerifyResult(true, value),
  onFailure: () => biometricsKeyVerifyResult(false),
});

/**
 * `applicationStart` and `applicationResume` also trigger the fingerprint check. A fixed
 * identifier for each keeps the two apart on the waiting list, where the default would give both
 * the name of the trigger.
 */
const biometricsCheckAvailableEpic = createCheckEpic<ActionMatcher>({
  triggeringActions: [applicationResume, applicationStart, biometricsCheckAvailable],
  waitingIdentifier: biometricsCheckAvailable.type,
  operation: keychain => keychain.isAvailable(),
  result: setBiometricsAvailable,
});

/**
 * Runs after either result of the availability check, so each start or resume also refreshes
 * `enabled` from what the keychain really holds.
 */
const biometricsCheckEnabledEpic = createCheckEpic<ActionMatcher>({
  triggeringActions: [setBiometricsAvailable, biometricsCheckEnabled],
  waitingIdentifier: biometricsCheckEnabled.type,
  operation: keychain => keychain.hasKey(BIOMETRICS_PASSWORD_KEY),
  result: setBiometricsEnabled,
});

const biometricsFingerprintChangeEpic = createCheckEpic<ActionMatcher>({
  triggeringActions: [applicationResume, applicationStart, biometricsCheckFingerprintDbChange],
  waitingIdentifier: biometricsCheckFingerprintDbChange.type,
  operation: keychain => keychain.didFingerprintDatabaseChange(),
  result: setFingerprintDbChanged,
});

/**
 * The epics are not exported one by one, so a new one takes effect only when it is added here.
 */
export const biometricsEpics: readonly AppEpic[] = [
  biometricsDeleteKeyEpic,
  biometricsHasKeyEpic,
  biometricsRetrievePasswordEpic,
  biometricsSaveKeyEpic,
  biometricsStorePasswordEpic,
  biometricsVerifyKeyEpic,
  biometricsCheckAvailableEpic,
  biometricsCheckEnabledEpic,
  biometricsFingerprintChangeEpic,
];
