/*
 * Works out the deposit, turns a home address into billing fields, and checks those fields before
 * a save.
 */
import { hasNoDigits, isNotBlank } from '~/core/helpers/validators';
import { messages } from '~/messages/messages';
import { billingStateOf } from '~/purchase/payment/usStateOptions';
import type { BillingAddress, CheckInAddress } from '~/state/types/checkIn';
import { errorsOf } from '../fieldRules';

/**
 * The limit itself still has the higher rate: 25 days come to 25 × 60 = 1500, and 26 days to 26 ×
 * 30 = 780.
 */
const LONG_VOYAGE_DAYS = 25;

/** In US dollars for one guest. A long voyage has the lower rate for all of its days. */
export const depositAmount = (tripDays = 0) => tripDays * (tripDays > LONG_VOYAGE_DAYS ? 30 : 60);

/**
 * Leaves out creditCardName, so a copy cannot overwrite it.
 */
export const toBillingAddress = (home: CheckInAddress): Partial<BillingAddress> => ({
  address1: home.street1,
  address2: home.street2,
  nameCity: home.city,
  codeCountry: home.countryCode?.toLowerCase(),
  codeState: billingStateOf(home.stateCode, home.countryCode),
  codeZip: home.zipCode,
});

/**
 * The city is missing here because it has its own rule below, with one message for an empty city
 * and another for a filled one that fails.
 */
const REQUIRED = ['creditCardName', 'address1', 'codeCountry', 'codeState', 'codeZip'] as const;

export const validateOlciBillingAddress = (values: Partial<BillingAddress>) =>
  errorsOf<BillingAddress>([
    ...REQUIRED.map(name => [name, !isNotBlank(values[name]), messages.requiredField] as const),
    [
      'nameCity',
      !hasNoDigits(values.nameCity),
      values.nameCity ? messages.invalidCity : messages.cityValidation,
    ],
  ]);
