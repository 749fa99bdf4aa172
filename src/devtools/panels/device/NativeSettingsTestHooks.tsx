/*
 * Opens a chosen destination in the phone's settings and triggers the app's update prompt. The
 * choice is kept in local state and goes to `openNativeSettings` as it is, so a press before any
 * choice passes undefined.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { appUpdateActions } from '~/core/actions/modals';
import { NATIVE_SETTINGS_KEYS, type NativeSettingsKey } from '~/core/constants/nativeSettings';
import { openNativeSettings } from '~/core/phone/nativeSettings';
import { shipDateTime } from '~/state/ship';
import { ToolButton } from '../../ToolButton';
import { KeySelect } from '../KeySelect';
import { Heading } from '../layout';

export const NativeSettingsTestHooks = () => {
  const dispatch = useDispatch();
  // The store may not hold a ship time yet, and the prompt then gets the current time in UTC.
  const now = useSelector(shipDateTime);
  const [destination, setDestination] = useState<NativeSettingsKey>();

  return (
    <>
      <Heading>Native Settings</Heading>
      <KeySelect<NativeSettingsKey>
        label="Set Phone Destination"
        keys={Object.values(NATIVE_SETTINGS_KEYS)}
        value={destination}
        onChoose={setDestination}
      />
      <ToolButton onClick={() => openNativeSettings(destination)}>Open Phone Settings</ToolButton>
      <ToolButton onClick={() => dispatch(appUpdateActions.promptAppUpdate(now ?? DateTime.utc()))}>
        Trigger app update alert
      </ToolButton>
    </>
  );
};
