import { createAction } from '@reduxjs/toolkit';
import type { PartyMember } from '~/state/types/party';
import { FORM_NAMES } from '../constants/forms';
import { defineAction, withError } from './define';
import type { UserRecord } from './session';
import { ACTION_TYPES } from './types';

export const crewLoginSuccess = defineAction(ACTION_TYPES.CREW_LOGIN_SUCCESS, (user: UserRecord) => ({
  user,
}));

/** Every guest on board. */
export const crewLoadUsersSuccess = defineAction(
  ACTION_TYPES.CREW_LOAD_USERS_SUCCESS,
  (users: readonly PartyMember[]) => ({ users }),
);
export const crewLoadUsersFailure = defineAction(ACTION_TYPES.CREW_LOAD_USERS_FAILURE, withError);

/** Asks for the party of the guest whom a crew member serves; `crewType` is the type of the answer. */
export const getGuestParty = defineAction(ACTION_TYPES.GET_PARTY, (crewType: string, principal: string) => ({
  crewType,
  principal,
}));
/** Without a principal no guest is chosen any more. */
export const crewGetPartySuccess = defineAction(
  ACTION_TYPES.CREW_GET_PARTY_SUCCESS,
  (party: readonly PartyMember[], principal: string | null) => ({ party, principal }),
);
export const crewGetAdditionalPartySuccess = defineAction(
  ACTION_TYPES.CREW_GET_ADDITONAL_PARTY_SUCCESS,
  (party: readonly PartyMember[]) => ({ party }),
);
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
