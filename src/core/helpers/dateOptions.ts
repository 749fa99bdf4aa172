import { DateTime, Info } from 'luxon';
import type { Intl as Formatter } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { SelectOption } from './options';

const withPlaceholder = (intl: Formatter, name: Message, options: SelectOption[]): SelectOption[] => [
  { label: intl.formatMessage(name), value: '', selected: true, disabled: true, hidden: true },
  ...options,
];

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Months by their names, with the values "01" to "12". */
export const monthOptions = (intl: Formatter) =>
  withPlaceholder(
    intl,
    messages.month,
    Info.months('long', { locale: intl.locale }).map((label, index) => ({
      label,
      value: twoDigits(index + 1),
    })),
  );

/** Always 31 days: whether the month has that day is for the form to check. */
export const dayOptions = (intl: Formatter) =>
  withPlaceholder(
    intl,
    messages.day,
    Array.from({ length: 31 }, (_, index) => ({ label: String(index + 1), value: twoDigits(index + 1) })),
  );

const yearOptions = (intl: Formatter, firstYear: number, lastYear: number) =>
  withPlaceholder(
    intl,
    messages.year,
    Array.from({ length: lastYear - firstYear + 1 }, (_, index) => ({
      label: String(firstYear + index),
      value: firstYear + index,
    })),
  );

export const birthYearOptions = (intl: Formatter) => {
  const { year } = DateTime.local();
  return yearOptions(intl, year - 110, year);
};

/** The years in which a credit card may expire. */
export const cardYearOptions = (intl: Formatter) => {
  const { year } = DateTime.local();
  return yearOptions(intl, year, year + 10);
};
