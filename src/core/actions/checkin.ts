import { createAction } from '@reduxjs/toolkit';
import type {
  CheckInData,
  CheckInFlight,
  CheckInGuest,
  EmergencyContact,
  TravelDocument,
} from '~/state/types/checkIn';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

const withResponse = (response: unknown) => ({ response });

/** Its type is also the name under which the check-in screens wait for the data. */
export const refreshOlciData = createAction<{ force?: boolean } | undefined>('olci/refreshOlciData');
export const getOlciDataSuccess = defineAction(
  ACTION_TYPES.GET_OLCI_DATA_SUCCESS,
  (olciData: CheckInData) => ({ olciData }),
);
export const getOlciDataFailure = defineAction(ACTION_TYPES.GET_OLCI_DATA_FAILURE, withError);

/** The member of the party who is being checked in. */
export const olciGuestSelection = defineAction(
  ACTION_TYPES.OLCI_GUEST_SELECTION,
  (guestIndex: number | string) => ({ guestIndex }),
);
export const olciDefaultGuestSelection = defineAction(ACTION_TYPES.OLCI_DEFAULT_GUEST_SELECTION);

/** `successPath` is the step that opens once the data is saved. */
export const setGuestInfo = createAction<{ checkinGuests: readonly CheckInGuest[]; successPath: string }>(
  'olci/setGuestInfo',
);
export const setGuestInfoSuccess = defineAction(ACTION_TYPES.SET_GUEST_INFO_SUCCESS, withResponse);
export const setGuestInfoFailure = defineAction(ACTION_TYPES.SET_GUEST_INFO_FAILURE, withError);

export const setEmergencyContact = createAction<{
  emergencyContacts: readonly EmergencyContact[];
  successPath: string;
}>('olci/setEmergencyContact');
export const setEmergencyContactSuccess = defineAction(
  ACTION_TYPES.SET_EMERGENCY_CONTACT_SUCCESS,
  withResponse,
);
export const setEmergencyContactFailure = defineAction(ACTION_TYPES.SET_EMERGENCY_CONTACT_FAILURE, withError);

export const setTravelDocument = createAction<{
  immigrationDocInfos: readonly TravelDocument[];
  placeOfBirth?: string;
}>('olci/setTravelDocument');
export const setTravelDocumentSuccess = defineAction(ACTION_TYPES.SET_TRAVEL_DOCUMENT_SUCCESS, withResponse);
export const setTravelDocumentFailure = defineAction(ACTION_TYPES.SET_TRAVEL_DOCUMENT_FAILURE, withError);

export const setFlightDetailsAction = createAction(
  'olci/setFlightDetailsAction',
  (
    guestFlightDetails: readonly CheckInFlight[],
    departByPlane: unknown,
    departAfter12Hours: unknown,
    successPath: string,
  ) => ({ payload: { guestFlightDetails, departByPlane, departAfter12Hours, successPath } }),
);
export const setFlightDetailsSuccess = createAction<unknown>('olci/setFlightDetailsSuccess');
export const setFlightDetailsFailure = createAction<unknown>('olci/setFlightDetailsFailure');

export const setCardPaymentMethodAction = createAction(
  'olci/setCardPaymentMethodAction',
  (currentSessionInfo: unknown, billingInfoValues: unknown) => ({
    payload: { currentSessionInfo, billingInfoValues },
  }),
);
export const setCardPaymentMethodActionSuccess = createAction<unknown>(
  'olci/setCardPaymentMethodActionSuccess',
);
export const setCardPaymentMethodActionFailure = createAction<unknown>(
  'olci/setCardPaymentMethodActionFailure',
);

export const setPrepaidCashPaymentMethodAction = createAction('olci/setPrepaidCashPaymentMethodAction');
export const setPrepaidCashPaymentMethodActionSuccess = createAction<unknown>(
  'olci/setPrepaidCashPaymentMethodActionSuccess',
);
export const setPrepaidCashPaymentMethodActionFailure = createAction<unknown>(
  'olci/setPrepaidCashPaymentMethodActionFailure',
);

/** The payer (their `idCheckinPayer`) who covers the guest's onboard account. */
export const setCoveredPassengerAction = createAction<number>('olci/setCoveredPassengerAction');
export const setCoveredPassengerActionSuccess = createAction<unknown>(
  'olci/setCoveredPassengerActionSuccess',
);
export const setCoveredPassengerActionFailure = createAction<unknown>(
  'olci/setCoveredPassengerActionFailure',
);

export const removeCoveredPassengerAction = createAction('olci/removeCoveredPassengerAction');
export const removeCoveredPassengerActionSuccess = createAction<unknown>(
  'olci/removeCoveredPassengerActionSuccess',
);
export const removeCoveredPassengerActionFailure = createAction<unknown>(
  'olci/removeCoveredPassengerActionFailure',
);

export const removePaymentMethodAction = createAction('olci/removePaymentMethodAction');
export const removePaymentMethodSuccessAction = createAction<unknown>(
  'olci/removePaymentMethodSuccessAction',
);
export const removePaymentMethodFailureAction = createAction<unknown>(
  'olci/removePaymentMethodFailureAction',
);
