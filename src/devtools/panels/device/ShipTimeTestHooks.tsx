/*
 * Shows the ship's time and lets a developer replace it with a fixed one. The field's text is
 * parsed at each render, and the result both enables the button and supplies the milliseconds that
 * are stored.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshShipTime, stopUpdatingShipTime, updateShipTime } from '~/core/actions/ship';
import { parseIsoUtc } from '~/core/helpers/dates';
import { shipDateTime, shipTimeObject } from '~/state/ship';
import { TextInput } from '~/widgets/fields/TextInput';
import { Body3 } from '~/widgets/typography/Typography';
import { formatMoment } from '../../formatMoment';
import { ToolButton } from '../../ToolButton';
import { Heading } from '../layout';

export const ShipTimeTestHooks = () => {
  const dispatch = useDispatch();
  const now = useSelector(shipDateTime);
  const reported = parseIsoUtc(useSelector(shipTimeObject)?.shipDateTime ?? '');
  // Undefined means that nothing was typed, so the field follows the store. An emptied field holds
  // an empty string, which `??` keeps, so clearing it does not bring the reported time back.
  const [entered, setEntered] = useState<string>();
  // A `datetime-local` input accepts only text without a zone, and would stay blank for an ISO
  // text that has one.
  const text = entered ?? (reported.isValid ? reported.toFormat("yyyy-MM-dd'T'HH:mm:ss") : '');
  const moment = parseIsoUtc(text);

  // The text is read as UTC, so with an offset of 0 all three values describe the same moment.
  const setStaticTime = () => {
    dispatch(
      updateShipTime({ shipDateTime: text, shipTimeMillis: moment.toMillis(), shipTimeZoneOffset: 0 }),
    );
    dispatch(stopUpdatingShipTime());
  };

  return (
    <>
      <Heading>Server Time: {formatMoment(now, DateTime.DATETIME_FULL) || 'null'}</Heading>
      <Body3>Enter a time in the box and press "Set static ship time" to fix the time of the device.</Body3>
      <TextInput
        label="Ship time"
        type="datetime-local"
        step={1}
        value={text}
        onChange={event => setEntered(event.target.value)}
      />
      <ToolButton disabled={!moment.isValid} onClick={setStaticTime}>
        Set static ship time
      </ToolButton>
      <ToolButton onClick={() => dispatch(refreshShipTime(true))}>Restore Server Time</ToolButton>
    </>
  );
};
