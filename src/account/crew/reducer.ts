import { combineReducers, createReducer, isAnyOf } from '@reduxjs/toolkit';
import {
  crewGetAdditionalPartySuccess,
  crewGetPartySuccess,
  crewLoadUsersFailure,
  crewLoadUsersSuccess,
  crewLoginSuccess,
  crewPopulateUserSchedule,
  getGuestParty,
} from '~/core/actions/crew';
import type { CrewState } from '~/state/types/crew';
import type { PartyMember } from '~/state/types/party';
import { guestExcursionsOf } from './guestExcursions';

const error = createReducer<CrewState['error']>(null, builder =>
  builder
    .addCase(crewLoadUsersFailure, (_state, action) => action.error)
    .addCase(crewLoadUsersSuccess, () => null),
);

const noSelection: CrewState['selectedUsers'] = { primaryUser: [], additionalUsers: [], principal: null };

/** A new choice clears the previous guest at once, so that their card never shows under another guest's name. */
const selectedUsers = createReducer(noSelection, builder =>
  builder
    .addCase(getGuestParty, (_state, { principal }) => ({ ...noSelection, principal }))
    .addCase(crewGetPartySuccess, (_state, { party, principal }) => ({
      ...noSelection,
      primaryUser: party,
      principal,
    }))
    .addCase(crewGetAdditionalPartySuccess, (state, { party }) => ({
      ...state,
      additionalUsers: [...state.additionalUsers, ...party],
    }))
    .addCase(crewLoginSuccess, () => noSelection),
);

const noSchedule: CrewState['userSchedule'] = { guestExcursions: [], loaded: false };

const userSchedule = createReducer(noSchedule, builder =>
  builder
    .addCase(crewPopulateUserSchedule, (_state, { schedule }) => ({
      guestExcursions: guestExcursionsOf(schedule),
      loaded: true,
    }))
    .addMatcher(isAnyOf(crewGetPartySuccess, crewLoginSuccess), () => noSchedule),
);

const status = createReducer<CrewState['status']>(null, builder =>
  builder.addCase(crewLoginSuccess, () => ({ status: 'Look at me... I am the Captain now.' })),
);

const byLastName = (one: PartyMember, other: PartyMember) =>
  (one.lastName ?? '').localeCompare(other.lastName ?? '');

/** Crew accounts are those with a `crewId` field, whatever its value. */
const users = createReducer<CrewState['users']>([], builder =>
  builder.addCase(crewLoadUsersSuccess, (_state, action) =>
    action.users
      .filter(user => !('crewId' in user))
      .sort(byLastName)
      .map(({ firstName = '', lastName = '', cabin = '', userID }) => ({
        label: `${firstName} ${lastName} (${cabin})`,
        userID,
      })),
  ),
);

export const crew = combineReducers({ error, selectedUsers, userSchedule, status, users });
