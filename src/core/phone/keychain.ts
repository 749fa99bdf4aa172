import { askPlugin } from './askPlugin';
import type { Done, Failed, KeychainPlugin } from './bridge';
import { plugin } from './device';

/** The error for a device without biometrics. */
export const BIOMETRICS_UNAVAILABLE_ERROR = new Error('biometrics unavailable');

const ask = <Answer>(call: (keychain: KeychainPlugin, done: Done<Answer>, failed: Failed) => void) =>
  askPlugin(plugin('keychain'), BIOMETRICS_UNAVAILABLE_ERROR, call);

export const isAvailable = () => ask<unknown>((keychain, done, failed) => keychain.isAvailable(done, failed));

export const saveKey = (key: string, password: string) =>
  ask<void>((keychain, done, failed) => keychain.save(key, password, done, failed));

/** Shows the biometric prompt with the message, and resolves to the stored password. */
export const verifyKey = (key: string, message: string) =>
  ask<string>((keychain, done, failed) => keychain.verify(key, message, done, failed));

/** Rejects when nothing is stored under the key. */
export const hasKey = (key: string) => ask<void>((keychain, done, failed) => keychain.has(key, done, failed));

export const deleteKey = (key: string) =>
  ask<void>((keychain, done, failed) => keychain.delete(key, done, failed));

/** Resolves if other fingerprints or faces have been enrolled since a password was saved, and rejects otherwise. */
export const didFingerprintDatabaseChange = () =>
  ask<void>((keychain, done, failed) =>
    keychain.didFingerprintDatabaseChange(hasChanged => (hasChanged ? done() : failed(undefined)), failed),
  );
