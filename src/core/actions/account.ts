import { createAction } from '@reduxjs/toolkit';
import type {
  ContactFormValues,
  ContactInfo,
  CruiseCredits,
  DigitalKeycard,
  Statement,
} from '~/state/types/account';
import { defineAction } from './define';
import type { UserRecord } from './session';
import { ACTION_TYPES } from './types';

export const refreshUserData = createAction('account/user/refreshUserData');
export const updateUserData = defineAction(ACTION_TYPES.UPDATE_USER_DATA, (user: UserRecord) => ({ user }));
export const syncUserDataAction = createAction<{ force?: boolean } | undefined>('account/user/syncUserData');
export const syncUserDataSuccess = createAction<UserRecord>('account/user/syncUserDataSuccess');
export const syncUserDataFailure = createAction(
  'account/user/syncUserDataFailure',
  ({ error }: { error: unknown }) => ({ payload: error, error: true }),
);

/** Triggers the automatic link of the next booking, which gives the guest a principal. */
export const checkForFidelioData = defineAction(ACTION_TYPES.CHECK_FOR_FIDELIO_DATA);

export const updateAccountPath = defineAction(ACTION_TYPES.UPDATE_ACCOUNT_PATH, (path: string | number) => ({
  path,
}));

/** The reply of the contact requests. */
export interface ContactReply {
  emailAddress?: string;
  userInformation?: ContactInfo;
}

export const refreshContactInfo = defineAction(ACTION_TYPES.REFRESH_CONTACT_INFO);
export const getContactInfoSuccess = defineAction(
  ACTION_TYPES.GET_CONTACT_INFO_SUCCESS,
  (contactInfo: ContactReply) => ({ contactInfo }),
);

interface ContactChangeOptions {
  /** Asks to sign the guest out once the new e-mail address is saved. */
  logout?: boolean;
  /** The values that the form began with, and those that it has submitted before. */
  earlier?: readonly ContactFormValues[];
}

/** The guest has submitted the contact form. */
export const editContactInfo = createAction(
  'editContactInfo',
  (values: ContactFormValues, { logout, earlier = [] }: ContactChangeOptions = {}) => ({
    payload: values,
    meta: { logout, earlier },
  }),
);
/** Sends the current contact record with the guest's changes. */
export const saveContactInfo = createAction(
  'saveContactInfo',
  (values: ContactFormValues, logout?: boolean) => ({ payload: values, meta: { logout } }),
);
export const editContactInfoSuccess = defineAction(
  ACTION_TYPES.EDIT_CONTACT_INFO_SUCCESS,
  (contactInfo: ContactReply) => ({ contactInfo }),
);
export const editEmergencyContactInfo = defineAction(
  ACTION_TYPES.EDIT_EMERGENCY_CONTACT_INFO,
  (newContactInfo: object) => ({ newContactInfo }),
);

/** Whether the cruise account on the web site is linked. */
export const verifyMyCruiseConnectionAction = defineAction(ACTION_TYPES.VERIFY_MY_CRUISE_CONNECTION);
export const startMyCruiseConnectionPolling = defineAction(ACTION_TYPES.START_MYCRUISE_CONNECTION_POLLING);
export const stopMyCruiseConnectionPolling = defineAction(ACTION_TYPES.STOP_MYCRUISE_CONNECTION_POLLING);
export const myCruiseConnected = defineAction(ACTION_TYPES.MY_CRUISE_CONNECTED, (connected: boolean) => ({
  connected,
}));

export const loadInvoice = createAction<{ force?: boolean } | undefined>('account/loadInvoice');
export const loadPastInvoice = createAction(
  'account/loadPastInvoice',
  (bookingId: string, corvelId: string, force = true) => ({ payload: { bookingId, corvelId, force } }),
);
/** `bookingId` names the past cruise that an outcome belongs to; the current statement has none. */
export const updateInvoice = defineAction(
  ACTION_TYPES.UPDATE_INVOICE,
  (statement: Statement, bookingId?: string) => ({ statement, bookingId }),
);
export const statementError = defineAction(
  ACTION_TYPES.STATEMENT_ERROR,
  (error: unknown, bookingId?: string) => ({ error, bookingId }),
);
export const clearInvoice = defineAction(ACTION_TYPES.CLEAR_INVOICE);

/** Future cruise credits and deposits. */
export const fetchFcc = defineAction(ACTION_TYPES.FETCH_FCC);
export const fetchFccSuccess = defineAction(ACTION_TYPES.FETCH_FCC_SUCCESS, (result: CruiseCredits) => ({
  result,
}));

export const fetchDigitalKeycard = createAction('fetchDigitalKeycard');
export const fetchDigitalKeycardSuccess = createAction<DigitalKeycard>(
  'digitalKeycard/fetchDigitalKeycardSuccess',
);
