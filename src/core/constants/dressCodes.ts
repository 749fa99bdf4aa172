import { mirror } from './mirror';

/** What to wear in the evening; for MANUAL the content server sends the text itself. */
export const DRESS_CODES = mirror('NIVARO', 'BTS_PARTY', 'CASUAL', 'COCKTAIL', 'FORMAL', 'ZELDRA', 'MANUAL');
