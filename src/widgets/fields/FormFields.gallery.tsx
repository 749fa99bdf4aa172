/*
 * Shows the fields that are bound to a form, with the form state prepared in advance. Each
 * specimen passes through `Specimen`, which fills a store with values and touched flags and lets
 * validation return fixed errors, so messages appear without any typing. Only the field name ties
 * a field to its value and error, so it must match the keys given there.
 */
import { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { dayOptions, monthOptions } from '~/core/helpers/dateOptions';
import { titleOptions } from '~/core/helpers/options';
import { getPasswordErrors } from '~/core/helpers/password';
import { messages } from '~/messages/messages';
import { Form } from '../forms/Form';
import type { FormErrors } from '../forms/fieldErrors';
import { FormStore } from '../forms/testing/FormStore';
import { FormGrid } from '../layout/FormGrid';
import { CheckboxField } from './CheckboxField';
import { DateField } from './DateField';
import { ItineraryDayField } from './ItineraryDayField';
import { PartyWeightsField } from './PartyWeightsField';
import { PasswordField } from './PasswordField';
import { SelectField } from './SelectField';
import { TextField } from './TextField';
import { TimeDropdown } from './TimeDropdown';
import { TimeField } from './TimeField';

interface SpecimenProps {
  /**
   * Initial form values, keyed by field name.
   */
  values?: object;
  /** Errors by field. These fields count as touched. */
  errors?: FormErrors<Record<string, unknown>>;
  children: ReactNode;
}

/**
 * Validation ignores what is typed and returns the same errors each time, so a message stays even
 * after the field is corrected.
 */
const Specimen = ({ values, errors = {}, children }: SpecimenProps) => {
  // Messages show only on touched fields. Errors for `last` and `day` give `{ last: { touched:
  // true }, day: { touched: true } }`.
  const fields = Object.fromEntries(Object.keys(errors).map(name => [name, { touched: true }]));
  // `submitFailed` is for errors of a whole field array, which show once the form is dirty or a
  // submit has failed.
  return (
    <FormStore forms={{ ORDERING: { values, fields, submitFailed: true } }}>
      <Form form="ORDERING" validate={() => errors} onSubmit={() => undefined}>
        {children}
      </Form>
    </FormStore>
  );
};

export const Texts = () => (
  <Specimen
    errors={{
      last: messages.lastNameValidation,
      within: messages.lastNameValidation,
      day: messages.birthDateValidation,
    }}
  >
    <FormGrid>
      <TextField name="first" label="Legal first name" />
      <TextField name="last" label="Legal last name" required />
      <TextField name="inside" label="Stateroom" look="filled" />
      <TextField name="within" label="Stateroom" look="filled" />
      <DateField name="birth" label="Date of birth" />
      <DateField name="day" label="Date of birth" required />
      <TimeField name="time" label="Arrival" />
      <TextField name="flight" label="Flight" look="outlined" disabled />
    </FormGrid>
  </Specimen>
);

/**
 * The first six selects form pairs, one pair for each look: the first without an error, the second
 * with one. Here `inside` has the error and `within` has none, the reverse of `Texts`.
 */
export const Selects = () => (
  <Specimen
    values={{ title: 'Rev.' }}
    errors={{
      day: messages.birthDateValidation,
      inside: messages.birthDateValidation,
      white: messages.birthDateValidation,
    }}
  >
    <FormGrid>
      <SelectField name="month" label="Month" options={monthOptions()} />
      <SelectField name="day" label="Day" options={dayOptions()} />
      <SelectField name="within" label="Month" look="filled" options={monthOptions()} />
      <SelectField name="inside" label="Day" look="filled" options={dayOptions()} />
      <SelectField name="framed" label="Month" look="outlined" options={monthOptions()} />
      <SelectField name="white" label="Day" look="outlined" required options={dayOptions()} />
      <SelectField name="title" label="A title that is not offered" options={titleOptions()} />
    </FormGrid>
  </Specimen>
);

/**
 * The errors are computed from the same text that the form holds, so keep the two strings equal.
 */
export const NewPassword = () => (
  <Specimen values={{ password: 'abc' }} errors={{ password: getPasswordErrors('abc') }}>
    <PasswordField showHidePassword showRequirements autoComplete="new-password" />
  </Specimen>
);

export const Ticks = () => (
  <Specimen values={{ news: true }} errors={{ terms: messages.termsOfUseValidation }}>
    <CheckboxField name="news" label="Send me news" />
    <CheckboxField name="terms" label="I agree to the terms of use" required />
    <CheckboxField name="push" label="Reminders" isSwitch />
    <CheckboxField name="off" label="Anna Lindqvist" disabled isSpecial />
  </Specimen>
);

/**
 * Guests and `partyCheckboxValues` are matched by index, so both lists need the same order. Only
 * the first guest is checked, and as a weight limit is set, only that row shows a weight field.
 * `_error` is the redux-form key for an error of the array as a whole.
 */
export const Party = () => (
  <Specimen
    values={{ guests: [{ checked: true, weight: '150' }, {}, {}] }}
    errors={{ guests: { _error: messages.selectAtLeastOneGuest } }}
  >
    <PartyWeightsField
      name="guests"
      maxWeightAllowed={250}
      partyCheckboxValues={[
        { label: 'Rosa Lindqvist' },
        { label: 'Anna Lindqvist', isSpecial: true },
        { label: 'Nils Lindqvist (already booked)', disabled: true },
      ]}
    />
  </Specimen>
);

/**
 * The fixed zone keeps dates and times the same on every machine.
 */
const at = (text: string) => DateTime.fromISO(text, { zone: 'utc' });
/**
 * The days differ in the times they have: a departure only, none at sea, then an arrival with an
 * all-aboard time.
 */
const itinerary = [
  { date: at('2026-08-30'), dayDescription: 'Amsterdam, Netherlands', departureTime: at('2026-08-30T17:00') },
  { date: at('2026-08-31'), dayDescription: 'At sea', atSea: true },
  {
    date: at('2026-09-01'),
    dayDescription: 'Bergen, Norway',
    arrivalTime: at('2026-09-01T08:00'),
    allAboardTime: at('2026-09-01T16:30'),
  },
];

/**
 * The value of `day` is an index from zero, so 2 selects Bergen on 1 September.
 */
export const DaysAndTimes = () => (
  <Specimen values={{ day: 2 }}>
    <ItineraryDayField name="day" label="Date" options={itinerary} />
    <TimeDropdown
      label="Departure times"
      times={['9:00 AM', '1:30 PM']}
      selectedIndex={1}
      onChange={() => undefined}
    />
  </Specimen>
);
