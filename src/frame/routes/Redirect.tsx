import { createPath } from 'history';
import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useParams } from 'wouter';
import { type Destination, navigateReplace } from '~/core/actions/navigation';
import { shownLocation } from '~/state/router';

/** Takes the place of the present entry in the history. */
export const Redirect = ({ to }: { to: Destination }) => {
  const dispatch = useDispatch();
  const { path, state } = typeof to === 'string' ? { path: to } : { path: createPath(to), state: to.state };

  useLayoutEffect(() => {
    dispatch(navigateReplace({ pathname: path, state }));
  }, [dispatch, path, state]);

  return null;
};

/** Leads on with the same parameters, query and navigation state. */
export const PathRedirect = ({ to }: { to: string }) => {
  const params = useParams();
  const pathname = to.replace(/:(\w+)/g, (_, name) => encodeURI(params[name] ?? ''));
  return <Redirect to={{ ...useSelector(shownLocation), pathname }} />;
};
