import type { WrappedFieldProps } from 'redux-form';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import { formField } from './formField';
import { HelperText } from './HelperText';
import { ItineraryDropdown } from './ItineraryDropdown';

interface ItineraryDayControlProps {
  options: readonly DatedItineraryDay[];
  id?: string;
  label?: string;
  showLabel?: boolean;
}

const ItineraryDayControl = ({
  input: { value, ...input },
  meta: { error, touched },
  options,
  ...selectProps
}: ItineraryDayControlProps & WrappedFieldProps) => (
  <ItineraryDropdown
    {...input}
    // Given the event, redux-form would store the select's value, which is a string.
    onBlur={() => input.onBlur(value)}
    {...selectProps}
    itinerary={options}
    selectedIndex={Number(value)}
    noMargin
    arrivalLabel={formatMessage(messages.arrive)}
    allAboardLabel={formatMessage(messages.allAboard)}
    departureLabel={formatMessage(messages.departure)}
    error={Boolean(touched && error)}
    helperText={<HelperText error={error} touched={touched} />}
  />
);

/** A select for a day of the voyage. Its value is the day's index in the itinerary. */
export const ItineraryDayField = formField<ItineraryDayControlProps, number>(ItineraryDayControl);
