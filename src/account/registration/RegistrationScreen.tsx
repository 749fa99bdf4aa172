/*
 * Picks the registration step from the route and frames it with the page title and step display.
 * The steps share one form in the store, so switching between them swaps the content and keeps the
 * values. The security questions are requested from here, during the first step already, so that
 * they can be ready for the second.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getSecretQuestions } from '~/core/actions/registration';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { secretQuestions } from '~/state/account/accountForms';
import { isCheckingNetwork, network } from '~/state/app';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { FormPage } from '../FormPage';
import { RegistrationAccountStep } from './RegistrationAccountStep';
import { RegistrationFinalStep } from './RegistrationFinalStep';

/**
 * The position in this array is the step number in the path, so the order must match the './0' and
 * './1' that the steps navigate to.
 */
const STEPS = [
  {
    title: messages.register,
    label: messages.registrationStepThreeLabel,
    Content: RegistrationAccountStep,
  },
  { title: messages.finalStep, label: messages.finalStep, Content: RegistrationFinalStep },
] as const;

/** Requests the security questions while they are missing, and again when the network returns. */
const useSecretQuestions = (activeStep: number) => {
  const dispatch = useDispatch();
  const isMissing = !useSelector(secretQuestions)?.length;
  const networkState = useSelector(network);
  const isChecking = useSelector(isCheckingNetwork);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step, network or check is a new chance
  useEffect(() => {
    // Once questions are stored, isMissing is false and later changes of step or network request
    // nothing.
    if (isMissing) dispatch(getSecretQuestions());
  }, [isMissing, activeStep, networkState, isChecking, dispatch]);
};

export const RegistrationScreen = () => {
  const { params } = useScreenRoute();
  // Anything but '1' opens the first step, so a missing parameter or a step of '7' gives 0 and the
  // index stays within STEPS.
  const activeStep = params?.step === '1' ? 1 : 0;
  const { title, label, Content } = STEPS[activeStep];
  useSecretQuestions(activeStep);
  usePageTitle(`${formatMessage(messages.accountRegistration)} - ${formatMessage(label)}`);

  return (
    <FormPage title={title} steps={STEPS.map(step => step.label)} activeStep={activeStep}>
      <Content />
    </FormPage>
  );
};
