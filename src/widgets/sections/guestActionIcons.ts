import { lookupTable } from '~/data/lookupTable';
import { Icons } from '../icons/Icons';

/** The icons of guest actions, by the key that editors give them. */
export const GUEST_ACTION_ICONS = lookupTable({
  boardingPass: Icons.Wallet,
  deckplans: Icons.DeckPlans,
  dining: Icons.Dining,
  events: Icons.HappeningOnBoard,
  faq: Icons.Faq,
  fleetMap: Icons.Map,
  healthAssessment: Icons.Faq,
  internetPlans: Icons.Internet,
  myAccount: Icons.Account,
  myItinerary: Icons.Account,
  news: Icons.News,
  packing: Icons.Faq,
  roomKey: Icons.Faq,
  securityPhoto: Icons.Selfie,
  selfie: Icons.Selfie,
  ship: Icons.Ship2,
  shorex: Icons.Tours,
  spaAndSalon: Icons.Spa,
  statement: Icons.Account,
  survey: Icons.Faq,
  wallet: Icons.Wallet,
});
