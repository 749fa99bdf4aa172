/*
 * Logs the unknown path as an error and replaces it with the home, so that Back does not lead to
 * it again.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { shownLocation } from '~/state/router';
import { Redirect } from './Redirect';

/** Handles paths that match no route. */
export const FallbackRoute = () => {
  const location = useSelector(shownLocation);
  useEffect(() => {
    console.error(`Navigated to unknown route: ${location?.pathname}`);
  }, [location]);
  return <Redirect to="/" />;
};
