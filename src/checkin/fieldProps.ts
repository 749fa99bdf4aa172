import { countryOptions } from '~/core/helpers/countries';
import { formatMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import type { FieldName } from '~/widgets/fields/formField';

export const COUNTRY_OPTIONS = countryOptions();

/**
 * The properties that check-in's fields share. The compiler checks each field's name against `Values`, the type of the
 * form's values. A label that is a string lets an unchanged field skip a render.
 */
export const fieldPropsFor = <Values extends object>() => {
  const fieldProps = (required: boolean) => (name: FieldName<Values>, label: Message) =>
    ({ name, label: formatMessage(label), look: 'outlined', required }) as const;
  return { requiredField: fieldProps(true), optionalField: fieldProps(false) };
};
