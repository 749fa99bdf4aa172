import { useRef } from 'react';
import { useStore } from 'react-redux';
import { getFormInitialValues } from 'redux-form';
import type { FormName } from '~/core/constants/forms';
import type { RootState } from '~/state/types/root';

/**
 * For a form that changes a record which other devices change too. Call the returned function with what the guest
 * submits: it returns the values that the form began with, and those that were submitted before. `applyChanges` tells by
 * them what the guest has changed.
 */
export const useEarlierValues = <Values extends object>(form: FormName) => {
  const store = useStore<RootState>();
  const submitted = useRef<readonly Values[]>([]);
  return (values: Values): readonly Values[] => {
    const initial = getFormInitialValues(form)(store.getState()) as Values;
    const earlier = [initial, ...submitted.current];
    submitted.current = [...submitted.current, values];
    return earlier;
  };
};
