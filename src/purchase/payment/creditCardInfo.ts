import { plainPhoneNumber } from '~/core/helpers/phoneNumbers';
import { lookupTable } from '~/data/lookupTable';
import type { BillingValues, ReportedCard, SessionUpdate } from '~/state/types/purchase';

/** The one place that knows where the gateway puts the card in a session update. */
export const reportedCard = (update: SessionUpdate): ReportedCard =>
  update.sourceOfFunds?.provided?.card ?? {};

const CARD_TYPES = lookupTable({
  VISA: 'VI',
  MASTERCARD: 'MC',
  DISCOVER: 'DC',
  AMEX: 'AX',
  DINERSCLUB: 'DC',
});

/** The card and its holder, as a single purchase sends them. */
export const singlePurchaseCard = (update: SessionUpdate, billing: BillingValues) => {
  const { number, expiry, brand, fundingMethod } = reportedCard(update);
  return {
    cardNumber: number,
    expireMonth: expiry?.month,
    expireYear: expiry?.year,
    firstName: billing.fName,
    lastName: billing.lName,
    countryCode: billing.country,
    streetName: [billing.addressLine1, billing.addressLine2].filter(Boolean).join(' '),
    city: billing.city,
    state: billing.state,
    email: billing.email,
    zipCode: billing.zip,
    phone: plainPhoneNumber(billing.phoneNumber),
    masterCard: {
      brand,
      fundingMethod,
      gatewayApiVersion: update.version,
      gatewayMID: update.merchant,
      masterCardSessionId: update.session?.id,
    },
  };
};

/** The card and its holder, as the cart's checkout sends them. */
export const checkoutCard = (update: SessionUpdate, billing: BillingValues) => ({
  ...singlePurchaseCard(update, billing),
  cardType: CARD_TYPES[reportedCard(update).brand ?? ''],
  currencyCode: 'USD',
  streetName: billing.addressLine1,
  streetName2: billing.addressLine2 || null,
  commerceType: null,
});
