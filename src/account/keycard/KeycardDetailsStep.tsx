/*
 * Shows the name found for a scanned keycard, asks for the date of birth and the stateroom, and
 * signs in with them. The scan step passes the card's number and the guest's name in the route
 * state, which become the form's initial values. Submitting dispatches `simpleLoginAction`, and
 * the `simpleLogin` epic sends the request and reports a failure back to this form. Opened without
 * a scan, the step sends the guest back to the scan.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { simpleLoginAction } from '~/core/actions/session';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { cleanCode } from '~/core/helpers/typedText';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { BirthDateFields } from '~/widgets/fields/BirthDateFields';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { requireFields } from '~/widgets/forms/requireFields';
import { Text } from '~/widgets/Text';
import { Body1, CTA } from '~/widgets/typography/Typography';
import { CenteredButtons } from '../FormButtons';

const FORM = FORM_NAMES.SIMPLE_LOGIN_VERIFY_DETAILS;

/**
 * Gives each value a defined empty string. A scan then overwrites `resBoardCC` and `guestName`,
 * the two values that have no input on this step.
 */
const NOTHING_ENTERED = { resBoardCC: '', guestName: '', month: '', day: '', year: '', cabinNumber: '' };
type Details = typeof NOTHING_ENTERED;

/**
 * The card's number is not checked here, because the guest cannot type it.
 */
const validate = requireFields<Details>({
  month: messages.birthMonthValidation,
  day: messages.birthDateValidation,
  year: messages.birthYearValidation,
  cabinNumber: messages.stateroomValidation,
});

/** The second step of the keycard sign-in: the guest confirms the stateroom and the date of birth. */
export const KeycardDetailsStep = () => {
  const dispatch = useDispatch();
  const { scan, referrer } = useRouteState('/login/simple/verify') ?? {};
  // Read once, when the step mounts, so later renders hand the form the same object. Without a
  // scan the spread adds nothing and the empty strings remain.
  const [initialValues] = useState({ ...NOTHING_ENTERED, ...scan });
  const { guestName } = useFormValues<Details>(FORM);

  // The name in the form counts as well as the scan, so a step whose form already holds a guest's
  // name stays open.
  const isUnknown = !scan && !guestName;
  useEffect(() => {
    // Replaces the history entry, so that going back does not land on a details step with no card.
    // The referrer travels along, so the page to return to survives the detour.
    if (isUnknown) dispatch(navigateReplace({ pathname: '/login/simple/scan', state: { referrer } }));
  }, [isUnknown, referrer, dispatch]);

  // The card's number is the key, and the typed details are joined into the secret. Stateroom 8012
  // with year 1950, month 03 and day 07 gives `8012:1950-03-07`, so the order and the separators
  // matter.
  const signIn = ({ resBoardCC, cabinNumber, year, month, day }: Details) =>
    dispatch(
      simpleLoginAction({ form: FORM, key: resBoardCC, secret: `${cabinNumber}:${year}-${month}-${day}` }),
    );

  return (
    <Form<Details>
      form={FORM}
      initialValues={initialValues}
      enableReinitialize
      isSubmittingAction={WAITING_KEYS.LOGIN}
      validate={validate}
      onSubmit={signIn}
    >
      <CTA>
        <Text message={messages.name} />
      </CTA>
      <Body1 margin="0 0 1.5rem">{guestName}</Body1>
      <BirthDateFields />
      <TextField<Details> name="cabinNumber" label={formatMessage(messages.stateroom)} clean={cleanCode} />
      <CenteredButtons>
        <SubmitButton>
          <Text message={messages.logIn} />
        </SubmitButton>
      </CenteredButtons>
    </Form>
  );
};
