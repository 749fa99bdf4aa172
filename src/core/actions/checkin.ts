import { createAction } from '@reduxjs/toolkit';
import type {
  BillingAddress,
  CheckInData,
  CheckInGuest,
  EmergencyContact,
  FlightSegment,
  SecurityPhoto,
  SecurityPhotoUpload,
  TravelDocument,
} from '~/state/types/checkIn';
import { defineAction, withError } from './define';
import { ACTION_TYPES } from './types';

const withResponse = (response: unknown) => ({ response });

/**
 * Every save names its guest by the index in `checkinGuests`, which the screens take from the route. `earlier` are the
 * payloads that the form would have sent when it opened, and those that it has sent before. `opened` is the stored
 * record that the form was filled from.
 */
const createSave = <Payload = void, Opened = CheckInGuest>(type: string) =>
  createAction(
    type,
    (guestIndex: number, payload: Payload, earlier: readonly Payload[] = [], opened?: Opened) => ({
      payload,
      meta: { guestIndex, earlier, opened },
    }),
  );

/** Its type is also the name under which the check-in screens wait for the data. */
export const refreshOlciData = createAction<{ force?: boolean } | undefined>('olci/refreshOlciData');
/** Loads the data without the throttle, and replaces a load that is still running. */
export const reloadOlciData = createAction('olci/reloadOlciData');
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
export const setGuestInfo = createSave<{ checkinGuests: CheckInGuest; successPath: string }>(
  'olci/setGuestInfo',
);
export const setGuestInfoSuccess = defineAction(ACTION_TYPES.SET_GUEST_INFO_SUCCESS, withResponse);
export const setGuestInfoFailure = defineAction(ACTION_TYPES.SET_GUEST_INFO_FAILURE, withError);

export const setEmergencyContact = createSave<
  { emergencyContacts: EmergencyContact; successPath: string },
  EmergencyContact
>('olci/setEmergencyContact');
export const setEmergencyContactSuccess = defineAction(
  ACTION_TYPES.SET_EMERGENCY_CONTACT_SUCCESS,
  withResponse,
);
export const setEmergencyContactFailure = defineAction(ACTION_TYPES.SET_EMERGENCY_CONTACT_FAILURE, withError);

export const setTravelDocument = createSave<{
  immigrationDocInfos: TravelDocument;
  placeOfBirth?: string;
}>('olci/setTravelDocument');
export const setTravelDocumentSuccess = defineAction(ACTION_TYPES.SET_TRAVEL_DOCUMENT_SUCCESS, withResponse);
export const setTravelDocumentFailure = defineAction(ACTION_TYPES.SET_TRAVEL_DOCUMENT_FAILURE, withError);

export const setFlightDetailsAction = createSave<{
  guestFlightDetails: { before?: FlightSegment; after?: FlightSegment };
  /** Whether the guest takes a flight before the cruise, and one after it. */
  departByPlane: 'Y' | 'N';
  departAfter12Hours: 'Y' | 'N';
  successPath: string;
}>('olci/setFlightDetailsAction');
export const setFlightDetailsSuccess = createAction<unknown>('olci/setFlightDetailsSuccess');
export const setFlightDetailsFailure = createAction<unknown>('olci/setFlightDetailsFailure');

export const setCardPaymentMethodAction = createSave<{
  currentSessionInfo: { session?: { id?: string } };
  billingInfoValues: Partial<BillingAddress>;
}>('olci/setCardPaymentMethodAction');
export const setCardPaymentMethodActionSuccess = createAction<unknown>(
  'olci/setCardPaymentMethodActionSuccess',
);
export const setCardPaymentMethodActionFailure = createAction<unknown>(
  'olci/setCardPaymentMethodActionFailure',
);

export const setPrepaidCashPaymentMethodAction = createSave('olci/setPrepaidCashPaymentMethodAction');
export const setPrepaidCashPaymentMethodActionSuccess = createAction<unknown>(
  'olci/setPrepaidCashPaymentMethodActionSuccess',
);
export const setPrepaidCashPaymentMethodActionFailure = createAction<unknown>(
  'olci/setPrepaidCashPaymentMethodActionFailure',
);

/** The payer (their `idCheckinPayer`) who covers the guest's onboard account. */
export const setCoveredPassengerAction = createSave<number>('olci/setCoveredPassengerAction');
export const setCoveredPassengerActionSuccess = createAction<unknown>(
  'olci/setCoveredPassengerActionSuccess',
);
export const setCoveredPassengerActionFailure = createAction<unknown>(
  'olci/setCoveredPassengerActionFailure',
);

/** The entry (its `idCheckinCovered`) that the guest has seen. */
export const removeCoveredPassengerAction = createSave<number | undefined>(
  'olci/removeCoveredPassengerAction',
);
export const removeCoveredPassengerActionSuccess = createAction<unknown>(
  'olci/removeCoveredPassengerActionSuccess',
);
export const removeCoveredPassengerActionFailure = createAction<unknown>(
  'olci/removeCoveredPassengerActionFailure',
);

/** The payer (their `idCheckinPayer`) that the guest has seen. */
export const removePaymentMethodAction = createSave<number | undefined>('olci/removePaymentMethodAction');
export const removePaymentMethodSuccessAction = createAction<unknown>(
  'olci/removePaymentMethodSuccessAction',
);
export const removePaymentMethodFailureAction = createAction<unknown>(
  'olci/removePaymentMethodFailureAction',
);

export const securityPhotosActions = {
  fetchSecurityPhotoAction: createAction('fetchSecurityPhotoAction'),
  fetchSecurityPhotoActionSuccess: createAction<readonly SecurityPhoto[]>(
    'securityPhotos/fetchSecurityPhotoActionSuccess',
  ),
  setSecurityPhotoAction: createAction<SecurityPhotoUpload>('securityPhotos/setSecurityPhotoAction'),
  setSecurityPhotoActionSuccess: createAction<unknown>('securityPhotos/setSecurityPhotoActionSuccess'),
  setSecurityPhotoActionFailure: createAction<unknown>('securityPhotos/setSecurityPhotoActionFailure'),
  resetError: createAction('securityPhotos/resetError'),
};
