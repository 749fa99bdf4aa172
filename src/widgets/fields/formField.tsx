import type { ChangeEvent, ComponentType, FocusEvent } from 'react';
import { Field, type WrappedFieldProps } from 'redux-form';

type Name<Values> = Extract<keyof Values, string>;

/** A dot or an index leads into a section or a list of the form: `guests[0].weight`. */
export type FieldName<Values> = Name<Values> | `${Name<Values>}${'.' | '['}${string}`;

interface FormFieldProps<Values, Value> {
  name: FieldName<Values>;
  /** Runs before the form stores the new value. `preventDefault` keeps the old one, except in a text field. */
  onChange?(event: ChangeEvent<HTMLInputElement & HTMLSelectElement>, value: Value): void;
  onBlur?(event: FocusEvent<HTMLInputElement & HTMLSelectElement>, value: Value): void;
  onFocus?(event: FocusEvent<HTMLInputElement & HTMLSelectElement>): void;
  /** Converts the stored value to the one that the control shows. */
  format?(value: Value | undefined): Value;
  /** Converts the entered value to the one that the form stores. A text field takes `clean`, which spares the caret. */
  normalize?(value: Value, previousValue: Value | undefined): unknown;
}

/**
 * Wraps a control as a redux-form field, for use inside a `Form`. Pass the form's values type to have the field's
 * name checked: `<TextField<LoginValues> name="email" />`.
 */
export const formField = <ControlProps extends object, Value = string>(
  Control: ComponentType<ControlProps & WrappedFieldProps>,
) =>
  function FormField<Values extends object = Record<string, unknown>>(
    props: FormFieldProps<Values, Value> &
      Omit<ControlProps, keyof FormFieldProps<Values, Value> | 'value' | 'defaultValue'>,
  ) {
    return <Field {...(props as object as { name: string })} component={Control} />;
  };
