/*
 * Offers the ways to reset a password and sends the guest down the chosen one. The reset code
 * leads straight to its own screen. The other choices go out as `chooseResetOptions`, whose epic
 * asks the server and picks the next page from the reply.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { chooseResetOptions } from '~/core/actions/passwordReset';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { settings } from '~/settings';
import { isOnShipNetwork } from '~/state/app';
import { type Choice, RadioField } from '~/widgets/fields/RadioField';
import { Form } from '~/widgets/forms/Form';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { FormPage } from '../FormPage';
import { ResetButtons } from './ResetButtons';
import { ResetByEmailInstructions } from './ResetByEmailInstructions';
import { RESET_OPTIONS } from './resetOptions';

interface ResetOptionsValues {
  resetOptions: number | string;
}

/**
 * The explicit space keeps the text and the note apart, because JSX drops the line break between
 * them.
 */
const EmailChoice = () => (
  <>
    <Text message={messages.emailInstructions} />{' '}
    <Body2 component="span" color="error">
      <Text message={messages.internetRequired} />
    </Body2>
  </>
);

/**
 * Built once, outside the components, so the arrays and their labels stay the same objects from
 * render to render.
 */
const CHOICES: readonly Choice[] = [
  { value: RESET_OPTIONS.EMAIL, label: <EmailChoice /> },
  { value: RESET_OPTIONS.SECURITY_QUESTIONS, label: <Text message={messages.resetWithQuestions} /> },
];
/** The reset code is offered only on board, because Guest Services hands it out there. */
const CHOICES_ABOARD: readonly Choice[] = [
  ...CHOICES,
  { value: RESET_OPTIONS.RESET_CODE, label: <Text message={messages.resetWithCode} /> },
];

const ResetOptionsForm = () => {
  const dispatch = useDispatch();
  const isAboard = useSelector(isOnShipNetwork);
  // `Number` makes 2 and '2' alike. The reset code needs no request at this point, because the
  // guest gets it from Guest Services. Other values are passed on as they are, and the epic
  // converts them itself.
  const goOn = ({ resetOptions }: ResetOptionsValues) =>
    dispatch(
      Number(resetOptions) === RESET_OPTIONS.RESET_CODE
        ? navigatePush('/forgotPassword/resetCode')
        : chooseResetOptions(resetOptions),
    );

  return (
    <Form<ResetOptionsValues>
      form={FORM_NAMES.PASSWORD_RESET_OPTIONS}
      initialValues={{ resetOptions: RESET_OPTIONS.EMAIL }}
      isSubmittingAction={WAITING_KEYS.SEND_RESET_PREFERENCES}
      onSubmit={goOn}
    >
      <RadioField<ResetOptionsValues>
        name="resetOptions"
        label={formatMessage(messages.resetOptions)}
        choices={isAboard ? CHOICES_ABOARD : CHOICES}
      />
      <ResetButtons />
    </Form>
  );
};

/**
 * Lets the guest choose how to reset the password. With the `PASSWORD_RESET` setting, it links to that page
 * instead.
 */
export const ResetOptionsScreen = () => {
  // Stands before the early return, because React needs the same hooks in the same order on every
  // render.
  usePageTitle(messages.resetOptions, messages.forgotPassword);
  // The setting is both the switch and the address, so the form below appears when it is empty or
  // absent.
  if (settings.PASSWORD_RESET) return <ResetByEmailInstructions address={settings.PASSWORD_RESET} />;
  return (
    <FormPage title={messages.forgotPasswordTitle} subtitle={messages.forgotPasswordSubtitle}>
      <ResetOptionsForm />
    </FormPage>
  );
};
