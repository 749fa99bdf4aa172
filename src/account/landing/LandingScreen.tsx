import { useDispatch, useSelector } from 'react-redux';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { isInsideBridge } from '~/core/phone/device';
import { BRAND_LOGOS } from '~/data/images';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { byFleetCode } from '~/settings';
import { hasSimpleAuthentication } from '~/state/account/session';
import { isOnShipNetwork } from '~/state/app';
import { commonRouteState } from '~/state/router';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS, type ButtonKind } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Text } from '~/widgets/Text';
import { BrandBackground } from './BrandBackground';

const Content = styled('div')({
  alignItems: 'center',
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'space-between',
  margin: '0 auto',
  maxWidth: '600px',
  minHeight: '100%',
  paddingTop: `calc(2.5rem + ${SAFE_AREA.top})`,
});

const Logo = styled('img')({
  aspectRatio: '5 / 2',
  display: 'block',
  maxHeight: '40vh',
  objectFit: 'contain',
  width: '100%',
});

const Choices = styled('div')({
  alignItems: 'center',
  display: 'flex',
  flexDirection: 'column',
  gap: '1rem',
  maxWidth: '368px',
  padding: '1.5rem',
  width: '100%',
});

/** The button kind that stands out best on the fleet's background picture. */
const PROMINENT = byFleetCode({
  QEL: BUTTON_KINDS.SECONDARY_CTA,
  VOQ: BUTTON_KINDS.PRIMARY_CTA,
  JEX: BUTTON_KINDS.PRIMARY_CTA,
});

interface ChoiceProps {
  label: Message | undefined;
  kind?: ButtonKind;
  onClick(): void;
}

const Choice = ({ label, kind = BUTTON_KINDS.LOGIN, onClick }: ChoiceProps) => (
  <Button type="button" kind={kind} onClick={onClick}>
    <Text message={label} />
  </Button>
);

/** The keycard sign-in needs the ship's server, which knows the keycards, and a phone to scan with. */
const useKeycardSignIn = () => {
  const isAboard = useSelector(isOnShipNetwork);
  const isSignedInByKeycard = useSelector(hasSimpleAuthentication);
  return isAboard && isInsideBridge() && !isSignedInByKeycard;
};

/** The first screen of a guest who is not signed in. */
export const LandingScreen = () => {
  const dispatch = useDispatch();
  const offersKeycard = useKeycardSignIn();
  /** The route state names the page that sent the guest here, and signing in returns to it. */
  const state = useSelector(commonRouteState);
  usePageTitle(messages.landingPage);

  return (
    <BrandBackground>
      <Content>
        <Logo src={BRAND_LOGOS.brand} alt="" />
        <Choices>
          {/* This button comes first, so that the others do not move when the ship is found. */}
          {offersKeycard && (
            <Choice
              label={messages.logInWithKeycard}
              onClick={() => dispatch(navigatePush({ pathname: '/login/simple/scan', state }))}
            />
          )}
          <Choice
            kind={PROMINENT}
            label={messages.logInToAccount}
            onClick={() => dispatch(navigatePush({ pathname: '/login', state }))}
          />
          <Choice
            label={messages.registerToday}
            onClick={() => dispatch(navigatePush('/registration/step/0'))}
          />
          <Choice label={messages.skipLoginAndExplore} onClick={() => dispatch(navigateReplace('/'))} />
        </Choices>
      </Content>
    </BrandBackground>
  );
};
