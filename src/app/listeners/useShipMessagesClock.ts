import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { plugin } from '~/core/phone/device';
import { shipDateTime } from '~/state/ship';

/** The plugin for messages from the ship dates them by the ship's clock. */
export const useShipMessagesClock = () => {
  const shipTime = useSelector(shipDateTime);
  useEffect(() => {
    plugin('shipMessages')?.setServerOffset(shipTime ? shipTime.toMillis() - Date.now() : 0);
  }, [shipTime]);
};
