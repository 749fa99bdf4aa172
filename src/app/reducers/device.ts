/*
 * Keeps facts about the phone: its biometrics, the start of the day, the kind of device and the
 * clock format. The values are read from the action itself, not from a payload.
 */
import { createReducer } from '@reduxjs/toolkit';
import { setBiometricsAvailable, setBiometricsEnabled } from '~/core/actions/biometrics';
import { resetDeviceType, setDeviceToMobile, updateDayStart, updateTimeSetting } from '~/core/actions/device';
import type { DeviceState } from '~/state/types/root';

const initialState: DeviceState = {
  biometrics: { available: false, enabled: false },
  dayStart: null,
  deviceType: null,
  is24Hour: false,
};

/**
 * `setUTCHours` returns milliseconds, so `dayStart` is a number: at 12:00 UTC on 1 June it is 1
 * June, 00:00 UTC.
 */
export const device = createReducer<DeviceState>(initialState, builder =>
  builder
    .addCase(setBiometricsAvailable, (state, { available }) => ({
      ...state,
      biometrics: { ...state.biometrics, available },
    }))
    .addCase(setBiometricsEnabled, (state, { enabled }) => ({
      ...state,
      biometrics: { ...state.biometrics, enabled },
    }))
    .addCase(updateDayStart, state => ({ ...state, dayStart: new Date().setUTCHours(0, 0, 0, 0) }))
    .addCase(setDeviceToMobile, (state, { isMobile }) => ({ ...state, deviceType: isMobile }))
    .addCase(resetDeviceType, state => ({ ...state, deviceType: null }))
    .addCase(updateTimeSetting, (state, { is24Hour }) => ({ ...state, is24Hour })),
);
