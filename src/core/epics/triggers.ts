/** The handling of triggering actions that reads and writes share. */
import type { StateObservable } from 'redux-observable';
import { filter, map, mergeMap, type Observable, switchMap, take } from 'rxjs';
import type { RootState } from '~/state/types/root';
import { applicationResume, updateNetworkState } from '../actions/app';
import { epicError } from '../actions/errors';
import { NETWORK_STATES } from '../constants/states';
import type { ActionMatcher, ActionOf, RequestConfig, TriggerOptions } from './requestEpicConfig';
import type { AppAction, EpicDependencies } from './types';

export const matchesOneOf =
  <Creator extends ActionMatcher>(creators: readonly Creator[]) =>
  (action: AppAction): action is ActionOf<Creator> =>
    creators.some(creator => creator.match(action));

export const resolvePath = <Action>(
  { apiPath }: Pick<RequestConfig<Action, never>, 'apiPath'>,
  action: Action,
  state: RootState,
  dependencies: EpicDependencies,
) => (typeof apiPath === 'string' ? apiPath : apiPath(action, state, dependencies));

/** Emits the action as soon as its `delayWhen` holds. */
export const whenReady = <Action>(
  { delayWhen }: TriggerOptions<Action>,
  action: Action,
  state$: StateObservable<RootState>,
  dependencies: EpicDependencies,
) =>
  state$.pipe(
    filter(state => delayWhen?.(action, state, dependencies) !== false),
    take(1),
    map(() => action),
  );

/** A `delayWhen` for a request that names the ship, such as a content search whose root is the ship code. */
export const shipCodeIsKnown = (_action: unknown, state: RootState) => Boolean(state.ship.code);

/** A `delayWhen` for what depends on the server that the phone reaches. It waits while the network is checked. */
export const networkIsChecked = (_action: unknown, { app }: RootState) =>
  app.network !== NETWORK_STATES.PENDING;

export const isFailureOf =
  (epic: string) =>
  (action: AppAction): action is ReturnType<typeof epicError> =>
    epicError.match(action) && action.payload.epic === epic;

/**
 * A phone's Wi-Fi may join only after the reads that follow a resume. When one of them has missed the ship, this emits as
 * soon as the ship is reached, once for each resume.
 */
export const shipReachedAfter = (action$: Observable<AppAction>, isMiss: (action: AppAction) => boolean) =>
  action$.pipe(
    filter(applicationResume.match),
    switchMap(() =>
      action$.pipe(
        filter(isMiss),
        take(1),
        mergeMap(() => action$),
        filter(action => updateNetworkState.match(action) && action.payload === NETWORK_STATES.SHIP),
        take(1),
      ),
    ),
  );
