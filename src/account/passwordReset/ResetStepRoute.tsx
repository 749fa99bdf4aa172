import { useSelector } from 'react-redux';
import { Redirect } from '~/frame/routes/Redirect';
import type { Guard } from '~/frame/routes/routeEntry';
import { userEmail } from '~/state/accountForms';

/** Every later step is about the address that the first one has found. */
export const ResetStepRoute: Guard = ({ children }) =>
  useSelector(userEmail) ? children : <Redirect to="/forgotPassword/email" />;
