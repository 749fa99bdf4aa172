/*
 * Exercises `Form` together with its fields, buttons and error line in a real browser and with the
 * app's store. The tests follow a guest's attempts: what is shown before submitting, where the
 * focus goes after a refused attempt, and what `onSubmit` receives. Several of them change the
 * store from outside through the `dispatch` that `showInApp` returns, which stands in for server
 * answers and network changes.
 */
import { useSelector } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor, updateNetworkState } from '~/core/actions/app';
import { formFailed } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { isOnShipNetwork } from '~/state/app';
import { Button } from '../button/Button';
import { DialogModal } from '../dialogs/DialogModal';
import { PartyWeightsField } from '../fields/PartyWeightsField';
import { PasswordField } from '../fields/PasswordField';
import { TextField } from '../fields/TextField';
import { Form } from './Form';

interface SignInValues {
  email: string;
  password: string;
}

/**
 * Locators search the page anew at each use, so they can be created before anything is rendered
 * and shared by the tests.
 */
const email = page.getByRole('textbox', { name: 'Email' });
/**
 * Without `exact`, a longer label that contains the word would match too.
 */
const password = page.getByLabelText('Password', { exact: true });
const logIn = page.getByRole('button', { name: 'Log in' });

test('shows the errors of an empty form, and submits a complete one', async () => {
  const onSubmit = vi.fn<(values: SignInValues) => void>();
  const { dispatch } = showInApp(
    <>
      <Form<SignInValues>
        form={FORM_NAMES.LOGIN}
        isSubmittingAction="LOGIN"
        validate={values => ({
          ...(!values.email && { email: messages.emailOrIDValidation }),
          ...(!values.password && { password: messages.passwordValidation }),
        })}
        onSubmit={values => {
          // This runs on submit, long after `showInApp` has returned, so `dispatch` is already
          // assigned.
          onSubmit(values);
          // Puts the name given as `isSubmittingAction` on the waiting list, which makes the form
          // count as submitting.
          dispatch(startWaitingFor('LOGIN'));
        }}
      >
        <TextField<SignInValues> name="email" label="Email" />
        <PasswordField showHidePassword />
      </Form>
      <Button form={FORM_NAMES.LOGIN}>Log in</Button>
    </>,
  );

  await expect.element(email).toBeValid();
  // The button is outside the form element and reaches it through the form's id. Submitting marks
  // every field as touched, so the password shows its error as well, but the focus goes to the
  // first invalid field.
  await logIn.click();
  await expect.element(email).toHaveFocus();
  await expect.element(email).toHaveAccessibleDescription('Enter a valid email address or Corvel Number');
  await expect.element(password).toHaveAccessibleDescription('Enter a password');

  await email.fill('rosa@example.com');
  await expect.element(email).toBeValid();
  await password.fill('Fjord!7');
  await page.getByRole('button', { name: 'show password' }).click();
  // The focus has to return to the input, or the Enter below would press the button that shows the
  // password.
  await expect.element(password).toHaveFocus();
  // A password input has no textbox role, so finding it by that role proves that its text is now
  // visible.
  await expect.element(page.getByRole('textbox', { name: 'Password' })).toHaveValue('Fjord!7');

  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByRole('alert')).toHaveTextContent('loading');
  // The form is still waiting for LOGIN, so this second Enter is dropped and `onSubmit` keeps its
  // single call.
  await userEvent.keyboard('{Enter}');
  expect(onSubmit.mock.calls).toEqual([[{ email: 'rosa@example.com', password: 'Fjord!7' }]]);

  // The message is empty, so the text has to be found through the status code. The key K4 ends up
  // in brackets behind it.
  dispatch(
    formFailed('LOGIN', {
      message: '',
      status: 403,
      data: { secondaryStatusCode: 'PORTA-9001', mdcKey: 'K4' },
    }),
  );
  dispatch(doneWaitingFor('LOGIN'));
  const refusal = page.getByText('Your account is locked. Please wait 5 minutes and try again. (K4)');
  await expect.element(refusal).toHaveFocus();

  // Editing a field leaves the server's refusal on screen. Only the next submit removes it,
  // through `clearSubmitErrors`.
  await password.fill('');
  await expect.element(refusal).toBeVisible();
  await password.fill('Fjord!8');
  await logIn.click();
  expect(onSubmit).toHaveBeenCalledTimes(2);
  await expect.element(refusal).not.toBeInTheDocument();
});

test('hides a form-level error until the guest submits', async () => {
  const onSubmit = vi.fn();
  const sameAnswers = page.getByText('Answers to your security questions must be different.');
  const second = page.getByRole('textbox', { name: 'Second answer' });
  showInApp(
    <Form<{ first: string; second: string }>
      form={FORM_NAMES.REGISTRATION}
      initialValues={{ first: 'Blue' }}
      validate={values => (values.first === values.second ? { _error: messages.answersCannotMatch } : {})}
      onSubmit={onSubmit}
    >
      <TextField name="first" label="First answer" />
      <TextField name="second" label="Second answer" />
      <Button>Send</Button>
    </Form>,
  );
  // Both answers are now "Blue", which breaks the rule, but no attempt has been made yet.
  await second.fill('Blue');
  await expect.element(sameAnswers).not.toBeInTheDocument();
  await userEvent.keyboard('{Enter}');
  // No field is marked as invalid here, so `focusFirstError` falls back to the error line itself.
  await expect.element(sameAnswers).toHaveFocus();
  await second.fill('Blues');
  await expect.element(sameAnswers).not.toBeInTheDocument();
  await second.fill('Blue');
  await expect.element(sameAnswers).toBeVisible();
  // After the first attempt the error comes and goes with the typing, but it must not pull the
  // guest out of the field.
  await expect.element(second).toHaveFocus();
  expect(onSubmit).not.toHaveBeenCalled();
});

