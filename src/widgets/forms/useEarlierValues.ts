import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { getFormInitialValues } from 'redux-form';
import { isOutcomeUnknown } from '~/core/api/failures';
import type { RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { isSame } from '~/core/helpers/applyChanges';
import type { RootState } from '~/state/types/root';
import { useFormError } from './formState';

/**
 * For a form that changes a record which other devices change too. Call the returned function with what the guest
 * submits: it returns the values that the form began with, and those submitted before whose outcome is unknown.
 * `applyChanges` tells by them what the guest has changed.
 */
export const useEarlierValues = <Values extends object>(form: FormName) => {
  const store = useStore<RootState>();
  const submitted = useRef<readonly Values[]>([]);
  const failure = useFormError(form) as RequestFailure | undefined;
  useEffect(() => {
    if (failure && !isOutcomeUnknown(failure)) submitted.current = submitted.current.slice(0, -1);
  }, [failure]);
  return (values: Values): readonly Values[] => {
    const initial = getFormInitialValues(form)(store.getState()) as Values;
    // A form that has been filled again shows what has reached the server.
    const unconfirmed = submitted.current.filter(sent => !isSame(sent, initial));
    submitted.current = [...unconfirmed, values];
    return [initial, ...unconfirmed];
  };
};
