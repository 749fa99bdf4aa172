/*
 * Lets a crew member pick a guest from a searchable list and see that guest's profile and the
 * party's excursions. A choice dispatches the load of the party; the principal and the details
 * then come back from the store, which keeps the choice when the page is left. The list, the party
 * and the schedule load separately, so each has its own placeholder and retry.
 */
import { useDispatch, useSelector } from 'react-redux';
import {
  crewGetPartySuccess,
  crewLoadGuestSchedule,
  crewLoadUsers,
  getGuestParty,
} from '~/core/actions/crew';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import {
  crewGuestListFailed,
  crewGuestOptions,
  crewPrimaryUserDetails,
  crewPrincipal,
} from '~/state/account/crew';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { SearchableSelect } from '~/widgets/fields/SearchableSelect';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { TextPlaceholder } from '~/widgets/info/TextPlaceholder';
import { ProfileCardContainer } from '../profile/ProfileCardContainer';
import { CrewGuestExcursionsList } from './CrewGuestExcursionsList';

const Column = styled('div')({ width: '100%' });

/** Leaves room for the avatar, which stands out above the card. */
const GuestDetails = styled('div')({ paddingTop: '2.5rem' });

/**
 * Needs a chosen principal, but not yet the details. While they are missing, a running request
 * shows the placeholder and otherwise the notice loads the party again; the excursions appear only
 * once the details are there.
 */
const ChosenGuest = ({ principal }: { principal: string }) => {
  const dispatch = useDispatch();
  const guest = useSelector(crewPrimaryUserDetails);
  const isLoading = useSelector(isWaitingFor(getGuestParty.type));
  if (!guest) {
    return isLoading ? (
      <TextPlaceholder height={120} />
    ) : (
      <LoadFailedNotice onRetry={() => dispatch(getGuestParty(principal))} />
    );
  }
  return (
    <GuestDetails>
      <ProfileCardContainer user={guest} />
      <CrewGuestExcursionsList principal={principal} />
    </GuestDetails>
  );
};

export const CrewGuestSelector = () => {
  const dispatch = useDispatch();
  const options = useSelector(crewGuestOptions);
  const principal = useSelector(crewPrincipal);
  const isLoading = useSelector(isWaitingFor(crewLoadUsers.type));
  const hasFailed = useSelector(crewGuestListFailed);
  // Decides below how much to reload: with the details in the store the schedule is enough,
  // without them the whole party is requested.
  const isGuestKnown = Boolean(useSelector(crewPrimaryUserDetails));

  // After a failed load the list isn't requested again on opening; that is left to the retry
  // button.
  useOnOpen(() => {
    // The list loads at the sign-in, but the app may have been closed before it arrived.
    if (options.length === 0 && !isLoading && !hasFailed) dispatch(crewLoadUsers());
    // The chosen guest may have booked or cancelled something since.
    if (principal) dispatch(isGuestKnown ? crewLoadGuestSchedule(principal) : getGuestParty(principal));
  });

  // The notice replaces the selector only when there is nothing to choose from. Options from an
  // earlier load stay usable even if a later one fails, and a running retry brings the selector
  // back, disabled until it ends.
  if (options.length === 0 && hasFailed && !isLoading)
    return <LoadFailedNotice onRetry={() => dispatch(crewLoadUsers())} />;
  // Clearing the field requests nothing: it stores an empty party with null as the principal,
  // which also removes the details below.
  return (
    <Column>
      <SearchableSelect
        name="Guest"
        label={formatMessage(messages.selectGuest)}
        options={options}
        value={principal}
        disabled={options.length === 0 && isLoading}
        limit={50}
        onChange={guest => dispatch(guest ? getGuestParty(guest.value) : crewGetPartySuccess([], null))}
      />
      {principal && <ChosenGuest principal={principal} />}
    </Column>
  );
};
