/*
 * Holds the dress code texts: the evening codes, the party nights and a separate set with `V2` in
 * its keys. Names and explanations go in pairs, such as `dressCodeCasual` with
 * `dressCodeCasualText`, or a `V2` title with its description, so a new code needs both.
 */
import { fleet } from '~/data/fleet';

/**
 * Texts are completed at two different times. `${fleet.dailyProgram}` is inserted once, when this
 * module loads, and needs backticks. `{dressCode}` has no dollar sign and stays in the text until
 * the message is formatted: with "Gala Attire" it reads "Tonight's Dress: Gala Attire". The `V2`
 * titles "casual" and "dressy" are stored in lower case, so a screen that wants capitals must add
 * them.
 */
export const dressCode = {
  dressCodeTitle: 'Dress Code',
  dressCodeText: 'In the evening (after 6pm) there are two different dress codes:',
  dressCodeCasual: 'Smart Casual',
  dressCodeCasualText:
    "Shorts, pool/beachwear, distressed jeans and men's tank tops are best left to the daytime and are not permitted in fine dining restaurants and the Dining Room.",
  dressCodeFormal: 'Gala Attire',
  dressCodeFormalText:
    'For gentlemen, collared shirts and slacks are required in all fine dining restaurants and the Dining Room. For ladies, dresses, skirts, and slacks are all acceptable.',
  dressCodeTonight: "Tonight's Dress: {dressCode}",
  dressCodeCocktailNight: 'Cocktail Night',
  dressCodeCocktailNightText:
    'Bring out your favorite cocktail dress or a sharp shirt and jacket, and join us for a night of glamour.',
  dressCodeBackToSchoolParty: 'Back to School Party',
  dressCodeBackToSchoolPartyText:
    'Dig out your school tie, knee socks and backpack, and join the class for one more lesson in having fun.',
  dressCodeNivaro: 'Nivaro, The Jexley White Party',
  dressCodeNivaroText: 'Dress in white from head to toe and join the brightest party of the cruise.',
  dressCodeZeldraParty: 'Jexley Cruises Zeldra Party',
  dressCodeZeldraPartyText: 'Dress to sparkle and dance the night away at our Zeldra Party.',
  dressCodeThemeNight: 'Theme Night',
  dressCodeThemeNightText: `Tonight is theme night, so dress up and join in. Check your ${fleet.dailyProgram} for the theme.`,
  viewDressCodeDetails: 'View dress code details',
  dressCodeV2Title: 'Dress Code',
  dressCodeV2Description:
    'Shipboard dress is casual during the day. Shorts and T-shirts are acceptable even in the dining room. At dinner, dress codes will vary daily.',
  dressCodeV2Disclaimer:
    'Most 7-night cruises will have two formal nights, and longer cruises will have additional formal nights.',
  dressCodeV2CasualTitle: 'casual',
  dressCodeV2CasualDescription:
    'Skirts/dresses, slacks and blouses for ladies; Slacks and collared shirts for men.',
  dressCodeV2DressyTitle: 'dressy',
  dressCodeV2DressyDescription:
    'Evening gowns and cocktail dresses for women; tuxedos, dinner jackets or dark suits with a tie for men.',
};
