import { ofType } from 'redux-observable';
import { mergeMap } from 'rxjs';
import {
  applicationStart,
  resetState,
  resetStateKeepAuth,
  resetStateOnVersionChange,
  updateNetworkState,
  updateVersion,
} from '~/core/actions/app';
import { verifyTokenAndRefetchUserData } from '~/core/actions/session';
import type { AppAction, AppEpic } from '~/core/epics/types';
import { isInsideBridge } from '~/core/phone/device';
import { userInfoToken } from '~/state/account/account';
import { UNREAD_VERSION } from './appVersion';

const onFirstRun = (version: string): AppAction[] => [
  ...(isInsideBridge() ? [resetState()] : []),
  updateVersion(version),
  applicationStart(),
];

const onUpdate = (version: string, token?: string): AppAction[] => [
  resetStateKeepAuth(),
  // Until the network is known again, screens go by the last one. The home would otherwise open in another phase.
  updateNetworkState('PENDING'),
  updateVersion(version),
  verifyTokenAndRefetchUserData(token ?? ''),
  applicationStart(),
];

/**
 * Resets the stored state if another version of the app has written it. An unreadable version resets nothing
 * and does not replace the known one.
 */
const versionCheckEpic: AppEpic = (action$, state$) => {
  const version = window.APP_VERSION_NUMBER ?? UNREAD_VERSION;
  const lastVersion = state$.value.app.lastVersion;
  return action$.pipe(
    ofType(resetStateOnVersionChange.type),
    mergeMap(() => {
      if (!lastVersion) return onFirstRun(version);
      if (version === lastVersion || version === UNREAD_VERSION) return [];
      if (lastVersion === UNREAD_VERSION) return [updateVersion(version)];
      return onUpdate(version, userInfoToken(state$.value));
    }),
  );
};

export const versionEpics: readonly AppEpic[] = [versionCheckEpic];
