import type { Middleware } from '@reduxjs/toolkit';
import { showInApp } from '~/app/testing/showInApp';
import type { AppAction } from '~/core/epics/types';
import { DiningRoutes } from '../DiningRoutes';

/** Shows the dining section at a path, in a box of the height that the app's frame would give it. */
export const showDining = (path: string, past: readonly AppAction[], middleware?: readonly Middleware[]) =>
  showInApp(
    <div style={{ height: '100vh' }}>
      <DiningRoutes />
    </div>,
    { path, past, middleware },
  );
