/*
 * Chooses between the two steps of the keycard sign-in from the route's `step` parameter and
 * frames the chosen one with its title and the list of steps. The steps themselves navigate
 * between the two routes, so no step number is stored here.
 */
import { useEffect } from 'react';
import { logEvent } from '~/core/analytics/report';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { FormPage } from '../FormPage';
import { KeycardDetailsStep } from './KeycardDetailsStep';
import { KeycardScanStep } from './KeycardScanStep';

/**
 * The position is the step's number, so the order must agree with `activeStep`.
 */
const STEPS = [
  { title: messages.simpleLoginStep1Title, Content: KeycardScanStep },
  { title: messages.logIn, Content: KeycardDetailsStep },
] as const;

/**
 * The onboard sign-in for guests without an account: they scan the keycard, then confirm two personal
 * details.
 */
export const SimpleLoginScreen = () => {
  const { params } = useScreenRoute();
  // `verify`, in upper or lower case, gives 1. Another value, or none, gives 0, the scan.
  const activeStep = params?.step?.toLowerCase() === 'verify' ? 1 : 0;
  const { title, Content } = STEPS[activeStep];
  usePageTitle(messages.logIn);
  // Runs on mount only, so a change of step within the mounted screen does not count as another
  // start.
  useEffect(() => logEvent(ANALYTICS_EVENTS.SIMPLE_LOGIN_START), []);

  return (
    <FormPage title={title} steps={STEPS.map(step => step.title)} activeStep={activeStep}>
      <Content />
    </FormPage>
  );
};
