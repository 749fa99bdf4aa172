/*
 * Turns the stored credit records into lists with parsed dates and sums them by currency. One
 * factory builds a memoised selector for each kind of record, which filters first and parses
 * afterwards. The balances are then computed from two of those lists, so they count the same
 * records that the lists show; onboard credits stay out of the sum.
 */
import type { DateTime } from 'luxon';
import { parseIsoUtc } from '~/core/helpers/dates';
import { toNumberOrZero } from '~/core/helpers/numbers';
import { createSelector } from '../createSelector';
import { NO_ITEMS } from '../empty';
import type { CruiseCredit, CruiseCredits } from '../types/account';
import type { RootState } from '../types/root';
import { account } from './account';

const DATES = ['dateCreated', 'dateBookByExpiration', 'dateSailByExpiration'] as const;

/**
 * A date that is missing or empty is skipped instead of parsed, so the field keeps what the record
 * had and does not become an invalid DateTime. The cast is needed because Object.fromEntries loses
 * the field names.
 */
const withDates = (credit: CruiseCredit) => {
  const dates = DATES.flatMap(field => (credit[field] ? [[field, parseIsoUtc(credit[field])]] : []));
  return { ...credit, ...Object.fromEntries(dates) } as CruiseCredit<DateTime>;
};

/**
 * Either field is enough, in upper or lower case, and a record with neither counts as inactive.
 */
const isActiveCredit = ({ status, statusDescription }: CruiseCredit) =>
  statusDescription?.toLowerCase() === 'active' || status?.toLowerCase() === 'o';

const storedCredits = (state: RootState) => account(state)?.futureCruiseCreditDeposit;

/** Only active records are shown and counted. */
const creditsOf = (kind: keyof CruiseCredits) =>
  createSelector(
    [(state: RootState) => storedCredits(state)?.[kind]],
    (credits): readonly CruiseCredit<DateTime>[] =>
      credits?.filter(isActiveCredit).map(withDates) ?? NO_ITEMS,
  );

export const futureCruiseCredits = creditsOf('futureCruiseCredits');
export const futureCruiseDeposits = creditsOf('futureCruiseDeposits');
export const onboardCredits = creditsOf('onboardCredits');

/** Older versions of the app stored the credits without the `loaded` mark. */
export const areCreditsLoaded = (state: RootState) =>
  Boolean(storedCredits(state)?.loaded) ||
  [futureCruiseCredits, futureCruiseDeposits, onboardCredits].some(credits => credits(state).length > 0);

type Balance = readonly [currency: string, total: number];

/**
 * A missing currency counts as USD, and flatRate is used when unusedAmount gives zero. For
 * example, USD 100, EUR 20 and a record without a currency worth 50 give USD 150, then EUR 20.
 * Without records the result is one zero entry, so callers can rely on a first item.
 */
const sumCreditBalances = (...lists: (readonly CruiseCredit<DateTime>[])[]): readonly Balance[] => {
  const totals = new Map<string, number>();
  for (const { currency = 'USD', unusedAmount, flatRate } of lists.flat()) {
    totals.set(
      currency,
      (totals.get(currency) ?? 0) + (toNumberOrZero(unusedAmount) || toNumberOrZero(flatRate)),
    );
  }
  return totals.size > 0 ? [...totals] : [['usd', 0]];
};

/** The total of credits and deposits for each currency, in the order of first appearance. */
export const creditBalances = createSelector([futureCruiseCredits, futureCruiseDeposits], sumCreditBalances);
