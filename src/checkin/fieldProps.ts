import { countryOptions } from '~/core/helpers/countries';
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';

export const COUNTRY_OPTIONS = countryOptions();

/** The properties that check-in's fields share. A label that is a string lets an unchanged field skip a render. */
export const requiredField = <Name extends string>(name: Name, label: Message) =>
  ({ name, label: formatMessage(label), look: 'outlined', required: true }) as const;

export const optionalField = <Name extends string>(name: Name, label: Message) =>
  ({ ...requiredField(name, label), required: false }) as const;
