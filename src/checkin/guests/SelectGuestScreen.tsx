/*
 * Shows the page on which a guest is chosen, with the trip's name, an alert on the overall
 * progress and the card carousel. The completion flags are derived from the store here, feed the
 * alert and go down to the cards.
 */
import { useSelector } from 'react-redux';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { olciCheckin } from '~/state/checkin/checkin';
import { Icons } from '~/widgets/icons/Icons';
import { TitledAlert } from '~/widgets/info/TitledAlert';
import { Text } from '~/widgets/Text';
import { CheckinPageLayout } from '../shell/CheckinPageLayout';
import { CheckinHeading } from '../shell/headings';
import { GuestCardCarousel } from './GuestCardCarousel';
import { guestCheckins, isSameCheckins } from './steps';

const CheckinStatusAlert = ({ isComplete }: { isComplete: boolean }) => {
  const StatusIcon = isComplete ? Icons.OLCICardFinished : Icons.Warning;
  return (
    <TitledAlert severity={isComplete ? 'success' : 'error'} icon={<StatusIcon width="2rem" height="2rem" />}>
      <Text message={isComplete ? messages.OlciCheckInComplete : messages.OlciCheckInIncomplete} />
    </TitledAlert>
  );
};

export const SelectGuestScreen = () => {
  const { itineraryName } = useSelector(olciCheckin);
  // The selector builds a new array on each call, so without the comparison by content every store
  // change would re-render the screen.
  const checkIns = useSelector(guestCheckins, isSameCheckins);
  // Two guests give twelve flags. The alert is hidden while none is set, which also covers an
  // empty list, for which `every` would be true.
  const flags = checkIns.flatMap(({ complete }) => Object.values(complete));
  const instruction = formatMessage(messages.selectAGuest);
  return (
    <CheckinPageLayout name={instruction}>
      <CheckinHeading title={titleCase(itineraryName ?? '')} subtitle={instruction} />
      {flags.some(Boolean) && <CheckinStatusAlert isComplete={flags.every(Boolean)} />}
      <GuestCardCarousel checkIns={checkIns} />
    </CheckinPageLayout>
  );
};
