import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type BaseLocationHook, type NavigateOptions, Router } from 'wouter';
import { navigatePush, navigateReplace } from '~/core/actions/navigation';
import { shownLocation } from '~/state/router';

/** wouter reads the location from the store, and navigates by dispatching actions. */
const useStoredLocation: BaseLocationHook = () => {
  const dispatch = useDispatch();
  const navigate = (pathname: string, { replace }: NavigateOptions<unknown> = {}) =>
    dispatch((replace ? navigateReplace : navigatePush)(pathname));
  return [useSelector(shownLocation)?.pathname ?? '/', navigate];
};
useStoredLocation.hrefs = path => `#${path}`;

/** Connects wouter's routes and links to the app's history. */
export const AppRouter = ({ children }: { children: ReactNode }) => (
  <Router hook={useStoredLocation}>{children}</Router>
);
