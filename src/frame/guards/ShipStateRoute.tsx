import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { isOnShip } from '~/state/featureState';

interface ShipStateRouteProps {
  onShipComponent: ComponentType;
  offShipComponent: ComponentType;
}

/** One path with a screen for the ship and another for everywhere else. */
export const ShipStateRoute = ({ onShipComponent, offShipComponent }: ShipStateRouteProps) => {
  const Screen = useSelector(isOnShip) ? onShipComponent : offShipComponent;
  return <Screen />;
};
