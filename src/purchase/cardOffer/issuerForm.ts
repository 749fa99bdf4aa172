import { settings } from '~/settings';
import type { CardOfferSession } from '~/state/types/app';

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/**
 * Where the guest's signed data is posted. The offer id comes from a link, so there is an address only for a UUID,
 * and only under a configured server.
 */
export const issuerAddress = (offerId: string, server = settings.BARCLAY_SERVER) =>
  server && UUID.test(offerId) ? `${server}/${offerId}` : undefined;

/** The issuer expects all of these fields, in this order. */
export const issuerFields = (session: CardOfferSession) => ({
  SESSION: session.session,
  RETURL: session.returnUrl,
  SESSIONSTATE: 'mobile',
  CONFIRMATIONCODE: '',
  MEMBERNUMBER: session.memberNumber,
  PRESCREENID: '',
  SECUREDDETAILS: session.secureDetails,
  SESSIONDETAILS: session.sessionDetails,
  REQAMT: '',
  KEYID: session.keyId,
  SIGNATURE: session.signature,
  SIGNKEYID: session.signKeyId,
  REFERRERID: '',
  APIVERSIONNUMBER: '',
  MERCHANTID: '',
  SubmitToBarclay: 'SubmitToBarclay',
});

/** Leaves the app for the page that answers the post. */
export function postHiddenForm(action: string, fields: Readonly<Record<string, string | undefined>>) {
  const form = Object.assign(document.createElement('form'), { method: 'post', action });
  for (const [name, value] of Object.entries(fields)) {
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value: value ?? '' }));
  }
  document.body.append(form);
  try {
    form.submit();
  } finally {
    form.remove();
  }
}
