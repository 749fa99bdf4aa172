import { type ComponentType, useState } from 'react';
import { useSelector } from 'react-redux';
import { isOnShip } from '~/state/featureState';
import type { RootState } from '~/state/types/root';

interface ShipStateRouteProps {
  onShipComponent: ComponentType;
  offShipComponent: ComponentType;
  /** Whether the guest has started to fill in the off-ship screen. If so, it stays open when they board. */
  isInUse?(state: RootState): boolean;
}

/** Shows one screen on board and another everywhere else. */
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
