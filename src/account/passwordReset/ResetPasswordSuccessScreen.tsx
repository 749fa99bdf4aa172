/*
 * Confirms the new password and the sign-in that followed it, and leads on to the root path.
 * `resetPasswordNavigation` opens it after a successful login marked `fromPasswordReset`, so a
 * session exists on arrival. Without a session the message would be untrue, and the screen
 * redirects instead.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { Redirect } from '~/frame/routes/Redirect';
import { messages } from '~/messages/messages';
import { userIsAuthenticated } from '~/state/account/session';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { CenteredColumn } from '~/widgets/page/CenteredColumn';
import { Text } from '~/widgets/Text';
import { FormPage } from '../FormPage';

export const ResetPasswordSuccessScreen = () => {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(userIsAuthenticated);
  // Has to run before the redirect, since a hook may not follow a conditional return.
  usePageTitle(messages.resetPasswordSuccess);
  // The guest can reach this screen with Back after signing out.
  if (!isSignedIn) return <Redirect to="/" />;
  return (
    <FormPage title={messages.success} subtitle={messages.signedYouIn}>
      <CenteredColumn>
        <Button type="button" kind={BUTTON_KINDS.PRIMARY_CTA} onClick={() => dispatch(navigatePush('/'))}>
          <Text message={messages.gotIt} />
        </Button>
      </CenteredColumn>
    </FormPage>
  );
};
