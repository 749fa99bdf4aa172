import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { logout } from '~/core/actions/session';
import { LoadingPage } from '~/frame/LoadingPage';
import { useRouteState } from '~/frame/routes/useRouteState';

/** Signs the guest out on mount. The route state names the path to open afterwards. */
export const LogoutScreen = () => {
  const dispatch = useDispatch();
  const request = useRouteState('/logout');
  const signOut = useEffectEvent(() => dispatch(logout({ target: '/landing', ...request })));
  useEffect(() => {
    signOut();
  }, []);
  return <LoadingPage />;
};
