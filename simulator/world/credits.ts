/*
 * Provides sample credits whose expiry dates are counted from `now`, so the active ones still lie
 * ahead whenever the simulator starts.
 */
import type { DateTime } from 'luxon';
import { isoDate } from './clock';

const ACTIVE = { status: 'O', statusDescription: 'Active' };

/** Credits of all three kinds in two currencies, and one that is used up. */
export const demoCredits = (now: DateTime) => {
  const inMonths = (months: number) => isoDate(now.plus({ months }));
  // The date to sail by is 12 months after the date to book by: 9 gives dates in 9 and 21 months.
  const validFor = (months: number) => ({
    ...ACTIVE,
    dateBookByExpiration: inMonths(months),
    dateSailByExpiration: inMonths(months + 12),
  });
  // Credit 20988 takes ACTIVE directly, without `validFor`, because it has only a date to sail by.
  // The used one has no dates.
  return {
    futureCruiseCredits: [
      { number: '20417', currency: 'USD', unusedAmount: 250, ...validFor(9) },
      {
        number: '20988',
        currency: 'CAD',
        unusedAmount: 180.5,
        ...ACTIVE,
        dateSailByExpiration: inMonths(14),
      },
      { number: '11052', currency: 'USD', flatRate: 400, status: 'U', statusDescription: 'Used' },
    ],
    futureCruiseDeposits: [
      {
        number: '73310',
        currency: 'USD',
        flatRate: 100,
        percent: 10,
        onboardCreditMax: 200,
        ...validFor(24),
      },
    ],
    onboardCredits: [
      { number: '58126', currency: 'USD', flatRate: 75, ...validFor(6) },
      { number: '58740', currency: 'CAD', flatRate: 40, ...validFor(11) },
    ],
  };
};
