import { fetchDigitalKeycard, fetchDigitalKeycardSuccess } from '~/core/actions/account';
import { getShorexTicket, getShorexTicketSuccess } from '~/core/actions/shorex';
import { path } from '~/core/api/path';
import { asClient } from '~/core/api/requests';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { recordOf, recordsOf } from '~/core/helpers/records';
import { FLEET_CODE } from '~/settings';
import { userInfoPrincipal } from '~/state/account';
import type { DigitalKeycard } from '~/state/types/account';
import type { RootState } from '~/state/types/root';
import type { ShorexTicket } from '~/state/types/shorex';

const principalOf = (state: RootState) => userInfoPrincipal(state) ?? '';

const options = {
  filter: (_action: unknown, state: RootState) => Boolean(principalOf(state)),
  throttle: { untilFailure: true },
};

export const getDigitalKeycard = createRequestEpic({
  name: 'getDigitalKeycard',
  triggeringActions: [fetchDigitalKeycard],
  apiPath: (_action, state) =>
    path`/guest/v1.0.0/keyCard/companyCode/${FLEET_CODE}/userId/${principalOf(state)}`,
  apiOptions: asClient('mobile'),
  options,
  successActionCreator: (keycard: DigitalKeycard) => fetchDigitalKeycardSuccess(recordOf(keycard)),
});

export const getShorexTickets = createRequestEpic({
  name: 'getShorexTickets',
  triggeringActions: [getShorexTicket],
  apiPath: (_action, state) => path`/excursions/v1.0.0/user/${principalOf(state)}/tickets`,
  options,
  successActionCreator: (tickets: readonly ShorexTicket[]) => getShorexTicketSuccess(recordsOf(tickets)),
});
