import { useSelector } from 'react-redux';
import { Redirect } from '~/frame/routes/Redirect';
import type { Guard } from '~/frame/routes/routeEntry';
import { userEmail } from '~/state/account/accountForms';

/** Guards the later reset steps, which need the e-mail address from the first step. */
export const ResetStepRoute: Guard = ({ children }) =>
  useSelector(userEmail) ? children : <Redirect to="/forgotPassword/email" />;
