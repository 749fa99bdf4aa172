import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { type FeatureState, ON_SHIP_STATES } from '~/core/constants/states';
import { WifiInstructions } from '~/frame/wifi/WifiInstructions';
import { userFeatureState } from '~/state/featureState';

const OUT_OF_REACH: readonly FeatureState[] = ['PRE_BOARDING', 'OFF_SHIP_AUTH'];

interface OnboardOnlyProps {
  /** For guests who are not on the voyage. */
  elsewhere: ReactNode;
  children: ReactNode;
}

/** Shows its children on the ship's network. A guest on the voyage who is not on it gets the Wi-Fi instructions. */
export const OnboardOnly = ({ elsewhere, children }: OnboardOnlyProps) => {
  const featureState = useSelector(userFeatureState);
  if (ON_SHIP_STATES.includes(featureState)) return children;
  return OUT_OF_REACH.includes(featureState) ? <WifiInstructions /> : elsewhere;
};
