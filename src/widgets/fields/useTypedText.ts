import { type ChangeEvent, type FocusEvent, useLayoutEffect, useRef } from 'react';
import type { WrappedFieldProps } from 'redux-form';

/**
 * Connects an input to its form field. The form gets each text cleaned, so that this is what it validates and sends. The
 * input goes on showing what was typed until the guest leaves it. Otherwise the caret would jump to the end with every
 * correction, and nobody could type a blank between two words.
 */
export function useTypedText(
  { input: { value, onChange, onBlur, ...input }, meta: { initial } }: WrappedFieldProps,
  clean: (typed: string) => string,
) {
  const inputRef = useRef<HTMLInputElement>(null);

  /** A value that differs from the stored one only by the blanks around it has not been changed. */
  const toValue = (typed: string) => {
    const text = clean(typed);
    return typeof initial === 'string' && initial.trim() === text ? initial : text;
  };

  // The form may also change the value itself, for example when it empties the field. In Safari, setting an equal value
  // would move the caret too.
  useLayoutEffect(() => {
    const element = inputRef.current;
    if (element && ![element.value, toValue(element.value)].includes(String(value))) element.value = value;
  });

  return {
    ...input,
    inputRef,
    defaultValue: value,
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => onChange(toValue(target.value)),
    onBlur: ({ target }: FocusEvent<HTMLInputElement>) => {
      // A stored value stays as it is when the guest only passes the field.
      const left = target.value === String(value) ? value : toValue(target.value);
      // While the phone shows another app, the guest has not left the field yet.
      if (target.value !== left && target !== document.activeElement) target.value = left;
      onBlur(left);
    },
  };
}
