/*
 * Turns a day's dress code into the text to show. A manual code takes the text entered for that
 * day, and the others are looked up in a table of messages.
 */
import { lookupTable } from '~/data/lookupTable';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DressCodeDay } from '~/state/types/content';
import { DRESS_CODES } from '../constants/dressCodes';

/**
 * MANUAL needs no entry, since getDressCodeText handles it before looking here. CASUAL must keep
 * its entry, because days without a code fall back to it.
 */
const LABELS = lookupTable({
  [DRESS_CODES.NIVARO]: messages.dressCodeNivaro,
  [DRESS_CODES.BTS_PARTY]: messages.dressCodeBackToSchoolParty,
  [DRESS_CODES.CASUAL]: messages.dressCodeCasual,
  [DRESS_CODES.COCKTAIL]: messages.dressCodeCocktailNight,
  [DRESS_CODES.FORMAL]: messages.dressCodeFormal,
  [DRESS_CODES.ZELDRA]: messages.dressCodeZeldraParty,
});

/** The text of a day's dress code. The default is casual. */
export const getDressCodeText = (day?: DressCodeDay | null): string =>
  day?.dresscode === DRESS_CODES.MANUAL
    ? (day.manual ?? '')
    : formatMessage(LABELS[day?.dresscode || DRESS_CODES.CASUAL]);
