/*
 * Turns the form's values into the contribution that is shown and sent, using a rate and a number
 * of days from the store. Missing or unreadable figures count as 0, so a total of 0 can mean
 * missing data as well as a deliberate "none".
 */
import type { Contribution, ContributionOption } from '~/core/actions/crewAppreciation';
import { roundToCents, toNumberOrZero } from '~/core/helpers/numbers';
import { priceOf } from '~/core/helpers/priceTexts';
import { messages } from '~/messages/messages';
import { userInfoParty } from '~/state/account/account';
import { crewAppreciationSelection } from '~/state/modals';
import type { RootState } from '~/state/types/root';
import { crewAppreciationContribution } from '~/state/voyage/home';

export interface ContributionValues {
  crewAppreciation?: ContributionOption;
  customAmount?: string;
}

/** The standard contribution for one day, in dollars. Suites have a rate of their own. */
export const dailyRate = (state: RootState) => {
  const rates = crewAppreciationContribution(state);
  // The first member of the party decides for the suite rate; without a party the standard rate
  // applies.
  const rate = userInfoParty(state)[0]?.cabinIsSuite ? rates?.suiteContribution : rates?.standardContribution;
  return priceOf(rate) ?? 0;
};

export const daysOnShip = (state: RootState) =>
  toNumberOrZero(crewAppreciationSelection(state)?.numberDaysOnShip);

/** What the amount's field keeps of the typed text. Most EU residents type a decimal comma. */
export const toAmountText = (typed: string) => typed.replaceAll(',', '.').replace(/[^\d.]/g, '');

/**
 * A custom "10.1" for 7 days gives 70.7, and a standard rate of 17 gives 119. With "none" the
 * total is 0, but `perPersonAmount` still carries any custom text typed before.
 */
export const toContribution = (values: ContributionValues, rate: number, days: number): Contribution => {
  const { crewAppreciation: selectedOption = 'standard', customAmount } = values;
  const perPersonAmount = selectedOption === 'standard' ? rate : customAmount;
  const finalAmount = selectedOption === 'none' ? 0 : roundToCents(toNumberOrZero(perPersonAmount) * days);
  return {
    finalAmount,
    perPersonAmount,
    selectedOption,
    optingIn: finalAmount > 0,
    usingCustomAmount: selectedOption === 'custom',
  };
};

/**
 * Text that is no number, such as "1.2.3", counts as 0 and is refused.
 */
export const validateContribution = ({ crewAppreciation, customAmount }: ContributionValues) =>
  crewAppreciation === 'custom' && toNumberOrZero(customAmount) <= 0
    ? { customAmount: messages.crewAppreciationCustomAmountError }
    : {};
