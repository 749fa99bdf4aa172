import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import type { FeatureState } from '~/core/constants/states';
import { settledFeatureState } from '~/state/featureState';

const ON_SHIP: readonly FeatureState[] = ['ON_SHIP_UNAUTH', 'ON_SHIP_AUTH'];

interface ShipStateRouteProps {
  onShipComponent: ComponentType;
  offShipComponent: ComponentType;
}

/** One path with a screen for the ship and another for everywhere else. */
export const ShipStateRoute = ({ onShipComponent, offShipComponent }: ShipStateRouteProps) => {
  const Screen = ON_SHIP.includes(useSelector(settledFeatureState)) ? onShipComponent : offShipComponent;
  return <Screen />;
};
