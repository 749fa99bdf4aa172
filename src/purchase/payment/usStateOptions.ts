import { placeholder } from '~/core/helpers/options';
import { provinceOptions } from '~/core/helpers/provinces';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';

/** The states and territories that a billing address in the United States chooses from. */
export const US_STATE_OPTIONS = [
  placeholder(formatMessage(messages.selectState)),
  ...provinceOptions('us').slice(1),
];

/**
 * The state of a home address, for the billing address. A profile may hold "Washington" where the list has "WA": such
 * a state is left out, so that the guest chooses one. Other countries have no list.
 */
export const billingStateOf = (state = '', countryCode?: string) =>
  countryCode?.toLowerCase() !== 'us' || US_STATE_OPTIONS.some(({ value }) => value === state) ? state : '';
