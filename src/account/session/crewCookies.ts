import { ignoreElements, tap } from 'rxjs';
import { crewLoginSuccess } from '~/core/actions/crew';
import { logoutComplete } from '~/core/actions/session';
import type { AppEpic } from '~/core/epics/types';
import { deleteCrewCookies, writeCrewCookies } from './cookies';

/** Writes the cookies from which the crew page, outside this app, learns who is signed in. */
export const crewCookiesEpic: AppEpic = action$ =>
  action$.pipe(
    tap(action => {
      if (crewLoginSuccess.match(action)) writeCrewCookies(action.user);
      if (logoutComplete.match(action)) deleteCrewCookies();
    }),
    ignoreElements(),
  );
