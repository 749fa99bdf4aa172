/*
 * Turns rendering into navigation: once mounted, a redirect dispatches its action before the
 * browser paints.
 */
import { createPath } from 'history';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useParams } from 'wouter';
import { navigateReplace } from '~/core/actions/navigation';
import type { Destination } from '~/core/routeStates';
import { shownLocation } from '~/state/router';

/** Navigates by replacing the current history entry. */
export const Redirect = ({ to }: { to: Destination }) => {
  const dispatch = useDispatch();
  // The effect depends on this string, so an equal destination in a new object does not navigate
  // again.
  const path = typeof to === 'string' ? to : createPath(to);
  const redirect = useEffectEvent((_path: string) => dispatch(navigateReplace(to)));

  useLayoutEffect(() => {
    redirect(path);
  }, [path]);

  return null;
};

/** Redirects with the same parameters, query and navigation state. */
export const PathRedirect = ({ to }: { to: string }) => {
  const params = useParams();
  // With id 12, "/shorex/:id" becomes "/shorex/12". A parameter without a value becomes empty
  // text.
  const pathname = to.replace(/:(\w+)/g, (_, name) => encodeURI(params[name] ?? ''));
  const location = useSelector(shownLocation);
  return <Redirect to={location ? { ...location, pathname } : pathname} />;
};
