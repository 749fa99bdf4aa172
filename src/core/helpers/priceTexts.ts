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
 * A number in a text that begins so is no price, as in "Complimentary for 2 guests". Only an amount in dollars can be
 * one, as in "Call for reservations, $59 per guest".
 */
const NO_PRICE =
  /^\W*(?:free(?!-[a-z])|complimentary|no (?:extra |additional )?(?:charge|cost|fee)|included|on request|ask|call|dial|see)\b/i;
/** What stands before or after an amount that names what something free is worth: "Complimentary ($8 value)". */
const WORTH_BEFORE =
  /(?:\b(?:worth|valued?(?: at| of|:)?|regularly|usually|normally)|^\W*(?:free|complimentary))\s*$/i;
const WORTH_AFTER = /^[\s-]*(?:worth\b|(?:retail )?value\b(?!\s*\w))/i;

/** The numbers that may be dollars. One with a dollar sign leaves out those without, such as the year of a wine. */
const dollarsIn = (text: string) => {
  const numbers = [...text.matchAll(NUMBERS)];
  const marked = numbers.filter(({ groups }) => groups?.sign || groups?.signAfter);
  if (NO_PRICE.test(text)) {
    return marked.filter(
      ({ 0: amount, index }) =>
        !WORTH_BEFORE.test(text.slice(0, index)) && !WORTH_AFTER.test(text.slice(index + amount.length)),
    );
  }
  if (marked.length > 0) return marked;
  return OTHER_CURRENCY.test(text) ? [] : numbers;
};

const normalised = (price: unknown) =>
  String(price)
    .trim()
    .replace(/\bUSD ?\$?|\bUS ?\$/gi, '$')
    .replace(/\d[\d.,]*\s*%/g, '');

/**
 * Reads a price in dollars as people write it: 12.5, "$12.50", "1,200", "12,50" or "from $59 per guest". Anything less
 * clear, such as "2 for $15" or "59 EUR", gives undefined: a guess could charge a guest wrongly.
 */
export const priceOf = (price: unknown) => {
  if (typeof price === 'number') return Number.isFinite(price) ? price : undefined;
  const text = normalised(price);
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
  const mayCost = NO_PRICE.test(text) ? dollarsIn(text).length > 0 : /[1-9]/.test(String(price));
  return mayCost && priceOf(price) === undefined;
};
