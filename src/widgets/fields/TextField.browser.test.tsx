/*
 * Types into a real form to check the two texts of a field: the one that the guest sees and the
 * cleaned one that the form holds and sends. `showForm` mounts fields with different ways of
 * cleaning, and returns the submit mock and the store's `dispatch`. The tests then compare what
 * shows with what is sent, through typing, leaving a field and changes made by the form.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { changeFormField } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { cleanCode } from '~/core/helpers/typedText';
import { Button } from '../button/Button';
import { Form } from '../forms/Form';
import { useIsFormPristine } from '../forms/formState';
import { PasswordField } from './PasswordField';
import { TextField } from './TextField';

const FORM = FORM_NAMES.REGISTRATION;

interface Values {
  name?: string;
  email?: string;
  code?: string;
  password?: string;
}

const name = page.getByLabelText('Name');
const email = page.getByLabelText('Email');
const code = page.getByLabelText('Code');
const password = page.getByLabelText('Password', { exact: true });

/**
 * An `output` element has the role `status`, by which the tests find it.
 */
const State = () => <output>{useIsFormPristine(FORM) ? 'unchanged' : 'changed'}</output>;

const showForm = (initialValues: Values = {}) => {
  // The form calls this through a function that passes on the values alone. Redux-form hands over
  // further arguments, which would make `toHaveBeenCalledWith` fail.
  const onSubmit = vi.fn<(values: Values) => void>();
  const { dispatch } = showInApp(
    <Form<Values> form={FORM} initialValues={initialValues} onSubmit={values => onSubmit(values)}>
      <TextField<Values> name="name" label="Name" />
      <TextField<Values> name="email" label="Email" clean={text => text.trim().toLowerCase()} />
      <TextField<Values> name="code" label="Code" clean={cleanCode} />
      <PasswordField />
      <Button>Send</Button>
      <State />
    </Form>,
  );
  return { dispatch, onSubmit };
};

test('a corrected text keeps the caret where the guest types, and shows as corrected afterwards', async () => {
  const { onSubmit } = showForm({ email: 'dora@example.com' });
  await email.click();
  // Starts before the stored text, where a rewrite would do harm: if the field showed `m` right
  // after the `M`, the caret could jump to the end and the rest would land there.
  await userEvent.keyboard('{Home}Max.');
  await expect.element(email).toHaveValue('Max.dora@example.com');
  // Enter submits while the field still has the focus, so the form must hold the corrected text
  // before the field shows it.
  await userEvent.keyboard('{Enter}');
  expect(onSubmit).toHaveBeenCalledWith({ email: 'max.dora@example.com' });
  await userEvent.keyboard('{Tab}');
  await expect.element(email).toHaveValue('max.dora@example.com');
});

// The lone blank cleans to an empty text, and redux-form then leaves the name out of the values.
// The password is the counterexample: its blanks and curly apostrophe are sent as typed.
test.each([
  { field: name, typed: ' Mary O’Brien Smith ', sent: { name: "Mary O'Brien Smith" } },
  { field: code, typed: 'AB 123 456 ', sent: { code: 'AB123456' } },
  { field: name, typed: ' ', sent: {} },
  { field: password, typed: ' O’Brien 7 ', sent: { password: ' O’Brien 7 ' } },
])('"$typed" is sent as $sent', async ({ field, typed, sent }) => {
  const { onSubmit } = showForm();
  await field.click();
  await userEvent.keyboard(typed);
  await expect.element(field).toHaveValue(typed);
  await userEvent.keyboard('{Enter}');
  expect(onSubmit).toHaveBeenCalledWith(sent);
});

test('iPhones correct neither a name nor a password', async () => {
  showForm();
  for (const field of [name, password]) await expect.element(field).toHaveAttribute('autocorrect', 'off');
});

test('a stored text stays as it is until the guest changes more than the blanks around it', async () => {
  const stored = { name: 'Anne-Marie O’Neill ', email: 'Dora@Example.com' };
  // Catches even a write of the same text, which a look at the value would miss. The spy comes
  // before the form, because React takes the setter from the prototype when it mounts an input.
  const setValue = vi.spyOn(HTMLInputElement.prototype, 'value', 'set');
  const { onSubmit } = showForm(stored);
  // Mounting may write the stored texts itself, and those calls do not count.
  setValue.mockClear();
  await name.click();
  // The Tabs lead through the name and the email and end in the code field, so both stored texts
  // have gained and lost the focus.
  await userEvent.keyboard('{Tab}{Tab}');
  expect(setValue).not.toHaveBeenCalled();
  setValue.mockRestore();
  await expect.element(page.getByRole('status')).toHaveTextContent('unchanged');
  await userEvent.keyboard('{Enter}');
  expect(onSubmit).toHaveBeenCalledWith(stored);
});

test('the blank before the next word survives a look at another app', async () => {
  showForm();
  await name.click();
  await userEvent.keyboard('Mary ');
  // When the app goes to the background, its field loses the focus but stays the active element.
  name.element().dispatchEvent(new FocusEvent('focusout', { bubbles: true }));
  // Had the field switched to the cleaned `Mary` when it lost the focus, this would make
  // `MarySmith`.
  await userEvent.keyboard('Smith');
  await expect.element(name).toHaveValue('Mary Smith');
});

test('the form can replace and empty what the guest has typed', async () => {
  const { dispatch } = showForm({ name: 'Ann ' });
  await name.fill('Annie');
  // A value that comes from the form must win over the text that was typed last, even when it is
  // empty.
  dispatch(changeFormField(FORM, 'name', ''));
  await expect.element(name).toHaveValue('');
  dispatch(changeFormField(FORM, 'name', 'Rosa'));
  await expect.element(name).toHaveValue('Rosa');
  // Differs from the initial `Ann ` only in the blanks around it, so the form counts as unchanged
  // again despite the values in between.
  await name.fill(' Ann');
  await expect.element(page.getByRole('status')).toHaveTextContent('unchanged');
});
