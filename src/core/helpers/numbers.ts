export const clamp = (min: number, value: number, max: number) => Math.max(min, Math.min(max, value));

export const toNumberOrZero = (value: unknown) => (Number.isFinite(Number(value)) ? Number(value) : 0);

/** Two decimals after the prefix; what is owed stands in brackets: "($12.50)". */
export const formatMoney = (amount: unknown, prefix = '') => {
  const value = toNumberOrZero(amount);
  const text = prefix + Math.abs(value).toFixed(2);
  return value < 0 ? `(${text})` : text;
};
