import { ignoreElements, tap } from 'rxjs';
import { crewLoginSuccess } from '~/core/actions/crew';
import { logoutComplete } from '~/core/actions/session';
import type { AppEpic } from '~/core/epics/types';
import { deleteCrewCookies, writeCrewCookies } from '~/core/helpers/cookies';

/** Tells the crew's own page, which lies outside this app, who has signed in. */
export const crewCookiesEpic: AppEpic = action$ =>
  action$.pipe(
    tap(action => {
      if (crewLoginSuccess.match(action)) writeCrewCookies(action.user);
      if (logoutComplete.match(action)) deleteCrewCookies();
    }),
    ignoreElements(),
  );
