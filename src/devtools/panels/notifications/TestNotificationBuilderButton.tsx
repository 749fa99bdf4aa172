/*
 * Opens a dialog in which a tester writes a notification, and hands the result to the caller. The
 * form validates the values first; submit then has asTestNotification add the id and the trigger,
 * calls onSchedule and closes the dialog. Nothing is scheduled here, so success and failure are
 * the caller's to report.
 */
import { type ReactNode, useState } from 'react';
import { FORM_NAMES } from '~/core/constants/forms';
import { logNotifications } from '~/core/log';
import type { AppNotification } from '~/messaging/notifications/records';
import { styled } from '~/theme/styled';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { ResponsiveModal } from '~/widgets/dialogs/ResponsiveModal';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { RelativeBox } from '~/widgets/layout/RelativeBox';
import { Body3 } from '~/widgets/typography/Typography';
import { Stack } from '../../Stack';
import { ToolButton } from '../../ToolButton';
import { Heading } from '../layout';
import { asTestNotification } from './testNotifications';

/**
 * The upper limit in minutes, shared by the validation, its message and the max attribute of the
 * input.
 */
const MAX_MINUTES = 60;

interface Values {
  title: string;
  text?: string;
  destination?: string;
  /**
   * Minutes from now. The input delivers text, which its normalize turns into a number. An emptied
   * field stays an empty string, because Number('') is 0 and would pass as a valid delay.
   */
  triggerIn: number;
}

/**
 * Returns a message per invalid field and undefined for a valid one. A title of spaces alone
 * counts as missing. An absent delay becomes NaN, which isInteger refuses just as it refuses an
 * empty string. So 0 and 60 pass, while 61, -1 and 1.5 do not.
 */
const validate = ({ title, triggerIn = Number.NaN }: Partial<Values>) => ({
  title: title?.trim() ? undefined : 'Enter a title.',
  triggerIn:
    Number.isInteger(triggerIn) && triggerIn >= 0 && triggerIn <= MAX_MINUTES
      ? undefined
      : `Enter a whole number from 0 to ${MAX_MINUTES}.`,
});

/**
 * Lies over the right end of the minutes input, so it lets pointer events through; otherwise a
 * click on the word would not reach the input.
 */
const Unit = styled(Body3)({ position: 'absolute', top: '1.5rem', right: '2.5rem', pointerEvents: 'none' });

interface BuilderProps {
  /**
   * Spread over a default delay of one minute, so a caller can leave out any field and still
   * override the delay.
   */
  initialValues?: Partial<Values>;
  onSchedule(notification: AppNotification): void;
  children: ReactNode;
}

/** A button that opens the dialog in which a tester writes a notification. */
export const TestNotificationBuilderButton = ({ initialValues, onSchedule, children }: BuilderProps) => {
  const [isOpen, setIsOpen] = useState(false);

  const submit = (values: Values) => {
    logNotifications('Building notification', values);
    const { title, text, destination, triggerIn } = values;
    // The destination belongs in data, beside the notifyTime that asTestNotification adds; title
    // and text stay at the top level.
    const testNotification = asTestNotification({ title, text, data: { destination } }, triggerIn);
    logNotifications('Built notification', { testNotification });
    // The result is not awaited: the dialog closes at once, even if scheduling fails later.
    onSchedule(testNotification);
    setIsOpen(false);
  };

  return (
    <>
      <ToolButton onClick={() => setIsOpen(true)}>{children}</ToolButton>
      <ResponsiveModal
        isOpen={isOpen}
        contentLabel="Build Notification"
        onButtonPress={() => setIsOpen(false)}
      >
        <Form<Values>
          form={FORM_NAMES.TestNotificationBuilder}
          initialValues={{ triggerIn: 1, ...initialValues }}
          validate={validate}
          onSubmit={submit}
        >
          <Stack>
            <Heading>Build Notification</Heading>
            <TextField<Values> look="filled" name="title" label="Title" placeholder="Title" />
            <TextField<Values> look="filled" name="text" label="Text" placeholder="Text" />
            <TextField<Values>
              look="filled"
              name="destination"
              label="Destination"
              placeholder="Destination"
              autoCapitalize="none"
            />
            <RelativeBox>
              <TextField<Values>
                look="filled"
                name="triggerIn"
                label="Trigger in"
                placeholder="Trigger in"
                type="number"
                min={0}
                max={MAX_MINUTES}
                normalize={text => (text === '' ? text : Number(text))}
              />
              <Unit color="black">Minutes</Unit>
            </RelativeBox>
            <SubmitButton buttonWidth="100%">Schedule</SubmitButton>
          </Stack>
        </Form>
      </ResponsiveModal>
    </>
  );
};
