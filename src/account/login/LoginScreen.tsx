/*
 * Puts the login form into the shared form page and passes its submitted values on as a startLogin
 * action, so the screen makes no request of its own.
 */
import { useDispatch } from 'react-redux';
import { startLogin } from '~/core/actions/session';
import { messages } from '~/messages/messages';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { FormPage } from '../FormPage';
import { LoginForm } from './LoginForm';

export const LoginScreen = () => {
  const dispatch = useDispatch();
  usePageTitle(messages.logIn);
  return (
    <FormPage title={messages.setSail} subtitle={messages.loginInstructions}>
      <LoginForm onSubmit={values => dispatch(startLogin(values))} />
    </FormPage>
  );
};
