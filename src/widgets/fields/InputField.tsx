/*
 * Draws an input in the chosen look inside the shared field wrapper. The props are split between
 * Field and the input. Field's id, required flag and ARIA attributes are spread last and win,
 * while callers can override the correction and spelling defaults.
 */
import type { ComponentProps, Ref } from 'react';
import { styled } from '~/theme/styled';
import { Field, type FieldProps, splitFieldProps } from './Field';
import { controlBase, type FieldLook, fieldLooks, withoutLabel } from './fieldLooks';

/**
 * Order matters: at equal specificity the look overrides the base, and `withoutLabel` overrides
 * the look.
 */
const Input = styled('input')<{ $look: FieldLook; $bare: boolean }>(
  controlBase,
  {
    '&[type=date]': { textTransform: 'uppercase' },
    '&::-webkit-date-and-time-value': { textAlign: 'left' },
  },
  ({ $look, $bare }) => [fieldLooks[$look], $bare && withoutLabel],
);

export interface TextInputProps extends FieldProps, Omit<ComponentProps<'input'>, keyof FieldProps | 'ref'> {
  inputRef?: Ref<HTMLInputElement>;
}

/** The shared implementation of TextInput and TextField. */
export function InputField({ look, inputRef, ...props }: TextInputProps & { look: FieldLook }) {
  const { fieldProps, controlProps } = splitFieldProps(props);
  return (
    <Field look={look} {...fieldProps}>
      {control => (
        <Input
          $look={look}
          ref={inputRef}
          // Prose has a text area. Here iPhones must neither correct words nor type curly apostrophes.
          autoCorrect="off"
          spellCheck={false}
          {...controlProps}
          {...control}
        />
      )}
    </Field>
  );
}
