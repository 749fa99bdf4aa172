/*
 * Controls the phone's screen through the brightness plugin, turning its callback calls into
 * promises that share one error for a missing plugin.
 */
import { askPlugin } from './askPlugin';
import type { BrightnessPlugin, Done, Failed } from './bridge';
import { plugin } from './device';

export const BRIGHTNESS_UNAVAILABLE_ERROR = new Error('brightness settings unavailable');

/**
 * Looks the plugin up at each call, not once at load, so a phone that appears later is still
 * found.
 */
const ask = <Answer>(call: (screen: BrightnessPlugin, done: Done<Answer>, failed: Failed) => void) =>
  askPlugin(plugin('brightness'), BRIGHTNESS_UNAVAILABLE_ERROR, call);

export const getBrightness = () => ask<number>((screen, done, failed) => screen.getBrightness(done, failed));

/** From 0 to 1; -1 gives the screen back to the phone's own setting. */
export const setBrightness = (level: number) =>
  ask<void>((screen, done, failed) => screen.setBrightness(level, done, failed));

export const setKeepScreenOn = (isOn: boolean) =>
  ask<void>((screen, done, failed) => screen.setKeepScreenOn(isOn, done, failed));
