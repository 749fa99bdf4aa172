import { merge, share } from 'rxjs';
import { withholdLateReplies } from './lateReplies';
import type { AppEpic } from './types';
import { wrapEpic } from './wrapEpic';

/** Combines epics into one. Each action reaches them in the order of the array. */
export const combineEpics =
  (epics: readonly AppEpic[]): AppEpic =>
  (action$, state$, dependencies) => {
    const shared$ = action$.pipe(share());
    const guarded = withholdLateReplies(dependencies, state$);
    return merge(...epics.map(epic => wrapEpic(epic)(shared$, state$, guarded)));
  };
