import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { hasRoleSelector, userIsAuthenticated } from '~/state/account/session';
import { isFeatureOn } from '~/state/app';
import type { RootState } from '~/state/types/root';
import { loginPending } from '~/state/waiting';
import { InsufficientRoleAlert } from '../dialogs/InsufficientRoleAlert';
import { RedirectModal } from '../dialogs/RedirectModal';
import { LoadingPage } from '../LoadingPage';

interface CrewRouteProps {
  /** The user needs one of these roles. Without the list, every signed-in user may enter. */
  roles?: readonly string[];
  children: ReactNode;
}

/** Admits only crew members, and only while crew mode is switched on. */
export const CrewRoute = ({ roles = [], children }: CrewRouteProps) => {
  const isSigningIn = useSelector(loginPending);
  const isSignedIn = useSelector(userIsAuthenticated);
  const isCrewModeOn = useSelector(isFeatureOn('CREW_HELMCAST'));
  const hasRole = useSelector((state: RootState) => roles.length === 0 || hasRoleSelector(state, roles));
  if (isSigningIn) return <LoadingPage />;
  if (!isSignedIn) return <RedirectModal />;
  return isCrewModeOn && hasRole ? children : <InsufficientRoleAlert />;
};
