/*
 * Runs the action creators for forms, toasts and the drawer against a real store, then checks the
 * form state they leave or the order of the actions they dispatch. Each of those tests builds its
 * own store through `createStore`, so no state passes between them. The navigation test needs no
 * store, because it only reads the payload of the created action.
 */
import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { getFormValues } from 'redux-form';
import { expect, test } from 'vitest';
import { form } from '~/app/reducers/form';
import { messages } from '~/messages/messages';
import { changeFormFields, clearFormField, initializeForm, touchFormFields } from './forms';
import { drawerModalActions } from './modals';
import { navigatePush } from './navigation';
import { openWarnToast, showWarnToast } from './toasts';

const createStore = () => {
  const dispatched: UnknownAction[] = [];
  const recorder: Middleware = () => next => action => {
    dispatched.push(action as UnknownAction);
    return next(action);
  };
  const store = configureStore({
    reducer: { form },
    // The recorder comes after the default middleware, so thunks are run before they reach it and
    // only plain actions are recorded. The serializable check is off because a toast carries a
    // function in `args.onUndo`.
    middleware: defaults => defaults({ serializableCheck: false }).concat(recorder),
  });
  return { store, dispatched };
};

test('changes several fields of a form, also inside its sections', async () => {
  const { store } = createStore();
  await store.dispatch(
    changeFormFields({ form: 'FIND_FLIGHT', fields: { 'before.flightNumber': '12', note: 'late' } }),
  );
  // Without `fields` the thunk loops over an empty object, so the values set above must survive.
  await store.dispatch(changeFormFields({ form: 'FIND_FLIGHT' }));
  expect(getFormValues('FIND_FLIGHT')(store.getState())).toEqual({
    before: { flightNumber: '12' },
    note: 'late',
  });
});

test('a cleared field is empty and untouched, also in a form that began with a value for it', () => {
  const { store } = createStore();
  store.dispatch(initializeForm('VERIFY_LICENSE', { docStateCode: 'WA' }));
  store.dispatch(touchFormFields('VERIFY_LICENSE', 'docStateCode'));
  // One field began with a value and must end as an empty string; `other` never had one and must
  // not gain one.
  for (const field of ['docStateCode', 'other']) store.dispatch(clearFormField('VERIFY_LICENSE', field));
  expect(getFormValues('VERIFY_LICENSE')(store.getState())).toEqual({ docStateCode: '' });
  expect(store.getState().form.VERIFY_LICENSE?.anyTouched).toBeFalsy();
});

test('a warning toast undoes with the given actions, in their order', async () => {
  const { store, dispatched } = createStore();
  const undoActions = [{ type: 'first' }, { type: 'second' }];
  await store.dispatch(showWarnToast({ message: messages.cancel, undoData: 7, undoActions }));
  const toast = dispatched.find(openWarnToast.match);
  expect(toast).toMatchObject({ message: messages.cancel, args: { showUndo: true, undoData: 7 } });
  // Empties the array in place, because the recorder keeps pushing to this same array. Only the
  // undo actions remain to compare.
  dispatched.length = 0;
  toast?.args.onUndo?.(7);
  expect(dispatched).toEqual(undoActions);
});

test('the drawer dispatches its actions one after another and stops at one that fails', async () => {
  const { store, dispatched } = createStore();
  // Dispatches after a timer, so `after` would be recorded before `slow` if the drawer didn't wait
  // for each action.
  const slow = async () => {
    await new Promise(resolve => setTimeout(resolve, 1));
    store.dispatch({ type: 'slow' });
  };
  const failing = () => Promise.reject(new Error('No'));
  // The awaited dispatch doesn't throw when an action fails: an async thunk resolves to its
  // rejected action.
  const result = await store.dispatch(
    drawerModalActions.resolveDrawerModal({ actions: [slow, { type: 'after' }, failing, { type: 'never' }] }),
  );
  expect(dispatched.map(({ type }) => type)).toEqual([
    'drawerModal/resolve/pending',
    'slow',
    'after',
    'drawerModal/resolve/rejected',
  ]);
  expect(result.type).toBe('drawerModal/resolve/rejected');
});

test('a navigation carries its route state', () => {
  expect(navigatePush('/events').payload.args).toEqual(['/events']);
  // The state travels as a second argument because the path string can't hold it.
  expect(
    navigatePush({ pathname: '/events?day=1', state: { ignoreScrollToTop: true } }).payload.args,
  ).toEqual(['/events?day=1', { ignoreScrollToTop: true }]);
});
