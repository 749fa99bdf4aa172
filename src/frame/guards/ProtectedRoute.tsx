/*
 * Shows its children only when the store grants access to the route, and otherwise a sign-in
 * dialog. Both answers come from selectors, so a completed sign-in brings up the page without
 * further navigation.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { hasRouteAccess } from '~/state/account/session';
import type { RootState } from '~/state/types/root';
import { loginPending } from '~/state/waiting';
import { RedirectModal } from '../dialogs/RedirectModal';
import { LoadingPage } from '../LoadingPage';

interface ProtectedRouteProps {
  /** A sign-in by keycard is not enough. */
  requireFullLogin?: boolean;
  children: ReactNode;
}

/** Admits signed-in guests, and asks others to sign in. */
export const ProtectedRoute = ({ requireFullLogin = false, children }: ProtectedRouteProps) => {
  const isSigningIn = useSelector(loginPending);
  const hasAccess = useSelector((state: RootState) => hasRouteAccess(state, requireFullLogin));
  // Checked first, so that a guest whose sign-in is still running sees the loading page and not a
  // request to sign in.
  if (isSigningIn) return <LoadingPage />;
  return hasAccess ? children : <RedirectModal requireFullLogin={requireFullLogin} />;
};
