import { isAnyOf } from '@reduxjs/toolkit';
import { filter, ignoreElements, tap } from 'rxjs';
import { logoutComplete } from '~/core/actions/session';
import {
  openErrorToast,
  openInfoToast,
  openSuccessToast,
  openWarnToast,
  type ToastColor,
} from '~/core/actions/toasts';
import { FOOTERLESS_ROUTES } from '~/core/constants/routes';
import { TIME_CONSTANTS } from '~/core/constants/time';
import type { AppEpic } from '~/core/epics/types';
import { isFeatureOn } from '~/state/app';
import { currentLocation } from '~/state/router';
import { requestToast } from './toastQueue';

const colors: Record<string, ToastColor> = {
  [openErrorToast.type]: 'error',
  [openInfoToast.type]: 'info',
  [openSuccessToast.type]: 'success',
  [openWarnToast.type]: 'warning',
};

/** Any part of the app can request a toast by dispatching an action. */
const toastSuccess: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(isAnyOf(openErrorToast, openInfoToast, openSuccessToast, openWarnToast)),
    tap(({ type, message, args }) => {
      const color = colors[type] ?? 'info';
      const options = {
        autoClose: TIME_CONSTANTS.FIVE_SECONDS_MS,
        isExcludedrouteMatch: FOOTERLESS_ROUTES.includes(currentLocation(state$.value)),
        ...args,
      };
      // A toast at the upper edge closes after two seconds, so one that has to stay appears at the lower edge.
      const isAtBottom = isFeatureOn('DAILY_PLANNER')(state$.value) || options.autoClose === false;
      requestToast({ message, color, options: isAtBottom ? options : undefined });
    }),
    ignoreElements(),
  );

/** A toast without a time limit would cover the landing page, and the next guest would read it. */
const closeAtSignOut: AppEpic = action$ =>
  action$.pipe(
    filter(logoutComplete.match),
    tap(() => requestToast(null)),
    ignoreElements(),
  );

export const toastEpics: readonly AppEpic[] = [toastSuccess, closeAtSignOut];
