/*
 * Translates loyalty tier codes into labels and shortens such labels for the profile card.
 */
import { lookupTable } from '~/data/lookupTable';

/**
 * The order matters, because a word's position plus one is the number shown.
 */
const STARS = ['one', 'two', 'three', 'four', 'five'];

/** Shortens the loyalty service's text: "Four Star Corvel" becomes "4 Star Corvel". A new member has no tier. */
export const normalizeLoyaltyTier = (tier: string) => {
  const text = tier.toLowerCase();
  // 'four star' is found at index 3 and gives 4. No match gives -1, so 0 means a tier without
  // stars.
  const stars = STARS.findIndex(star => text.includes(`${star} star`)) + 1;
  if (stars > 0) return `${stars} Star Corvel`;
  return text.includes('unknown') ? '' : tier.replace(/new.*/i, '');
};

const TIER_LABELS = lookupTable({
  NEW_MEMBER: 'New Member',
  ONE_STAR_CORVEL: 'One Star Corvel',
  TWO_STAR_CORVEL: 'Two Star Corvel',
  THREE_STAR_CORVEL: 'Three Star Corvel',
  FOUR_STAR_CORVEL: 'Four Star Corvel',
  FIVE_STAR_CORVEL: 'Five Star Corvel',
  OBERANS_CLUB: "Oberan's Club",
  CLUB: 'Club Member',
  SILVER: 'Silver Member',
  GOLD: 'Gold Member',
  PLATINUM: 'Platinum Member',
  DIAMOND: 'Diamond Member',
  DIAMONDELITE: 'Diamond Elite Member',
});

/**
 * An unknown or missing code gives '', which lets callers fall back with ||.
 */
export const getLoyaltyTierLabel = (tierCode = '') => TIER_LABELS[tierCode.toUpperCase()] ?? '';
