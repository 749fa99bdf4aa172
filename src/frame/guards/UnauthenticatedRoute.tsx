import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { AUTHENTICATED_SIMPLE, NOT_AUTHENTICATED } from '~/core/constants/roles';
import { userAuthType } from '~/state/account/session';
import { commonRouteState } from '~/state/router';
import { Redirect } from '../routes/Redirect';

interface UnauthenticatedRouteProps {
  /** Also admits guests who have signed in by keycard. */
  simpleAuthCanAccess?: boolean;
  children: ReactNode;
}

/** Admits guests who are not signed in. Others are redirected to the page that sent them here. */
export const UnauthenticatedRoute = ({
  simpleAuthCanAccess = false,
  children,
}: UnauthenticatedRouteProps) => {
  const signIn = useSelector(userAuthType);
  const referrer = useSelector(commonRouteState)?.referrer;
  const isOpen = signIn === NOT_AUTHENTICATED || (signIn === AUTHENTICATED_SIMPLE && simpleAuthCanAccess);
  return isOpen ? children : <Redirect to={referrer ?? '/'} />;
};
