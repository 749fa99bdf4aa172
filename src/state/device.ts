import { isMobileOnlyDevice } from '~/core/helpers/page';
import { NO_ENTRIES } from './empty';
import type { DeviceState, RootState } from './types/root';

export const device = (state: RootState): Partial<DeviceState> | undefined => state.device;

/** Whether the phone supports biometrics, and whether the guest has enabled them. */
export const biometrics = (state: RootState): Partial<DeviceState['biometrics']> =>
  device(state)?.biometrics ?? NO_ENTRIES;
export const is24Hour = (state: RootState) => device(state)?.is24Hour;
/** The start of the phone's day in UTC milliseconds. */
export const dayStart = (state: RootState) => device(state)?.dayStart;
/** True on a phone, false on a tablet or computer. A developer's override wins. */
export const deviceIsMobile = (state: RootState) => device(state)?.deviceType ?? isMobileOnlyDevice();
