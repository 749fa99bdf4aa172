import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const updateTimeSetting = defineAction(ACTION_TYPES.UPDATE_TIME_SETTING, (is24Hour: boolean) => ({
  is24Hour,
}));
export const updateDayStart = defineAction(ACTION_TYPES.UPDATE_DAY_START);

/** Developers may have the app take the device for a phone, or for anything but a phone. */
export const setDeviceToMobile = defineAction(ACTION_TYPES.SET_DEVICE_TO_MOBILE, (isMobile: boolean) => ({
  isMobile,
}));
export const resetDeviceType = defineAction(ACTION_TYPES.RESET_DEVICE_TYPE);
