import { createReducer } from '@reduxjs/toolkit';
import { DateTime } from 'luxon';
import { setBiometricsAvailable, setBiometricsEnabled } from '~/core/actions/biometrics';
import { resetDeviceType, setDeviceToMobile, updateDayStart, updateTimeSetting } from '~/core/actions/device';
import type { DeviceState } from '~/state/types/root';

const initialState: DeviceState = {
  biometrics: { available: false, enabled: false },
  dayStart: null,
  deviceType: null,
  is24Hour: false,
};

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
    .addCase(updateDayStart, state => ({ ...state, dayStart: DateTime.utc().startOf('day').toMillis() }))
    .addCase(setDeviceToMobile, (state, { isMobile }) => ({ ...state, deviceType: isMobile }))
    .addCase(resetDeviceType, state => ({ ...state, deviceType: null }))
    .addCase(updateTimeSetting, (state, { is24Hour }) => ({ ...state, is24Hour })),
);
