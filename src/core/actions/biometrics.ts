/*
 * Creates the actions for signing in with biometrics: checks and flags for the state of the phone,
 * the storing and retrieving of the password, and operations on single keys. A key operation
 * starts with a request and ends with a success or a failure, which its `Result` helper picks from
 * a boolean. The outcomes do not name the key, so a listener cannot tell from them which request
 * they answer.
 */
import type { FormName } from '../constants/forms';
import { defineAction } from './define';
import { ACTION_TYPES } from './types';

/**
 * The three checks carry no payload. For each there is a setter below that holds the matching
 * boolean.
 */
export const biometricsCheckAvailable = defineAction(ACTION_TYPES.BIOMETRICS_CHECK_AVAILABLE);
export const biometricsCheckEnabled = defineAction(ACTION_TYPES.BIOMETRICS_CHECK_ENABLED);
export const biometricsCheckFingerprintDbChange = defineAction(
  ACTION_TYPES.BIOMETRICS_CHECK_FINGERPRINT_DB_CHANGE,
);
export const setBiometricsAvailable = defineAction(
  ACTION_TYPES.BIOMETRICS_SET_AVAILABLE,
  (available: boolean) => ({ available }),
);
export const setBiometricsEnabled = defineAction(ACTION_TYPES.BIOMETRICS_SET_ENABLED, (enabled: boolean) => ({
  enabled,
}));
export const setFingerprintDbChanged = defineAction(
  ACTION_TYPES.BIOMETRICS_SET_FINGERPRINT_DB_CHANGED,
  (changed: boolean) => ({ changed }),
);

/** Asks the phone to verify the guest and signs in with the stored password; `prompt` is what the guest reads. */
export const biometricsRetrievePassword = defineAction(
  ACTION_TYPES.BIOMETRICS_RETREIVE_PASSWORD,
  (prompt: string) => ({ prompt }),
);

/**
 * Not exported: other modules build it in two calls through `storeBiometricPassword`, which
 * borrows its `type` and `match` so that the action can still be recognised by the exported
 * creator.
 */
const storePassword = defineAction(
  ACTION_TYPES.BIOMETRICS_STORE_PASSWORD,
  (form: FormName, password: string) => ({ form, password }),
);
/** Takes the form that shows errors, then the password: `storeBiometricPassword('LOGIN')(password)`. */
export const storeBiometricPassword = Object.assign(
  (form: FormName) => (password: string) => storePassword(form, password),
  { type: storePassword.type, match: storePassword.match },
);

const withKey = (key: string) => ({ key });

export const biometricsKeyDelete = defineAction(ACTION_TYPES.BIOMETRICS_KEY_DELETE, withKey);
export const biometricsKeyDeleteSuccess = defineAction(ACTION_TYPES.BIOMETRICS_KEY_DELETE_SUCCESS);
export const biometricsKeyDeleteFailure = defineAction(ACTION_TYPES.BIOMETRICS_KEY_DELETE_FAILURE);
/**
 * Maps a plain yes or no to the action to dispatch; a failure carries no reason.
 */
export const biometricsKeyDeleteResult = (ok: boolean) =>
  ok ? biometricsKeyDeleteSuccess() : biometricsKeyDeleteFailure();

export const biometricsKeyHas = defineAction(ACTION_TYPES.BIOMETRICS_KEY_HAS, withKey);
export const biometricsKeyHasSuccess = defineAction(ACTION_TYPES.BIOMETRICS_KEY_HAS_SUCCESS);
export const biometricsKeyHasFailure = defineAction(ACTION_TYPES.BIOMETRICS_KEY_HAS_FAILURE);
export const biometricsKeyHasResult = (ok: boolean) =>
  ok ? biometricsKeyHasSuccess() : biometricsKeyHasFailure();

/**
 * The value travels in the action itself, so whatever logs or stores actions gets to see it.
 */
export const biometricsKeySave = defineAction(
  ACTION_TYPES.BIOMETRICS_KEY_SAVE,
  (key: string, value: string) => ({ key, value }),
);
export const biometricsKeySaveSuccess = defineAction(ACTION_TYPES.BIOMETRICS_KEY_SAVE_SUCCESS);
export const biometricsKeySaveFailure = defineAction(ACTION_TYPES.BIOMETRICS_KEY_SAVE_FAILURE);
export const biometricsKeySaveResult = (ok: boolean) =>
  ok ? biometricsKeySaveSuccess() : biometricsKeySaveFailure();

export const biometricsKeyVerify = defineAction(
  ACTION_TYPES.BIOMETRICS_KEY_VERIFY,
  (key: string, message: string) => ({ key, message }),
);
export const biometricsKeyVerifySuccess = defineAction(
  ACTION_TYPES.BIOMETRICS_KEY_VERIFY_SUCCESS,
  (value: string) => ({ value }),
);
export const biometricsKeyVerifyFailure = defineAction(ACTION_TYPES.BIOMETRICS_KEY_VERIFY_FAILURE);
/**
 * The value goes out only with a success, as an empty string if the caller gives none. On failure
 * it is dropped, even when one was passed.
 */
export const biometricsKeyVerifyResult = (ok: boolean, value = '') =>
  ok ? biometricsKeyVerifySuccess(value) : biometricsKeyVerifyFailure();
