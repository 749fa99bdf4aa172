/*
 * Gives the guest's cruise credits and deposits with their date texts parsed into Luxon dates, one
 * memoized selector for each kind.
 */
import type { DateTime } from 'luxon';
import { parseIsoUtc } from '~/core/helpers/dates';
import { account } from './account';
import { createSelector } from './createSelector';
import { NO_ITEMS } from './empty';
import type { CruiseCredit, CruiseCredits } from './types/account';
import type { RootState } from './types/root';

const DATES = ['dateCreated', 'dateBookByExpiration', 'dateSailByExpiration'] as const;

const withDates = (credit: CruiseCredit) => {
  // A missing date is left out here, so it stays missing instead of turning into an invalid date.
  const dates = DATES.flatMap(field => (credit[field] ? [[field, parseIsoUtc(credit[field])]] : []));
  // The parsed dates come last in the spread and so replace the texts of the same name.
  return { ...credit, ...Object.fromEntries(dates) } as CruiseCredit<DateTime>;
};

const creditsOf = (kind: keyof CruiseCredits) =>
  createSelector(
    [(state: RootState) => account(state)?.futureCruiseCreditDeposit?.[kind]],
    (credits): readonly CruiseCredit<DateTime>[] => credits?.map(withDates) ?? NO_ITEMS,
  );

export const futureCruiseCredits = creditsOf('futureCruiseCredits');
export const futureCruiseDeposits = creditsOf('futureCruiseDeposits');
export const onboardCredits = creditsOf('onboardCredits');