/** A form that requires the stateroom on board. */
const GuestForm = ({ onSubmit }: { onSubmit(): void }) => {
  // The rule depends on the store and not only on the values, so it can change while the values
  // stay the same.
  const onboard = useSelector(isOnShipNetwork);
  return (
    <Form<{ cabinNumber: string }>
      form={FORM_NAMES.REGISTRATION}
      validate={({ cabinNumber }) =>
        onboard && !cabinNumber ? { cabinNumber: messages.stateroomValidation } : {}
      }
      onSubmit={onSubmit}
    >
      <TextField name="cabinNumber" label="Stateroom" />
      <Button>Register</Button>
    </Form>
  );
};

test('checks the fields again when the rules change', async () => {
  const onSubmit = vi.fn();
  const { dispatch } = showInApp(<GuestForm onSubmit={onSubmit} />);
  await expect.element(page.getByLabelText('Stateroom')).toBeValid();
  // The errors for the same empty values go from none to a missing stateroom. `shouldError` has to
  // notice that difference, as no value has changed.
  dispatch(updateNetworkState('SHIP'));
  await page.getByRole('button').click();
  await expect.element(page.getByText('Enter a stateroom')).toBeVisible();
  expect(onSubmit).not.toHaveBeenCalled();
});

test('asks the weight of the guests who come along', async () => {
  const weights = { current: [] as string[] };
  const onSubmit = vi.fn();
  showInApp(
    <Form<{ guests: { checked?: boolean }[] }>
      form={FORM_NAMES.BOOK_NOW}
      initialValues={{ guests: [{}, {}] }}
      validate={({ guests }) =>
        guests?.some(({ checked }) => checked) ? {} : { guests: { _error: messages.selectAtLeastOneGuest } }
      }
      onSubmit={onSubmit}
    >
      <PartyWeightsField
        name="guests"
        maxWeightAllowed={250}
        partyWeightsRef={weights}
        partyCheckboxValues={[{ label: 'Rosa' }, { label: 'Nils' }]}
      />
      <Button>Book</Button>
    </Form>,
  );
  // Matches by role alone, which works because only a chosen guest has a weight box and Nils is
  // the only one chosen.
  const weight = page.getByRole('textbox');
  const nobodyChosen = page.getByText('You must select at least one guest');
  await expect.element(nobodyChosen).not.toBeInTheDocument();
  await page.getByRole('button').click();
  await expect.element(nobodyChosen).toBeVisible();

  await page.getByRole('checkbox', { name: 'Nils' }).click();
  await expect.element(nobodyChosen).not.toBeInTheDocument();
  await weight.fill('150');
  // The ref is filled by the guest's position, so Nils, the second guest, is at index 1.
  expect(weights.current[1]).toBe('150');
  await page.getByRole('button').click();
  // Rosa keeps her empty entry, so positions in the submitted list still match the guests. The
  // weight is submitted as text.
  expect(onSubmit.mock.calls).toEqual([[{ guests: [{}, { checked: true, weight: '150' }] }]]);

  await page.getByRole('checkbox', { name: 'Nils' }).click();
  await expect.element(weight).not.toBeInTheDocument();
});

test('a form in a dialog does not submit the form around the dialog', async () => {
  const [submitOuter, submitInner] = [vi.fn(), vi.fn()];
  showInApp(
    <Form form={FORM_NAMES.REGISTRATION} onSubmit={submitOuter}>
      <DialogModal open>
        <Form form={FORM_NAMES.LOGIN} onSubmit={submitInner}>
          <Button type="submit">Log in</Button>
        </Form>
      </DialogModal>
    </Form>,
  );
  // The inner form is a React child of the outer one, so its submit event would bubble there
  // although the dialog is elsewhere in the DOM.
  await logIn.click();
  expect(submitInner).toHaveBeenCalledOnce();
  expect(submitOuter).not.toHaveBeenCalled();
});

test('validates initial values that the guest has not changed', async () => {
  const onSubmit = vi.fn();
  showInApp(
    <Form<SignInValues>
      form={FORM_NAMES.LOGIN}
      initialValues={{}}
      validate={values => (values.email ? {} : { email: messages.emailOrIDValidation })}
      onSubmit={onSubmit}
    >
      <TextField<SignInValues> name="email" label="Email" />
      <Button>Log in</Button>
    </Form>,
  );
  // Even an empty `initialValues` object makes redux-form skip its first validation. Without the
  // `initialized` check in `shouldError`, this click would submit.
  await logIn.click();
  await expect.element(email).toBeInvalid();
  expect(onSubmit).not.toHaveBeenCalled();
});
