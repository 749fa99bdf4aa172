/*
 * Emits the action inside each delayAction after its delay, 0 ms by default; mergeMap lets
 * overlapping delays all finish.
 */
import { filter, map, mergeMap, timer } from 'rxjs';
import { delayAction } from '~/core/actions/app';
import type { AppEpic } from '~/core/epics/types';

const delayActionEpic: AppEpic = action$ =>
  action$.pipe(
    filter(delayAction.match),
    mergeMap(({ payload: { action, delay = 0 } }) => timer(delay).pipe(map(() => action))),
  );

export const delayedActionEpics: readonly AppEpic[] = [delayActionEpic];
