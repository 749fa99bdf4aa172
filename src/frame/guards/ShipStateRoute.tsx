import { type ComponentType, useState } from 'react';
import { useSelector } from 'react-redux';
import { isOnShip } from '~/state/featureState';
import type { RootState } from '~/state/types/root';

interface ShipStateRouteProps {
  onShipComponent: ComponentType;
  offShipComponent: ComponentType;
  /** Whether a guest is filling in the screen from ashore: it then stays when they board. */
  isInUse?(state: RootState): boolean;
}

/** One path with a screen for the ship and another for everywhere else. */
export const ShipStateRoute = ({
  onShipComponent,
  offShipComponent,
  isInUse = () => false,
}: ShipStateRouteProps) => {
  const isAboard = useSelector(isOnShip);
  const isKept = useSelector(isInUse);
  const [showsShip, setShowsShip] = useState(isAboard);
  if (showsShip !== isAboard && (showsShip || !isKept)) setShowsShip(isAboard);

  const Screen = showsShip ? onShipComponent : offShipComponent;
  return <Screen />;
};
