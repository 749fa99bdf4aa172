import { createAction } from '@reduxjs/toolkit';
import { FORM_NAMES } from '../constants/forms';

export type ContributionOption = 'standard' | 'custom' | 'none';

/** What the guest has chosen to give to the crew, in dollars. */
export interface Contribution {
  finalAmount: number;
  /** The daily rate, or the guest's own amount as it was typed. */
  perPersonAmount?: number | string;
  selectedOption: ContributionOption;
  optingIn: boolean;
  usingCustomAmount: boolean;
}

export const crewAppreciationSubmitActions = {
  /** The guest has chosen. `submitContribution` follows, unless the server says that a choice was made already. */
  finalizeContribution: createAction<Contribution>('crewAppreciation/finalizeContribution'),
  submitContribution: createAction('crewAppreciation/submitContribution', (payload: Contribution) => ({
    payload,
    meta: { form: FORM_NAMES.CREW_APPRECIATION },
  })),
  /** False clears the error. */
  submitContributionFailure: createAction<boolean>('crewAppreciation/submitContributionFailure'),
};
