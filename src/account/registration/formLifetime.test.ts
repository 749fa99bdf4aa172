/*
 * Moves a store through route changes to check when the registration form and the scanned guest id
 * are kept and when they are dropped. Each test starts at a registration step with a name and an
 * id already stored, then visits further places and reads the state.
 */
import { expect, test } from 'vitest';
import { startStore } from '~/app/testing/startStore';
import { locationChanged } from '~/core/actions/app';
import { changeFormField, formFailed } from '~/core/actions/forms';
import { navigatePush } from '~/core/actions/navigation';
import { saveFidelioId } from '~/core/actions/registration';
import type { Destination } from '~/core/routeStates';
import { messages } from '~/messages/messages';
import { registrationFidelioId } from '~/state/account/accountForms';

const registerAt = (path: string) => {
  const { dispatch, history, read } = startStore();
  const visit = (place: Destination) => {
    // The first action changes the history, and the second reports the new location, to which
    // registrationFormEpic reacts. The order matters, because the location is read from the
    // history.
    dispatch(navigatePush(place));
    dispatch(locationChanged(history.location));
  };
  visit(path);
  dispatch(changeFormField('REGISTRATION', 'firstName', 'Rosa'));
  dispatch(saveFidelioId('1001'));
  return { visit, dispatch, read, values: () => read(state => state.form.REGISTRATION?.values) };
};

test.each(['/registration/onboard/step/1', '/termsOfUse', '/content/jex/pages/privacyPolicy'])(
  'what was entered outlives a visit to %s',
  path => {
    const { visit, read, values } = registerAt('/registration/step/0');
    visit(path);
    visit('/registration/step/1');
    expect(values()).toMatchObject({ firstName: 'Rosa', countryCode: 'us' });
    expect(read(registrationFidelioId)).toBe('1001');
  },
);

test('the form is empty for the next guest who registers', () => {
  const { visit, read, values } = registerAt('/registration/step/0');
  visit('/termsOfUse');
  // The terms of use count as part of registration, so it is this visit that destroys the form
  // and, through the reducer, the guest id.
  visit('/login');
  expect(values()).toBeUndefined();
  expect(read(registrationFidelioId)).toBeNull();
});

test('a guest on board can start over', () => {
  const { visit, dispatch, read, values } = registerAt('/registration/step/0');
  dispatch(formFailed('REGISTRATION', messages.keycardScanError));
  // Both places belong to registration, so without forceInitialize the name Rosa would be kept.
  visit({ pathname: '/registration/onboard/step/0', state: { forceInitialize: true } });
  expect(read(state => state.form.REGISTRATION?.error)).toBeUndefined();
  expect(values()).toEqual({ countryCode: 'us', marketingOptIn: false, termsOfUse: false });
});
