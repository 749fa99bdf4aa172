import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { AUTHENTICATED_SIMPLE, NOT_AUTHENTICATED } from '~/core/constants/roles';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { userAuthType } from '~/state/account/session';
import { commonRouteState } from '~/state/router';
import { Redirect } from '../routes/Redirect';

interface UnauthenticatedRouteProps {
  /** Also admits guests who have signed in by keycard. */
  simpleAuthCanAccess?: boolean;
  children: ReactNode;
}

/**
 * Admits guests who are not signed in. Others are redirected to the page that sent them here. After an hour, it may
 * be somebody else who signs in, and they are redirected to the home.
 */
export const UnauthenticatedRoute = ({
  simpleAuthCanAccess = false,
  children,
}: UnauthenticatedRouteProps) => {
  const signIn = useSelector(userAuthType);
  const referrer = useSelector(commonRouteState)?.referrer;
  const [openedAt] = useState(Date.now);
  const isOpen = signIn === NOT_AUTHENTICATED || (signIn === AUTHENTICATED_SIMPLE && simpleAuthCanAccess);
  if (isOpen) return children;
  const isRecent = Date.now() - openedAt < TIME_CONSTANTS.ONE_HOUR_MS;
  return <Redirect to={(isRecent && referrer) || '/'} />;
};
