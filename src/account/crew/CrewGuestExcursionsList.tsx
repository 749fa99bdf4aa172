import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { crewAugmentedGuestExcursions } from '~/state/account/crew';
import type { GuestExcursion } from '~/state/types/crew';
import { Body2, Body3 } from '~/widgets/typography/Typography';

const describeExcursion = ({ dateDprt = '', name = '', timeDprt, type }: GuestExcursion) => {
  const waitlisted = type === 'waiting' ? ` (${formatMessage(messages.waitlisted)})` : '';
  return `${dateDprt} ${name} - ${timeDprt || formatMessage(messages.atYourLeisure)}${waitlisted}`;
};

/** What each guest of the chosen party has booked ashore. */
export const CrewGuestExcursionsList = () =>
  useSelector(crewAugmentedGuestExcursions).map(({ userID, name, booked, waiting, excursions }) => (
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
