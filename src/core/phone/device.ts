import type { DeviceInfo, PhoneBridge } from './bridge';

const phone = (): PhoneBridge | undefined => globalThis.window?.phone;

/** False in a plain browser. */
export const isInsideBridge = (): boolean => phone() !== undefined;

/**
 * Returns a native plugin, or undefined in a plain browser and in a shell that lacks it:
 * `plugin('badge')?.clear()`.
 */
export const plugin = <Name extends keyof PhoneBridge>(name: Name): PhoneBridge[Name] | undefined =>
  phone()?.[name];

export const devicePlatform = (): DeviceInfo['platform'] | undefined => plugin('device')?.platform;

/** Runs the handler once the plugins can be called: at once if they can already, never in a plain browser. */
export const whenDeviceReady = (handler: () => void): void => {
  if (plugin('isReady')) handler();
  else if (isInsideBridge()) document.addEventListener('deviceready', handler, { once: true });
};
