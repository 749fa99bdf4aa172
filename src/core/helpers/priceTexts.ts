const DOLLAR_SIGN = String.raw`(?<![a-z])\$`;
const NUMBERS = new RegExp(
  String.raw`(?<minus>^[-–−]\s*)?(?<sign>${DOLLAR_SIGN}\s*)?(?<amount>\.?\d[\d.,:]*(?<![.,:]))(?<signAfter>\s*${DOLLAR_SIGN}(?!\s*\d))?`,
  'gi',
);
const CLEAR_AMOUNT = /^(?:\d{1,3}(?:,\d{3})+(?:\.\d+)?|\d+,\d\d|\d*\.?\d+)$/;
/** What stands before the amount in "2 for $15" and "10 to $15". */
const NUMBER_BEFORE = /\d\s*(?:[-–—−/@]|to|or|for)\s*$/i;
/** What stands after the amount in "$10-15", "$1 200" and "$12/48", but not in "$120 / 50 min". */
const NUMBER_AFTER = /^\s*(?:[-–—−]|to|or)?\s*\d|^\s*[/|&+]\s*[\d.,]+$/i;
const OTHER_CURRENCY = /\p{Sc}|(?<![a-z])(?:euros?|eur|gbp|cad|aud|nzd|chf|nok|sek|dkk|cents?)(?![a-z])/iu;
/**
 * Only an amount in dollars is a price in a text that begins so, as in "Call for reservations, $59 per guest". "No
 * charge (1 per day)" says how often, but "No charge for children, 59 per adult" names a price.
 */
const NO_PRICE =
  /^\W*(?:free(?!-(?!of\b)[a-z])\b|complimentary\b|included\b|on request\b|ask\b|call\b|dial\b|see\b|no (?:charge|cost|fee)\W*(?:for |limit |up to )?\d[ )]\D*$)/i;
const FREE = /^\W*(?:free|complimentary|included|no (?:charge|cost|fee))\b/i;
const DOLLARS = String.raw`(?:\$\s*\d[\d.,]*|\d[\d.,]*\s*\$)`;
/** An amount that names what something free is worth: "Complimentary ($8 value)", but not "Free tea with a $59 value menu". */
const WORTH = new RegExp(
  [
    String.raw`\b(?:worth|valued?(?: at| of|:)?)\s*${DOLLARS}`,
    String.raw`(?<=^\W*[a-z]+\W+(?:regularly|usually|normally)\s+)${DOLLARS}`,
    String.raw`(?:${DOLLARS}\s*(?:[-–—]|to)\s*)?${DOLLARS}[\s-]*(?:credit|worth|(?:retail )?value)\b(?!\s*(?!per\b|of\b)\w)`,
  ].join('|'),
  'gi',
);

/** The numbers that may be dollars. One with a dollar sign leaves out those without, such as the year of a wine. */
const dollarsIn = (text: string) => {
  const numbers = [...text.matchAll(NUMBERS)];
  const marked = numbers.filter(({ groups }) => groups?.sign || groups?.signAfter);
  if (marked.length > 0) return marked;
  return OTHER_CURRENCY.test(text) || NO_PRICE.test(text) ? [] : numbers;
};

const normalised = (price: unknown) => {
  const text = String(price)
    .trim()
    .replace(/\bUSD ?\$?|\bUS ?\$/gi, '$');
  return FREE.test(text) ? text.replace(WORTH, '') : text;
};

/**
 * Reads a price in dollars as people write it: 12.5, "$12.50", "1,200", "12,50" or "from $59 per guest". Anything less
 * clear, such as "2 for $15" or "59 EUR", gives undefined: a guess could charge a guest wrongly.
 */
export const priceOf = (price: unknown) => {
  if (typeof price === 'number') return Number.isFinite(price) ? price : undefined;
  const text = normalised(price).replace(/\d[\d.,]*\s*%/g, '');
  const [dollars, ...others] = dollarsIn(text);
  if (!dollars || others.length > 0) return undefined;
  const { minus, amount = '' } = dollars.groups ?? {};
  const isUnclear =
    !CLEAR_AMOUNT.test(amount) ||
    NUMBER_BEFORE.test(text.slice(0, dollars.index)) ||
    NUMBER_AFTER.test(text.slice(dollars.index + dollars[0].length));
  if (isUnclear) return undefined;
  return Number(amount.replace(/,(\d\d)$/, '.$1').replaceAll(',', '')) * (minus ? -1 : 1);
};

/** Whether something costs money although `priceOf` cannot tell how much, as with "2 for $15". It is not free. */
export const isPriceUnclear = (price: unknown) => {
  const text = normalised(price);
  const mayCost = NO_PRICE.test(text) ? dollarsIn(text).length > 0 : /[1-9]/.test(text);
  return mayCost && priceOf(price) === undefined;
};
