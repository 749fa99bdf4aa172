/*
 * Two epics carry the security photos between the store and the check-in service: one loads those
 * of the party, the other posts a single photo. A successful post triggers the load again, so the
 * list in the store comes from the server and not from the upload. The load depends on the party
 * being in the store already.
 */
import { securityPhotosActions as actions } from '~/core/actions/checkin';
import { jsonBody } from '~/core/api/requests';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import { recordsOf } from '~/core/helpers/records';
import { withTexts } from '~/core/helpers/shape';
import { bookingVoyage } from '~/state/account/account';
import type { SecurityPhoto } from '~/state/types/checkIn';
import type { RootState } from '~/state/types/root';
import { FLEET_CHECKIN_SERVICE } from '../servicePath';

/** The server finds the photos of the whole party by its first member. */
const partyIdentifiers = (state: RootState) => {
  // A missing or empty party yields three undefined values, which isPartyKnown then reports as
  // unknown.
  const { bookingNumber, shipCode, userID } = bookingVoyage(state)?.[0] ?? {};
  return { bookingNumber, shipCode, userID };
};

/**
 * An empty string counts as missing too, so a half-filled guest does not lead to a request.
 */
const isPartyKnown = (state: RootState) => Object.values(partyIdentifiers(state)).every(Boolean);

export const fetchSecurityPhoto = createRequestEpic({
  name: 'fetchSecurityPhoto',
  triggeringActions: [actions.fetchSecurityPhotoAction, actions.setSecurityPhotoActionSuccess],
  apiPath: `${FLEET_CHECKIN_SERVICE}/photo/booking`,
  apiOptions: (_action, state) => {
    const { shipCode = '', userID = '', bookingNumber = '' } = partyIdentifiers(state);
    return { searchParams: { shipCode, fidelioId: userID, booking: bookingNumber } };
  },
  onStartEffect: (_action, state, { logEvent }) => {
    if (!isPartyKnown(state)) logEvent(ANALYTICS_EVENTS.USER_PHOTO_FAILURE, partyIdentifiers(state));
  },
  options: { filter: (_action, state) => isPartyKnown(state), throttle: { time: 0 } },
  successActionCreator: (photos: readonly SecurityPhoto[]) =>
    actions.fetchSecurityPhotoActionSuccess(recordsOf(photos).map(photo => withTexts(photo, ['fidelioId']))),
  waitingIdentifier: actions.fetchSecurityPhotoAction.type,
});

export const setSecurityPhoto = createWriteEpic({
  name: 'setSecurityPhoto',
  triggeringActions: [actions.setSecurityPhotoAction],
  // The guest's id is the key, which tells the photos of two guests apart.
  key: ({ payload }) => payload.fidelioId,
  type: 'postJson',
  apiPath: `${FLEET_CHECKIN_SERVICE}/photo`,
  apiOptions: ({ payload }) => ({ ...jsonBody('mobile', payload), timeout: TIME_CONSTANTS.ONE_MINUTE_MS }),
  // Without this, the error of a failed try would open the drawer again after a retry that
  // succeeded.
  onStartActionCreator: () => actions.resetError(),
  successActionCreator: reply => actions.setSecurityPhotoActionSuccess(reply),
  failureActionCreator: error => actions.setSecurityPhotoActionFailure(error),
});
