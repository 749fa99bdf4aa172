import { askPlugin } from './askPlugin';
import type { Done, Failed, KeychainPlugin } from './bridge';
import { plugin } from './device';

/** Nothing can be kept behind a finger or a face here. */
export const BIOMETRICS_UNAVAILABLE_ERROR = new Error('biometrics unavailable');

const ask = <Answer>(call: (keychain: KeychainPlugin, done: Done<Answer>, failed: Failed) => void) =>
  askPlugin(plugin('keychain'), BIOMETRICS_UNAVAILABLE_ERROR, call);

export const isAvailable = () => ask<unknown>((keychain, done, failed) => keychain.isAvailable(done, failed));

export const saveKey = (key: string, password: string) =>
  ask<void>((keychain, done, failed) => keychain.save(key, password, done, failed));

/** Shows the message, asks the guest to identify themselves, and gives the stored password. */
export const verifyKey = (key: string, message: string) =>
  ask<string>((keychain, done, failed) => keychain.verify(key, message, done, failed));

/** Rejects when nothing is stored under the key. */
export const hasKey = (key: string) => ask<void>((keychain, done, failed) => keychain.has(key, done, failed));

export const deleteKey = (key: string) =>
  ask<void>((keychain, done, failed) => keychain.delete(key, done, failed));

/** Resolves when other fingers or faces were enrolled since a password was saved, and rejects when not. */
export const didFingerprintDatabaseChange = () =>
  ask<void>((keychain, done, failed) =>
    keychain.didFingerprintDatabaseChange(hasChanged => (hasChanged ? done() : failed(undefined)), failed),
  );
