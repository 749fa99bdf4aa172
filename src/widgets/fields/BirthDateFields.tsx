import { birthYearOptions, dayOptions, monthOptions } from '~/core/helpers/dateOptions';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Text } from '../Text';
import { CTA } from '../typography/Typography';
import { Fieldset } from './Fieldset';
import { SelectField } from './SelectField';

/** The legend keeps the same distances as a field's label: the space above it, and none added below. */
const Group = styled(Fieldset)({ marginTop: '10px' });

const Selects = styled('div')({
  marginTop: '-10px',
  [`@media ${theme.devices.tablet}`]: { display: 'flex', gap: theme.grid.gap },
});

/** The three form fields. Month and day have two digits. */
const PARTS = [
  { name: 'month', label: messages.month, options: monthOptions },
  { name: 'day', label: messages.day, options: dayOptions },
  { name: 'year', label: messages.year, options: birthYearOptions },
];

export const BirthDateFields = () => (
  <Group>
    <CTA component="legend">
      <Text message={messages.dob} />
    </CTA>
    <Selects>
      {PARTS.map(({ name, label, options }) => (
        <SelectField
          key={name}
          name={name}
          label={formatMessage(label)}
          showLabel={false}
          autoComplete={`bday-${name}`}
          options={options()}
        />
      ))}
    </Selects>
  </Group>
);
