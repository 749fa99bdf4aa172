/*
 * Types the same overlong text into an old and a new password field in one registration form, to
 * check where the limit of 15 characters acts. The old field drops the extra characters, while the
 * new one keeps them and reports the length in its accessible description.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { FORM_NAMES } from '~/core/constants/forms';
import { getPasswordErrors } from '~/core/helpers/password';
import { Form } from '../forms/Form';
import { PasswordField } from './PasswordField';

test('a new password that is too long stays as it is and says so, and an old one is cut as it was at first', async () => {
  // Eighteen characters, so the old field keeps the first fifteen, `Sailing7!Sailin`.
  const long = 'Sailing7!Sailing7!';
  showInApp(
    <Form<{ password: string; newPassword: string }>
      form={FORM_NAMES.REGISTRATION}
      validate={({ newPassword }) => ({ newPassword: getPasswordErrors(newPassword) })}
      onSubmit={vi.fn()}
    >
      <PasswordField />
      <PasswordField name="newPassword" label="New" showRequirements />
    </Form>,
  );
  const password = page.getByLabelText('Password', { exact: true });
  await password.click();
  // The second Tab matters as much as the first: leaving the new field marks it as touched, and
  // until then its broken rules are not announced.
  await userEvent.keyboard(`${long}{Tab}${long}{Tab}`);
  await expect.element(password).toHaveValue(long.slice(0, 15));
  const newPassword = page.getByLabelText('New', { exact: true });
  await expect.element(newPassword).toHaveValue(long);
  await expect
    .element(newPassword)
    .toHaveAttribute('passwordrules', expect.stringContaining('maxlength: 15'));
  await expect.element(newPassword).toHaveAccessibleDescription(/Password must be 7-15 characters/);
});
