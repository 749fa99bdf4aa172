import { merge, share } from 'rxjs';
import { withholdLateReplies } from './lateReplies';
import type { AppEpic } from './types';
import { wrapEpic } from './wrapEpic';

/** One epic that runs all of these side by side. Each sees an action after those that stand before it. */
export const combineEpics =
  (epics: readonly AppEpic[]): AppEpic =>
  (action$, state$, dependencies) => {
    const shared$ = action$.pipe(share());
    const guarded = withholdLateReplies(dependencies, state$);
    return merge(...epics.map(epic => wrapEpic(epic)(shared$, state$, guarded)));
  };
