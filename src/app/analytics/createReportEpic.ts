import { ignoreElements, tap } from 'rxjs';
import type { ActionMatcher, ActionOf } from '~/core/epics/requestEpicConfig';
import type { AppAction, AppEpic, EpicDependencies } from '~/core/epics/types';
import type { RootState } from '~/state/types/root';

type Report<Action> = (action: Action, state: RootState, dependencies: EpicDependencies) => void;
type ReportRule = Report<AppAction>;

/** Creates a rule that reports every action of the given creators. */
export const on =
  <Creator extends ActionMatcher>(
    creators: readonly Creator[],
    report: Report<ActionOf<Creator>>,
  ): ReportRule =>
  (action, ...context) => {
    if (creators.some(creator => creator.match(action))) report(action as ActionOf<Creator>, ...context);
  };

/** Creates an epic that emits no actions. It only sends the rules' reports to the analytics service. */
export const createReportEpic =
  (rules: readonly ReportRule[]): AppEpic =>
  (action$, state$, dependencies) =>
    action$.pipe(
      tap(action => {
        for (const report of rules) report(action, state$.value, dependencies);
      }),
      ignoreElements(),
    );
