import {
  crewGetPartySuccess,
  crewLoadUsers,
  crewLoadUsersFailure,
  crewLoadUsersSuccess,
  crewLoginSuccess,
  getGuestParty,
  guestPasswordResetAction,
  guestPasswordResetFailure,
  guestPasswordResetSuccess,
} from '~/core/actions/crew';
import { changeFormField, formFailed } from '~/core/actions/forms';
import { path } from '~/core/api/path';
import { asClient, jsonBody } from '~/core/api/requests';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppEpic } from '~/core/epics/types';
import { openCrewPage } from '~/core/helpers/page';
import { withTexts } from '~/core/helpers/shape';
import { FLEET_CODE } from '~/settings';
import { isFeatureOn } from '~/state/app';
import type { PartyMember } from '~/state/types/party';
import type { RootState } from '~/state/types/root';
import { isSameEmail } from '../profile/isSameEmail';
import { checkedParty } from '../replies';

const UNTHROTTLED = { throttle: { time: 0, trailing: true } };

const loadAllUsersEpic = createRequestEpic({
  name: 'loadAllUsersEpic',
  triggeringActions: [crewLoginSuccess, crewLoadUsers],
  onStartEffect: (action, state) => {
    if (crewLoginSuccess.match(action) && isFeatureOn('CREW_REDIRECT_TO_OLD')(state)) openCrewPage();
  },
  apiPath: '/crew/v1.0.0/users',
  apiOptions: { timeout: TIME_CONSTANTS.ONE_MINUTE_MS },
  options: UNTHROTTLED,
  successActionCreator: (users: readonly PartyMember[]) => crewLoadUsersSuccess(checkedParty(users)),
  failureActionCreator: error => crewLoadUsersFailure(error),
  waitingIdentifier: crewLoadUsers.type,
});

/** A newer choice replaces the running request, and clearing the choice cancels it. */
const crewGuestPartyEpic = createRequestEpic({
  name: 'crewGuestPartyEpic',
  triggeringActions: [getGuestParty],
  cancellingActions: [crewGetPartySuccess],
  apiPath: ({ principal }) => path`/guest/v1.0.0/user/${principal}/party`,
  apiOptions: asClient('ship'),
  options: UNTHROTTLED,
  successActionCreator: (party: readonly PartyMember[], _state, { principal }) =>
    crewGetPartySuccess(checkedParty(party), principal),
});

/** A slow reply must not show beside another guest's address, nor when the crew member returns to the screen. */
const isAddressStillEntered = (
  { form }: RootState,
  { payload, meta }: ReturnType<typeof guestPasswordResetAction>,
) => isSameEmail(form[meta.form]?.values?.email, payload.email);

const guestPasswordReset = createWriteEpic({
  name: 'guestPasswordReset',
  triggeringActions: [guestPasswordResetAction],
  type: 'postJson',
  apiPath: `/crew/v1.0.0/companyCode/${FLEET_CODE}/user/resetPassword`,
  apiOptions: ({ payload }) => jsonBody('ship', { email: payload.email }),
  successActionCreator: (reply: { data?: { confirmationResetCode?: string } }, state, action) => {
    const code = withTexts(reply.data ?? {}, ['confirmationResetCode']).confirmationResetCode;
    if (!code) throw new TypeError('The server has sent no reset code');
    return [
      guestPasswordResetSuccess(code),
      isAddressStillEntered(state, action) &&
        changeFormField(action.meta.form, 'confirmation.resetCode', code),
    ];
  },
  failureActionCreator: (error, state, action) => [
    guestPasswordResetFailure(error),
    isAddressStillEntered(state, action) && formFailed(action.meta.form, error),
  ],
});

export const crewEpics: readonly AppEpic[] = [loadAllUsersEpic, crewGuestPartyEpic, guestPasswordReset];
