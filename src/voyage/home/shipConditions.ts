import { FEATURE_STATES } from '~/core/constants/states';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { is24Hour } from '~/state/device';
import { userFeatureState } from '~/state/featureState';
import { shipCode, shipDateTime } from '~/state/ship';
import type { RootState } from '~/state/types/root';

/** The ship's clock and weather mean nothing to a guest who is signed out ashore or has not boarded yet. */
export const showsShipConditions = (state: RootState) => {
  const featureState = userFeatureState(state);
  return (
    Boolean(shipCode(state)) &&
    featureState !== FEATURE_STATES.PRE_BOARDING &&
    featureState !== FEATURE_STATES.UNAUTHENTICATED
  );
};

/** "Ship Time 9:30 AM", or nothing while the clock is unknown or not to be shown. */
export const shipTimeText = (state: RootState) => {
  const now = shipDateTime(state);
  if (!now || !showsShipConditions(state)) return undefined;
  return formatMessage(messages.shipTime, { time: now.toFormat(is24Hour(state) ? 'HH:mm' : 'h:mm a') });
};
