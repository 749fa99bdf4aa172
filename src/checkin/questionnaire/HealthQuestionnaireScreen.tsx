/*
 * Hands the guest over to an outside health questionnaire for the next booking. The screen has the
 * connection checked on opening, and asks for the password as long as the token is not valid. With
 * a valid token and a complete address it links the booking, waits for that to end, and then shows
 * the dialog for leaving the app. If no address can be built, a general error appears instead.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { MyCruiseVerification } from '~/account/tokenRenewal/useMyCruiseVerification';
import { withMyCruiseVerification } from '~/account/tokenRenewal/withMyCruiseVerification';
import { verifyMyCruiseConnectionAction } from '~/core/actions/account';
import { ssoLinkBookingAction } from '~/core/actions/bookings';
import { isWebAddress } from '~/core/helpers/links';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { messages } from '~/messages/messages';
import { settings } from '~/settings';
import { nextUpcomingBooking } from '~/state/account/bookings';
import { registeredGuestToken } from '~/state/account/session';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { Button } from '~/widgets/button/Button';
import { ButtonGrid } from '~/widgets/button/ButtonGrid';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body2, H2 } from '~/widgets/typography/Typography';
import { questionnaireLink } from './questionnaireLink';

const questionnaireAddress = (state: RootState) => {
  const page = settings.HEALTH_QUESTIONNAIRE_URL;
  const bookingNumber = nextUpcomingBooking(state)?.bookingNumber;
  const { token } = registeredGuestToken(state);
  return isWebAddress(page) && bookingNumber && token
    ? questionnaireLink(page, bookingNumber, token)
    : undefined;
};

/**
 * The token is left out on purpose of this check: a guest who lacks one should be asked to verify,
 * and would otherwise end at the general error.
 */
const hasQuestionnaire = (state: RootState) =>
  isWebAddress(settings.HEALTH_QUESTIONNAIRE_URL) && Boolean(nextUpcomingBooking(state)?.bookingNumber);

/** Links the booking, and only then asks the guest to leave: the app cannot close a native dialog again. */
const HandOver = ({ address }: { address: string }) => {
  const dispatch = useDispatch();
  const isLinking = useSelector(isWaitingFor(ssoLinkBookingAction.type));
  // On the first render the effect has not run yet and isLinking is still false. Without this flag
  // the dialog would open before the link was even requested.
  const [hasAskedToLink, setHasAskedToLink] = useState(false);
  useEffect(() => {
    dispatch(ssoLinkBookingAction());
    setHasAskedToLink(true);
  }, [dispatch]);

  if (!hasAskedToLink || isLinking) return <LoadingOverlay display />;
  return <RedirectModal message={messages.healthQuestionnaireLeavingApp} to={address} />;
};

const VerificationPrompt = ({ onVerify }: { onVerify(): void }) => (
  <>
    <H2 component="h1" align="center">
      <Text message={messages.verificationRequired} />
    </H2>
    <Body2 align="center" margin="0 0 1.5rem">
      <Text message={messages.enterPassword} />
    </Body2>
    <ButtonGrid>
      <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={onVerify}>
        <Text message={messages.verify} />
      </Button>
    </ButtonGrid>
  </>
);

const HealthQuestionnaire = ({ myCruiseTokenValid, verifyMyCruise }: MyCruiseVerification) => {
  const dispatch = useDispatch();
  const address = useSelector(questionnaireAddress);
  // Where there is no questionnaire to open, the password is not asked for either, and the guest
  // goes straight to the error.
  const needsVerification = useSelector(hasQuestionnaire) && !myCruiseTokenValid;
  usePageTitle(messages.healthQuestionnaire);

  // biome-ignore lint/correctness/useExhaustiveDependencies: A renewed token is a reason to check again.
  useEffect(() => {
    dispatch(verifyMyCruiseConnectionAction());
  }, [dispatch, myCruiseTokenValid]);
  usePullRefresh('onRefresh', () => dispatch(verifyMyCruiseConnectionAction()));

  const content = () => {
    // This comes before the address, which can exist with a token that is no longer valid.
    // Mounting HandOver starts the linking at once, so it has to wait for the verification.
    if (needsVerification) {
      const message = messages.enterPasswordToAccessQuestionnaire;
      // The callback has nothing to do, because a valid token arrives as a prop and the next
      // render moves on to HandOver.
      return <VerificationPrompt onVerify={() => verifyMyCruise({ message, callback: () => {} })} />;
    }
    if (address) return <HandOver address={address} />;
    return (
      <Body2 role="alert" align="center">
        <Text message={messages.OlciGeneralError} />
      </Body2>
    );
  };

  return (
    <PageBody>
      <ContentWidth>
        <PagePadding>{content()}</PagePadding>
      </ContentWidth>
    </PageBody>
  );
};

export const HealthQuestionnaireScreen = withMyCruiseVerification(HealthQuestionnaire);
