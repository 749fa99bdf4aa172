export const clamp = (min: number, value: number, max: number) => Math.max(min, Math.min(max, value));

export const toNumberOrZero = (value: unknown) => (Number.isFinite(Number(value)) ? Number(value) : 0);

/** Rounds an amount in dollars to whole cents. */
export const roundToCents = (dollars: number) => Math.round(dollars * 100) / 100;

export const sumOf = <Item>(items: readonly Item[] = [], amountOf: (item: Item) => number | undefined) =>
  items.reduce((sum, item) => sum + (amountOf(item) ?? 0), 0);

/** Formats an amount with two decimals after the prefix. A negative amount is put in brackets: "($12.50)". */
export const formatMoney = (amount: unknown, prefix = '') => {
  const value = toNumberOrZero(amount);
  const text = prefix + Math.abs(value).toFixed(2);
  return value < 0 ? `(${text})` : text;
};

const priceFormats = new Map<string, Intl.NumberFormat>();

/** An amount with its currency sign: "$1,250.00". A missing or malformed currency code counts as US dollars. */
export const formatPrice = (price: number, currency?: string) => {
  const code = currency && /^[a-z]{3}$/i.test(currency) ? currency : 'USD';
  const format =
    priceFormats.get(code) ?? new Intl.NumberFormat('en-US', { style: 'currency', currency: code });
  priceFormats.set(code, format);
  return format.format(price);
};
