import { createAction } from '@reduxjs/toolkit';
import type { PartyMember } from '~/state/types/party';
import { FORM_NAMES } from '../constants/forms';
import { defineAction, withError } from './define';
import type { UserRecord } from './session';
import { ACTION_TYPES } from './types';

export const crewLoginSuccess = defineAction(ACTION_TYPES.CREW_LOGIN_SUCCESS, (user: UserRecord) => ({
  user,
}));

/** Every guest on board. The list loads at the crew's sign-in; this action asks for it again. */
export const crewLoadUsers = createAction('crew/loadUsers');
export const crewLoadUsersSuccess = defineAction(
  ACTION_TYPES.CREW_LOAD_USERS_SUCCESS,
  (users: readonly PartyMember[]) => ({ users }),
);
export const crewLoadUsersFailure = defineAction(ACTION_TYPES.CREW_LOAD_USERS_FAILURE, withError);

/** Asks for the party of the guest whom a crew member has chosen. */
export const getGuestParty = defineAction(ACTION_TYPES.GET_PARTY, (principal: string) => ({
  crewType: ACTION_TYPES.CREW_GET_PARTY_SUCCESS,
  principal,
}));
/**
 * A null principal clears the choice. Each choice empties the list of excursions, so `force` makes the reload of
 * the schedule skip its throttle.
 */
export const crewGetPartySuccess = defineAction(
  ACTION_TYPES.CREW_GET_PARTY_SUCCESS,
  (party: readonly PartyMember[], principal: string | null) => ({
    party,
    principal,
    force: principal !== null,
  }),
);
export const crewGetAdditionalPartySuccess = defineAction(
  ACTION_TYPES.CREW_GET_ADDITONAL_PARTY_SUCCESS,
  (party: readonly PartyMember[]) => ({ party }),
);
/** Reads the chosen guest's schedule again. The excursions that are shown stay until the reply. */
export const crewLoadGuestSchedule = defineAction('crew/loadGuestSchedule', (principal: string) => ({
  principal,
}));
export const crewPopulateUserSchedule = defineAction(
  ACTION_TYPES.CREW_POPULATE_USER_SCHEDULE,
  (schedule: unknown) => ({ schedule }),
);

const meta = { form: FORM_NAMES.CREW_GUEST_PASSWORD_RESET };

export const guestPasswordResetAction = createAction('crew/guestPasswordReset', (email: string) => ({
  payload: { email },
  meta,
}));
export const guestPasswordResetSuccess = createAction('crew/guestPasswordResetSuccess', (code: string) => ({
  payload: { confirmationResetCode: code },
  meta,
}));
export const guestPasswordResetFailure = createAction('crew/guestPasswordResetFailure', (error: unknown) => ({
  payload: { error },
  meta,
}));
