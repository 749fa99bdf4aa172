import { configureStore } from '@reduxjs/toolkit';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import type { FormStateMap } from 'redux-form';
import { form } from '~/app/reducers/form';

interface FormStoreProps {
  /** The initial state of the forms. */
  forms?: Record<string, object>;
  children: ReactNode;
}

/** Gives gallery examples a store for their forms. */
export function FormStore({ forms = {}, children }: FormStoreProps) {
  const [store] = useState(() =>
    configureStore({ reducer: { form }, preloadedState: { form: forms as FormStateMap } }),
  );
  return <Provider store={store}>{children}</Provider>;
}
