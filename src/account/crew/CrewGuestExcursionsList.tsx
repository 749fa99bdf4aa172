/*
 * Lists the excursions of each guest in the chosen party, with the numbers of booked and
 * waitlisted ones beside the name. The data comes from the store; the principal is needed only to
 * repeat a failed load.
 */
import { useDispatch, useSelector } from 'react-redux';
import { crewLoadGuestSchedule } from '~/core/actions/crew';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { areGuestExcursionsLoaded, crewListedGuestExcursions } from '~/state/account/crew';
import type { GuestExcursion } from '~/state/types/crew';
import { isWaitingFor } from '~/state/waiting';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { Body2, Body3 } from '~/widgets/typography/Typography';

/**
 * A missing date or name becomes an empty text, and a missing or empty time becomes the "at your
 * leisure" text. Date "May 4", name "Harbor Walk", no time and type "waiting" give "May 4 Harbor
 * Walk - ", then that text and the waitlisted label in brackets.
 */
const describeExcursion = ({ dateDprt = '', name = '', timeDprt, type }: GuestExcursion) => {
  const waitlisted = type === 'waiting' ? ` (${formatMessage(messages.waitlisted)})` : '';
  return `${dateDprt} ${name} - ${timeDprt || formatMessage(messages.atYourLeisure)}${waitlisted}`;
};

/** What each guest of the chosen party has booked ashore. */
export const CrewGuestExcursionsList = ({ principal }: { principal: string }) => {
  const dispatch = useDispatch();
  const guests = useSelector(crewListedGuestExcursions);
  const isLoaded = useSelector(areGuestExcursionsLoaded);
  const isLoading = useSelector(isWaitingFor(crewLoadGuestSchedule.type));
  // Checked before isLoading, so a list on screen stays there while it is loaded again.
  if (!isLoaded) {
    return isLoading ? (
      <TextPlaceholder height={60} />
    ) : (
      <LoadFailedNotice onRetry={() => dispatch(crewLoadGuestSchedule(principal))} />
    );
  }
  // The excursion key includes the type, so the same departure can appear once as booked and once
  // as waiting without a clash.
  return guests.map(({ userID, name, booked, waiting, excursions }) => (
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
