/*
 * Finds the issuer's offer id for a department's key. A key without a row still gets an id, that
 * of the app's own offer, so callers need no check of their own.
 */
import { lookupTable } from '~/data/lookupTable';

/**
 * Shared by the `helmcastapp` row and the fallback, which must stay the same offer.
 */
const APP = { referralDepartment: 'App', offerId: 'c657e2f1-5a2a-4dfb-be16-296f1dc81672' };

/** The card issuer's offer for each department that advertises the card, by the key that its links carry. */
const CARD_OFFER_ENDPOINTS = lookupTable({
  helmcastapp: APP,
  watch: { referralDepartment: 'Watch Boutique', offerId: '6580cec8-af51-4019-9c25-011221330940' },
  spa: { referralDepartment: 'Spa', offerId: 'c863258a-ccfa-4427-b52d-71aaef06d272' },
  photo: { referralDepartment: 'Photo Gallery', offerId: 'a225aa73-1917-446f-a223-ec102f8fde19' },
  qelmarashops: { referralDepartment: 'Shops', offerId: '01c0865a-317e-4879-bf51-8d2715d42c5d' },
  shorex: { referralDepartment: 'Shore Excursions', offerId: '55f9ebb7-4c19-4529-ba1f-b0999df16f83' },
  plasmatv: { referralDepartment: 'Screens on Board', offerId: 'a2489477-ade3-4966-a507-d513c3bf11f1' },
  possurprises: { referralDepartment: 'Gift Offers', offerId: 'bbe612a3-c22a-4595-abd7-5934bc96ae09' },
  misc: { referralDepartment: 'Other', offerId: '7a24b451-073b-4eef-9327-35e4eca000f4' },
  jewelry: { referralDepartment: 'Jewelry Boutique', offerId: '3a5ca311-68c6-408f-8b0a-de75bbf37ab1' },
  fcc: { referralDepartment: 'Future Cruises', offerId: '9ba11bc8-aaf6-431c-a1b6-0601ee4eb6a8' },
  dev: { referralDepartment: 'Development', offerId: '9d39266d-005a-4bda-b097-9d63c85f6b5f' },
});

/**
 * "spa" gets the id of its own row, while null and "unknown" get the app's. A name that objects
 * inherit, such as "constructor", has to miss the table as well, or the result would have no
 * `offerId`.
 */
export const getCardOfferId = (department: string | null) =>
  (CARD_OFFER_ENDPOINTS[department ?? ''] ?? APP).offerId;
