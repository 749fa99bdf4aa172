import { defineAction } from './define';
import { ACTION_TYPES } from './types';

export const updateTimeSetting = defineAction(ACTION_TYPES.UPDATE_TIME_SETTING, (is24Hour: boolean) => ({
  is24Hour,
}));
export const updateDayStart = defineAction(ACTION_TYPES.UPDATE_DAY_START);

/** Lets developers force the app to treat the device as a phone, or as not a phone. */
export const setDeviceToMobile = defineAction(ACTION_TYPES.SET_DEVICE_TO_MOBILE, (isMobile: boolean) => ({
  isMobile,
}));
export const resetDeviceType = defineAction(ACTION_TYPES.RESET_DEVICE_TYPE);
