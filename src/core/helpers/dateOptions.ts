import { DateTime, Info } from 'luxon';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { SelectOption } from './options';

const withPlaceholder = (name: Message, options: SelectOption[]): SelectOption[] => [
  { label: formatMessage(name), value: '', selected: true, disabled: true, hidden: true },
  ...options,
];

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Months by their names, with the values "01" to "12". */
export const monthOptions = () =>
  withPlaceholder(
    messages.month,
    Info.months('long', { locale: 'en-US' }).map((label, index) => ({
      label,
      value: twoDigits(index + 1),
    })),
  );

/** Always 31 days: whether the month has that day is for the form to check. */
export const dayOptions = () =>
  withPlaceholder(
    messages.day,
    Array.from({ length: 31 }, (_, index) => ({ label: String(index + 1), value: twoDigits(index + 1) })),
  );

const yearOptions = (firstYear: number, lastYear: number) =>
  withPlaceholder(
    messages.year,
    Array.from({ length: lastYear - firstYear + 1 }, (_, index) => ({
      label: String(firstYear + index),
      value: firstYear + index,
    })),
  );

export const birthYearOptions = () => {
  const { year } = DateTime.local();
  return yearOptions(year - 110, year);
};

/** The years in which a credit card may expire. */
export const cardYearOptions = () => {
  const { year } = DateTime.local();
  return yearOptions(year, year + 10);
};
