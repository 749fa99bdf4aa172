import { placeholder } from '~/core/helpers/options';
import { provinceOptions } from '~/core/helpers/provinces';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';

/** The states and territories that a billing address in the United States chooses from. */
export const US_STATE_OPTIONS = [
  placeholder(formatMessage(messages.selectState)),
  ...provinceOptions('us').slice(1),
];
