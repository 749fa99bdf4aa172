import { filter, map } from 'rxjs';
import {
  type ContactReply,
  editContactInfo,
  editContactInfoSuccess,
  editEmergencyContactInfo,
  getContactInfoSuccess,
  refreshContactInfo,
  saveContactInfo,
} from '~/core/actions/account';
import { barclaysApplicationActions } from '~/core/actions/cardOffer';
import { formSucceeded } from '~/core/actions/forms';
import { navigateReplace } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import { openErrorToast } from '~/core/actions/toasts';
import { path } from '~/core/api/path';
import { jsonBody } from '~/core/api/requests';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { createRequestEpic } from '~/core/epics/createRequestEpic';
import { createWriteEpic } from '~/core/epics/createWriteEpic';
import type { AppEpic } from '~/core/epics/types';
import { applyChanges } from '~/core/helpers/applyChanges';
import { plainPhoneNumber } from '~/core/helpers/phoneNumbers';
import { withTexts } from '~/core/helpers/shape';
import { messages } from '~/messages/messages';
import { userInfoDetails, userInfoToken } from '~/state/account/account';
import { userIsAuthenticated } from '~/state/account/session';
import { REGISTRATION_PATH } from '../servicePaths';
import { contactValues } from './contactValues';
import { isSameEmail } from './isSameEmail';

const CONTACT_PATH = `${REGISTRATION_PATH}/contact`;

const { setFetchedContact } = barclaysApplicationActions;

const checkedContact = (reply: ContactReply): ContactReply => ({
  ...withTexts(reply, ['emailAddress']),
  userInformation: withTexts(reply.userInformation ?? {}, [
    'title',
    'firstName',
    'lastName',
    'gender',
    'addressLine1',
    'addressLine2',
    'city',
    'country',
    'phoneNumber',
    'state',
    'zip',
  ]),
});

/** The card offer waits for the end of this request, whatever its outcome. A save ends it too. */
export const getContactInfo = createRequestEpic({
  name: 'getContactInfo',
  triggeringActions: [loginSuccess, refreshContactInfo],
  apiPath: CONTACT_PATH,
  options: { filter: (_action, state) => userIsAuthenticated(state) },
  outdatedBy: [editContactInfoSuccess],
  successActionCreator: (reply: ContactReply) => [
    getContactInfoSuccess(checkedContact(reply)),
    setFetchedContact(true),
  ],
  failureActionCreator: () => setFetchedContact(true),
  waitingIdentifier: 'GET_CONTACT_INFO',
});

/**
 * The server takes the whole record, and another device may have changed it since the form opened. So each save begins by
 * reading it. The store must not take that record, because the open form would replace what the guest has changed back. A
 * guest without a record sends what the form holds.
 */
export const readContactInfoToEdit = createRequestEpic({
  name: 'readContactInfoToEdit',
  triggeringActions: [editContactInfo],
  apiPath: CONTACT_PATH,
  options: { filter: (_action, state) => userIsAuthenticated(state), throttle: { time: 0 } },
  emptyReply: {},
  successActionCreator: (reply: ContactReply | null, state, { payload, meta }) => {
    if (!reply?.userInformation) return saveContactInfo(payload, meta.logout);
    const { userInformation, emailAddress } = checkedContact(reply);
    const current = contactValues({ ...userInformation, emailAddress }, userInfoDetails(state));
    return saveContactInfo(applyChanges(current, payload, meta.earlier), meta.logout);
  },
  failureActionCreator: () => openErrorToast(messages.cannotUpdateContactInfo),
});

/** The sign-in address changes only with `meta.logout`, which says that the guest has confirmed the change. */
const contactBody = ({ payload: values, meta }: ReturnType<typeof saveContactInfo>, userName?: string) => ({
  email: userName,
  addressLine1: values.addressLine1 ?? '',
  addressLine2: values.addressLine2 ?? '',
  city: values.city ?? '',
  state: values.state ?? '',
  postalCode: values.postalCode ?? '',
  countryCode: values.country ?? '',
  phoneNumber: plainPhoneNumber(values.phoneNumber),
  newEmailAddress: meta.logout && !isSameEmail(values.email, userName) ? values.email : '',
  firstName: values.firstName ?? '',
  lastName: values.lastName ?? '',
  title: values.title ?? '',
  gender: values.gender ?? '',
});

export const updateContactInfo = createWriteEpic({
  name: 'updateContactInfo',
  triggeringActions: [saveContactInfo],
  type: 'postJson',
  apiPath: (_action, state) => CONTACT_PATH + path`/token/${userInfoToken(state) ?? ''}`,
  apiOptions: (action, state) => jsonBody('mobile', contactBody(action, userInfoDetails(state)?.userName)),
  options: { filter: (_action, state) => userIsAuthenticated(state) },
  successActionCreator: (reply: ContactReply, _state, { payload, meta }) => [
    editContactInfoSuccess(checkedContact(reply)),
    setFetchedContact(true),
    formSucceeded(FORM_NAMES.EDIT_CONTACT_INFO),
    meta.logout &&
      navigateReplace({ pathname: '/logout', state: { target: '/login', emailAddress: payload.email } }),
  ],
  failureActionCreator: () => openErrorToast(messages.cannotUpdateContactInfo),
  waitingIdentifier: WAITING_KEYS.UPDATE_CONTACT_INFO,
});

/** No server takes the profile's emergency contact, so the guest is told that it was not saved. */
export const updateEmergencyContact: AppEpic = action$ =>
  action$.pipe(
    filter(editEmergencyContactInfo.match),
    map(() => openErrorToast(messages.cannotUpdateContactInfo)),
  );
