import { fleet } from './fleet';
import { lookupTable } from './lookupTable';

/** Pages of the fleet's web site for guests who cannot use a feature yet. */
export const UNAUTH_LINKS = lookupTable({
  unauthDeckplansLink: `${fleet.siteUrl}/en/us/cruise-ships`,
  unauthFeedbackLink: `${fleet.siteUrl}/en/us/about/contact-us`,
  unauthDiningLink: `${fleet.siteUrl}/en/us/onboard-experiences/dining`,
  unauthEventsLink: `${fleet.siteUrl}/en/us/onboard-experiences/activities`,
  unauthShorexLink: `${fleet.siteUrl}/en/us/shore-excursions`,
});
