/*
 * Shows the ship, both clocks, the network and the feature state as rows, followed by a button
 * that navigates to the test hooks. The values are read from the store on render, and the
 * browser's time is that of the last render because no timer runs here.
 */
import { DateTime } from 'luxon';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatDate } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import { actualFeatureState, actualNetwork } from '~/state/actualNetwork';
import { shipDateTime, shipName } from '~/state/ship';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';

/**
 * Both clocks share one format so that a tester can compare them at a glance.
 */
const inWords = (moment: DateTime | null) => formatDate(moment, DateTime.DATETIME_MED);

/** The most useful diagnostics for testers, and the link to the test panels. */
export const DeveloperRows = () => {
  const dispatch = useDispatch();
  // The selector hooks run while this array is built. Its entries must stay unconditional, because
  // React needs the same hooks in the same order on each render.
  const rows = [
    { label: messages.ship, value: useSelector(shipName) },
    { label: messages.browserTime, value: inWords(DateTime.local()) },
    { label: messages.serverTime, value: inWords(useSelector(shipDateTime)) },
    { label: messages.network, value: useSelector(actualNetwork) },
    { label: messages.featureState, value: useSelector(actualFeatureState) },
  ];
  return (
    <>
      {rows.map(({ label, value }) => (
        <LabelValue key={label.id} label={<Text message={label} />} value={value} />
      ))}
      <Button
        type="button"
        kind={BUTTON_KINDS.PRIMARY_CTA}
        onClick={() => dispatch(navigatePush('/testhooks'))}
      >
        Go To Test Hooks
      </Button>
    </>
  );
};
