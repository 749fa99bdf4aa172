/*
 * Shows the size of the local storage, the detected system and browser, and whether the app treats
 * the device as mobile. The first two are worked out while rendering, whereas the mobile state
 * lives in the store, where the switch overrides it and the last button dispatches its reset.
 */
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { resetDeviceType, setDeviceToMobile } from '~/core/actions/device';
import { deviceIsMobile } from '~/state/device';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { ToolButton } from '../../ToolButton';
import { TreeViewer } from '../../TreeViewer';
import { detectDevice } from '../../userAgent';
import { LabeledControl } from '../LabeledControl';
import { Heading, SubHeading } from '../layout';
import { getLocalStorageUsage } from './localStorageUsage';

/**
 * `getLocalStorageUsage` builds a new object at each call, so its selector needs `shallowEqual`.
 * With the default comparison by reference, each change of the store would render this component
 * again, even when no size had changed.
 */
export const DeviceInfoTestHooks = () => {
  const dispatch = useDispatch();
  const isMobile = useSelector(deviceIsMobile);
  // The storage is measured again at each change of the state, which is what fills it.
  const storageUsage = useSelector(getLocalStorageUsage, shallowEqual);
  // Only displayed here. The switch does not change this result, so the detected type and the app
  // view can differ.
  const device = detectDevice();

  return (
    <>
      <Heading>Device Info</Heading>
      <SubHeading>Local Storage</SubHeading>
      <TreeViewer label="Local Storage" data={storageUsage} />
      <SubHeading>OS/Browser</SubHeading>
      <div>
        <LabelValue label="OS Name/Version" value={`${device.osName} ${device.osVersion}`} />
        <LabelValue label="Device Type" value={device.deviceType} />
        <LabelValue
          label="Browser Name/Version"
          value={`${device.browserName} ${device.browserVersion} (${device.fullBrowserVersion})`}
        />
      </div>
      <SubHeading>Device Ecosystem</SubHeading>
      <div>
        {Object.entries(device.ecosystem).map(([name, value]) => (
          <LabelValue key={name} label={name} value={String(value)} />
        ))}
      </div>
      <LabeledControl
        label="Current App View"
        checked={isMobile}
        status={isMobile ? 'MOBILE' : 'NOT MOBILE'}
        onChange={checked => dispatch(setDeviceToMobile(checked))}
      />
      <ToolButton onClick={() => dispatch(resetDeviceType())}>Restore Default Device Type</ToolButton>
    </>
  );
};
