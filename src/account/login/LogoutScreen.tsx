import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { logout } from '~/core/actions/session';
import { LoadingPage } from '~/frame/LoadingPage';
import { shownLocation } from '~/state/router';

/** Signs the guest out as soon as it opens; the navigation state says where that leads. */
export const LogoutScreen = () => {
  const dispatch = useDispatch();
  const request = useSelector(shownLocation)?.state as Parameters<typeof logout>[0] | null;
  const signOut = useEffectEvent(() => dispatch(logout(request ?? { target: '/landing' })));
  useEffect(() => {
    signOut();
  }, []);
  return <LoadingPage />;
};
