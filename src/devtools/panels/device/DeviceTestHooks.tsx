/*
 * Stacks the four device sections in a fixed order with dividers between them, and passes them no
 * props, so none depends on another through this component.
 */
import { Divider } from '~/widgets/layout/Divider';
import { DeviceInfoTestHooks } from './DeviceInfoTestHooks';
import { HardwareTestHooks } from './HardwareTestHooks';
import { NativeSettingsTestHooks } from './NativeSettingsTestHooks';
import { ShipTimeTestHooks } from './ShipTimeTestHooks';

export const DeviceTestHooks = () => (
  <>
    <DeviceInfoTestHooks />
    <Divider />
    <ShipTimeTestHooks />
    <Divider />
    <NativeSettingsTestHooks />
    <Divider />
    <HardwareTestHooks />
  </>
);
