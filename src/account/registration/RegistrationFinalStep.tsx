/*
 * Collects what the account still needs and sends the registration. On submit it first checks that
 * the values of the first step are still in the store; if they are, it dispatches one of two
 * register actions, depending on whether passkeys are accepted. If they are missing, it marks the
 * fields concerned and leads back to the first step. A guest known by keycard is not asked for
 * country and postal code.
 */
import { useDispatch, useSelector } from 'react-redux';
import { touchFormFields } from '~/core/actions/forms';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import {
  getSecretQuestions,
  type RegistrationValues,
  registerUserAction,
  registerUserMultiAuthAction,
} from '~/core/actions/registration';
import { FORM_NAMES } from '~/core/constants/forms';
import { countryOptions } from '~/core/helpers/countries';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { registrationFidelioId, secretQuestions } from '~/state/account/accountForms';
import { passkeysAccepted } from '~/state/account/session';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { SelectField } from '~/widgets/fields/SelectField';
import { TextField } from '~/widgets/fields/TextField';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { PrivacyPolicyLink } from '~/widgets/links/PrivacyPolicyLink';
import { Text } from '~/widgets/Text';
import { SecurityQuestionFields } from './SecurityQuestionFields';
import { StepFormWrapper } from './StepFormWrapper';
import { validateRegistrationFinalStep } from './validation';

const FORM = FORM_NAMES.REGISTRATION;

/**
 * Built once at load, so the select gets the same array on each render.
 */
const COUNTRIES = countryOptions();

const HomeFields = () => (
  <>
    <SelectField<RegistrationValues>
      name="countryCode"
      label={formatMessage(messages.countryOfResidence)}
      options={COUNTRIES}
      autoComplete="country"
      autoFocus
    />
    <TextField<RegistrationValues>
      name="postalCode"
      label={formatMessage(messages.zip)}
      autoComplete="postal-code"
    />
  </>
);

/**
 * Replaces the history entry instead of adding one, as the way back from the terms does too, so
 * reading them leaves no extra stop for the back button. The values typed so far survive because
 * the form is not destroyed on unmount.
 */
const TermsLink = () => {
  const dispatch = useDispatch();
  return (
    <AccessibleLink href="#/termsOfUse" callback={() => dispatch(navigateReplace('/termsOfUse'))}>
      <Text message={messages.termsOfUse} />
    </AccessibleLink>
  );
};

const Consents = () => (
  <>
    <CheckboxField<RegistrationValues>
      name="marketingOptIn"
      label={
        <Text
          message={messages.marketingOptIn}
          values={{ brand: formatMessage(messages.brand), privacyPolicyLink: <PrivacyPolicyLink /> }}
        />
      }
    />
    <CheckboxField<RegistrationValues>
      name="termsOfUse"
      label={<Text message={messages.agreeToTOU} values={{ termsOfUseLink: <TermsLink /> }} />}
    />
  </>
);

/** The first step's values may be missing: a reload drops the password, and a link can skip that step. */
const hasAccount = ({ username, password, ownIdData }: RegistrationValues) =>
  Boolean(username && (password || ownIdData));

/** The last step: country and postal code, security questions, and consents. */
export const RegistrationFinalStep = () => {
  const dispatch = useDispatch();
  const isKnown = Boolean(useSelector(registrationFidelioId));
  // True both when the list is absent and when it is empty.
  const lacksQuestions = !useSelector(secretQuestions)?.length;
  // Both actions are called alike, with the form name and the values, so submit need not know
  // which one was picked.
  const register = useSelector(passkeysAccepted) ? registerUserMultiAuthAction : registerUserAction;

  const submit = (values: RegistrationValues) => {
    // Either secret will do. With a user name, an empty password and filled ownIdData the
    // registration goes out; with a user name and both secrets empty, as after a reload, the guest
    // goes back.
    if (hasAccount(values)) return dispatch(register(FORM, values));
    // Touched before leaving, so that the first step can show at once what is missing there.
    dispatch(touchFormFields(FORM, 'username', 'password'));
    return dispatch(navigatePush('./0'));
  };

  // A failed submit while no questions are stored requests them again, since the selects have
  // nothing to offer without them.
  return (
    <StepFormWrapper
      validate={validateRegistrationFinalStep}
      onSubmit={submit}
      onSubmitFail={() => lacksQuestions && dispatch(getSecretQuestions())}
      submitLabel={messages.register}
    >
      {!isKnown && <HomeFields />}
      <SecurityQuestionFields />
      <Consents />
    </StepFormWrapper>
  );
};
