import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { plugin } from '~/core/phone/device';
import { shipDateTime } from '~/state/ship';

/** Keeps the ship messages plugin on the ship's clock, by which it dates its messages. */
export const useShipMessagesClock = () => {
  const shipTime = useSelector(shipDateTime);
  useEffect(() => {
    plugin('shipMessages')?.setServerOffset(shipTime ? shipTime.toMillis() - Date.now() : 0);
  }, [shipTime]);
};
