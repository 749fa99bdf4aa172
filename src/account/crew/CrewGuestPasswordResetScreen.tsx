/*
 * Lets the crew request a reset code for a guest's email address and read it on the same page. The
 * form's state carries the whole exchange: submitting clears the old code and dispatches the
 * request, the reply is written to a field of the same form, and GuestResetCode shows that field.
 * Editing the address clears the code too.
 */
import { useDispatch } from 'react-redux';
import { guestPasswordResetAction } from '~/core/actions/crew';
import { changeFormField } from '~/core/actions/forms';
import { navigateBack } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { isValidEmail } from '~/core/helpers/validators';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { Body1, H1 } from '~/widgets/typography/Typography';
import { AccountPage } from '../AccountPage';
import { FormButtons } from '../FormButtons';

/**
 * The fields, the clearing action and the code display must all use this one name, or the code
 * would be written to one form and read from another.
 */
const FORM = FORM_NAMES.CREW_GUEST_PASSWORD_RESET;

interface ResetValues {
  email: string;
  /** The epic writes the server's code here. */
  confirmation?: { resetCode?: string };
}

/**
 * An empty object means no errors. A missing address gets the same message as a malformed one.
 */
const validateCrewGuestEmail = ({ email }: Partial<ResetValues>) =>
  isValidEmail(email) ? {} : { email: messages.incorrectEmail };

/**
 * Empties the code instead of removing it; GuestResetCode treats an empty text like a missing one.
 */
const clearCode = () => changeFormField(FORM, 'confirmation.resetCode', '');

/**
 * The status element stays in the page even without a code. Screen readers announce changes inside
 * a live region that already exists, but may miss one that is inserted together with its text.
 */
const GuestResetCode = () => {
  // There is no confirmation object until something is first written to it, hence the optional
  // access.
  const code = useFormValues<ResetValues>(FORM).confirmation?.resetCode;
  return (
    <div role="status">
      {code && (
        <>
          <Body1 margin="1rem 0 0.5rem">
            <Text
              message={messages.guestPasswordResetConfirmationReset}
              values={{ confirmationResetCode: <b>{code}</b> }}
            />
          </Body1>
          <Body1>
            <Text
              message={messages.guestPasswordResetConfirmationResetDesc}
              values={{ appName: formatMessage(messages.appName) }}
            />
          </Body1>
        </>
      )}
    </div>
  );
};

/** Gets a code with which a guest can choose a new password. A code shows only beside the address it is for. */
export const CrewGuestPasswordResetScreen = () => {
  const dispatch = useDispatch();
  usePageTitle(messages.guestPasswordResetPageTitle);

  const submit = ({ email }: ResetValues) => {
    // Comes before the request, so that a code for the previous address doesn't stay on screen
    // while the new one is awaited, or after the new request fails. In the other order, the
    // clearing could wipe out a code that has just arrived.
    dispatch(clearCode());
    dispatch(guestPasswordResetAction(email));
  };

  return (
    <AccountPage>
      <H1 textTransform="capitalize">
        <Text message={messages.guestPasswordResetPageTitle} />
      </H1>
      <Body1 margin="0 0 1rem">
        <Text message={messages.guestPasswordResetPageBody} />
      </Body1>
      <Form<ResetValues>
        form={FORM}
        isSubmittingAction={guestPasswordResetAction}
        validate={validateCrewGuestEmail}
        onSubmit={submit}
      >
        <TextField<ResetValues>
          name="email"
          label={formatMessage(messages.email)}
          autoComplete="email"
          inputMode="email"
          onChange={() => dispatch(clearCode())}
        />
        <GuestResetCode />
        <FormButtons>
          <SubmitButton buttonWidth="100%">
            <Text message={messages.resetPassword} />
          </SubmitButton>
          <Button
            kind={BUTTON_KINDS.SECONDARY_CTA}
            buttonWidth="100%"
            type="button"
            onClick={() => dispatch(navigateBack())}
          >
            <Text message={messages.goBack} />
          </Button>
        </FormButtons>
      </Form>
    </AccountPage>
  );
};
