import type { ChangeEvent, ComponentType, FocusEvent } from 'react';
import { Field, type WrappedFieldProps } from 'redux-form';

type Name<Values> = Extract<keyof Values, string>;

interface FormFieldProps<Values, Value> {
  /** A dot or an index leads into a section or a list of the form: `guests[0].weight`. */
  name: Name<Values> | `${Name<Values>}${'.' | '['}${string}`;
  /** Runs before the form takes the new value over; `preventDefault` keeps the old one. */
  onChange?(event: ChangeEvent<HTMLInputElement & HTMLSelectElement>, value: Value): void;
  onBlur?(event: FocusEvent<HTMLInputElement & HTMLSelectElement>, value: Value): void;
  onFocus?(event: FocusEvent<HTMLInputElement & HTMLSelectElement>): void;
  /** Brings what the form keeps into the shape that the control shows. */
  format?(value: Value | undefined): Value;
  /** Brings what was entered into the shape that the form keeps. */
  normalize?(value: Value, previousValue: Value | undefined): unknown;
}

/**
 * Makes a field of a control, for use inside a `Form`, which keeps its value. Name the form's values to have the
 * field's name checked: `<TextField<LoginValues> name="email" />`.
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
