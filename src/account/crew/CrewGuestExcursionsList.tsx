import { useDispatch, useSelector } from 'react-redux';
import { crewLoadGuestSchedule } from '~/core/actions/crew';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { areGuestExcursionsLoaded, crewAugmentedGuestExcursions } from '~/state/account/crew';
import type { GuestExcursion } from '~/state/types/crew';
import type { PartyMember } from '~/state/types/party';
import { isWaitingFor } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { Body2, Body3 } from '~/widgets/typography/Typography';

const describeExcursion = ({ dateDprt = '', name = '', timeDprt, type }: GuestExcursion) => {
  const waitlisted = type === 'waiting' ? ` (${formatMessage(messages.waitlisted)})` : '';
  return `${dateDprt} ${name} - ${timeDprt || formatMessage(messages.atYourLeisure)}${waitlisted}`;
};

const NO_EXCURSIONS = { booked: 0, waiting: 0, excursions: [] };

/** What each guest of the chosen party has booked ashore. The chosen guest is listed in any case. */
export const CrewGuestExcursionsList = ({ guest }: { guest: PartyMember }) => {
  const dispatch = useDispatch();
  const guests = useSelector(crewAugmentedGuestExcursions);
  const isLoaded = useSelector(areGuestExcursionsLoaded);
  const isLoading = useSelector(isWaitingFor(crewLoadGuestSchedule.type));
  if (!isLoaded) {
    return isLoading ? (
      <TextPlaceholder height={60} />
    ) : (
      <LoadFailedNotice onRetry={() => dispatch(crewLoadGuestSchedule(guest.userID))} />
    );
  }

  const { userID, firstName, lastName } = guest;
  const listed = guests.some(one => one.userID === userID)
    ? guests
    : [{ ...NO_EXCURSIONS, userID, name: `${firstName} ${lastName}` }, ...guests];
  return listed.map(({ userID, name, booked, waiting, excursions }) => (
    <div key={userID}>
      <Body2 bold margin="1rem 0 0.25rem">
        {name} ({formatMessage(messages.booked)}:{booked},{formatMessage(messages.waitlisted)}:{waiting})
      </Body2>
      {excursions.map(excursion => (
        <Body3 key={`${excursion.idTourDprt} ${excursion.type}`} className="excursion-list">
          {describeExcursion(excursion)}
        </Body3>
      ))}
    </div>
  ));
};
