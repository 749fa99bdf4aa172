import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getSecretQuestions } from '~/core/actions/registration';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { secretQuestions } from '~/state/accountForms';
import { network } from '~/state/app';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { CenteredMaxWidthBox } from '~/widgets/page/CenteredMaxWidthBox';
import { MarginBox } from '~/widgets/page/MarginBox';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { StepperBar } from '~/widgets/stepper/StepperBar';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { RegistrationAccountStep } from './RegistrationAccountStep';
import { RegistrationFinalStep } from './RegistrationFinalStep';

const STEPS = [
  {
    title: messages.register,
    label: messages.registrationStepThreeLabel,
    Content: RegistrationAccountStep,
  },
  { title: messages.finalStep, label: messages.finalStep, Content: RegistrationFinalStep },
] as const;

/** Asks for the questions until they are there, also when the network comes back. */
const useSecretQuestions = (activeStep: number) => {
  const dispatch = useDispatch();
  const isMissing = !useSelector(secretQuestions)?.length;
  const networkState = useSelector(network);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step or network is a new chance
  useEffect(() => {
    if (isMissing) dispatch(getSecretQuestions());
  }, [isMissing, activeStep, networkState, dispatch]);
};

export const RegistrationScreen = () => {
  const { params } = useScreenRoute();
  const activeStep = params?.step === '1' ? 1 : 0;
  const { title, label, Content } = STEPS[activeStep];
  useSecretQuestions(activeStep);
  usePageTitle(`${formatMessage(messages.accountRegistration)} - ${formatMessage(label)}`);

  return (
    <PageBody>
      <PagePadding>
        <PageHeading title={formatMessage(title)} />
        <MarginBox margin="0 0 1rem">
          <StepperBar labels={STEPS.map(step => formatMessage(step.label))} activeStep={activeStep} />
        </MarginBox>
        <CenteredMaxWidthBox maxWidth="600px">
          <Content />
        </CenteredMaxWidthBox>
      </PagePadding>
    </PageBody>
  );
};
