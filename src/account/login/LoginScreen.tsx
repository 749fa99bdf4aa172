import { useDispatch } from 'react-redux';
import { startLogin } from '~/core/actions/session';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { LoginForm } from './LoginForm';

export const LoginScreen = () => {
  const dispatch = useDispatch();
  usePageTitle(formatMessage(messages.logIn));
  return (
    <PageBody>
      <PagePadding>
        <LoginForm onSubmit={values => dispatch(startLogin(values))} />
      </PagePadding>
    </PageBody>
  );
};
