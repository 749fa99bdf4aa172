import { birthYearOptions, dayOptions, monthOptions } from '~/core/helpers/dateOptions';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Text } from '../Text';
import { CTA } from '../typography/Typography';
import { Fieldset } from './Fieldset';
import { SelectField } from './SelectField';

const Selects = styled('div')({
  [`@media ${theme.devices.tablet}`]: { display: 'flex', gap: theme.grid.gap },
});

/** The form keeps the date in three fields: `month` and `day` with two digits, and `year`. */
export const BirthDateFields = () => (
  <Fieldset>
    <CTA component="legend">
      <Text message={messages.dob} />
    </CTA>
    <Selects>
      <SelectField
        name="month"
        label={formatMessage(messages.month)}
        showLabel={false}
        autoComplete="bday-month"
        options={monthOptions()}
      />
      <SelectField
        name="day"
        label={formatMessage(messages.day)}
        showLabel={false}
        autoComplete="bday-day"
        options={dayOptions()}
      />
      <SelectField
        name="year"
        label={formatMessage(messages.year)}
        showLabel={false}
        autoComplete="bday-year"
        options={birthYearOptions()}
      />
    </Selects>
  </Fieldset>
);
