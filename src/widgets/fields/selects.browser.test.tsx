/*
 * Runs the select fields in a real browser, inside a `Form` and the app's store, and works them by
 * keyboard and mouse as a guest would. Most checks compare what the page shows with what
 * `onSubmit` receives, because a DOM select only knows strings while the form may store numbers.
 * Each test renders its own form, and the shared `options` are only read.
 */
import { DateTime } from 'luxon';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { FORM_NAMES } from '~/core/constants/forms';
import { messages } from '~/messages/messages';
import { Form } from '../forms/Form';
import { ItineraryDayField } from './ItineraryDayField';
import { SelectField } from './SelectField';

const options = [
  { value: '', label: 'Title', disabled: true },
  { value: 'DR', label: 'Dr.' },
];

// The looks place the label and the error differently, so each one has to keep the accessible
// name, the id and the error description.
test.each(['plain', 'filled', 'outlined'] as const)(
  'shows the error of a select that looks %s',
  async look => {
    const onBlur = vi.fn();
    showInApp(
      <Form<{ title: string }>
        form={FORM_NAMES.REGISTRATION}
        validate={({ title }) => (title ? {} : { title: messages.lastNameValidation })}
        onSubmit={vi.fn()}
      >
        <SelectField
          id="guest-title"
          name="title"
          label="Title"
          options={options}
          onBlur={onBlur}
          look={look}
        />
      </Form>,
    );
    const select = page.getByRole('combobox', { name: 'Title' });
    await expect.element(select).toHaveAttribute('id', 'guest-title');
    await expect.element(select).toBeValid();
    // The first Tab enters the select and the second leaves it. Only the blur marks the field as
    // touched, and the error stays hidden until then.
    await userEvent.keyboard('{Tab}{Tab}');
    expect(onBlur).toHaveBeenCalledOnce();
    await expect.element(select).toBeInvalid();
    await expect.element(select).toHaveAccessibleDescription('Enter a legal last name');
    await select.selectOptions('Dr.');
    await expect.element(select).toBeValid();
    await expect.element(page.getByText('Enter a legal last name')).not.toBeInTheDocument();
  },
);

test('shows a stored value that it does not offer, and gives it back unchanged', async () => {
  const onSubmit = vi.fn();
  // Neither value is among the options, and `code` is a number. A field that fell back to the
  // first option, or that stored the DOM's "7", would fail the comparison below.
  const stored = { title: 'Rev.', code: 7 };
  showInApp(
    <Form form={FORM_NAMES.BOOK_NOW} initialValues={stored} onSubmit={onSubmit}>
      <SelectField name="title" label="Title" options={options} />
      <SelectField name="code" label="Code" options={options} />
      <button type="submit">Book</button>
    </Form>,
  );
  const title = page.getByLabelText('Title');
  await expect.element(title).toHaveDisplayValue('Rev.');
  // The three Tabs go to the title, the code and the button, so both selects gain and lose the
  // focus without a choice before Enter submits.
  await userEvent.keyboard('{Tab}{Tab}{Tab}{Enter}');
  expect(onSubmit).toHaveBeenLastCalledWith(stored);
  await title.selectOptions('Dr.');
  // The extra option exists only while it is the stored value. Once "DR" is stored, "Rev." can no
  // longer be chosen.
  await expect.element(title.getByRole('option', { name: 'Rev.' })).not.toBeInTheDocument();
  await page.getByRole('button').click();
  expect(onSubmit).toHaveBeenLastCalledWith({ ...stored, title: 'DR' });
});

test('keeps the chosen day of the voyage, and tells when the ship is in port', async () => {
  // The fixed zone makes 16:30 read as 4:30 PM wherever the test runs.
  const at = (text: string) => DateTime.fromISO(text, { zone: 'utc' });
  const days = [
    { date: at('2026-08-31'), dayDescription: 'At sea', atSea: true, arrivalTime: at('2026-08-31T08:00') },
    { date: at('2026-09-01'), dayDescription: 'Bergen', allAboardTime: at('2026-09-01T16:30') },
  ];
  const onSubmit = vi.fn();
  showInApp(
    <Form<{ day: number }> form={FORM_NAMES.BOOK_NOW} initialValues={{ day: 0 }} onSubmit={onSubmit}>
      <ItineraryDayField name="day" label="Date" options={days} />
      <button type="submit">Book</button>
    </Form>,
  );
  // Day 0 is at sea, so no time may appear although the day has an `arrivalTime`.
  await expect.element(page.getByText(/AM|PM/)).not.toBeInTheDocument();
  await page.getByLabelText('Date').selectOptions('Sep 01: Bergen');
  await expect.element(page.getByText('4:30 PM')).toBeVisible();
  // Opening the list, closing it and leaving the field must not turn the stored index 1 into the
  // string "1".
  await page.getByLabelText('Date').click();
  await userEvent.keyboard('{Escape}');
  await userEvent.tab();
  await expect.element(page.getByRole('button')).toHaveFocus();
  await page.getByRole('button').click();
  expect(onSubmit).toHaveBeenCalledWith({ day: 1 });
});

test('offers two options with the same value without a key warning from React', () => {
  const logError = vi.spyOn(console, 'error');
  // Restores the console even when an assertion below fails.
  onTestFinished(() => logError.mockRestore());
  const airports = ['HANEDA', 'TOKYO HANEDA'].map(label => ({ label, value: 'HND' }));
  showInApp(
    <Form form={FORM_NAMES.BOOK_NOW} onSubmit={vi.fn()}>
      <SelectField name="airport" label="Airport" options={airports} />
    </Form>,
  );
  expect(page.getByRole('option').elements()).toHaveLength(2);
  // React passes the duplicate key as a separate argument after the warning text, hence the second
  // matcher.
  expect(logError).not.toHaveBeenCalledWith(expect.stringContaining('same key'), expect.anything());
});
