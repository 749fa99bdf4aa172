import type { RootState } from '~/state/types/root';
import type { RequestFailure, RequestOptions } from '../api/types';
import type { WaitingKey } from '../constants/waiting';
import type { ActionList, AppAction, EpicDependencies } from './types';

/** An action creator, as the factory sees it: the test for its own actions. */
export interface ActionMatcher<Action extends AppAction = AppAction> {
  match(action: unknown): action is Action;
}

/** The action that a creator makes. */
export type ActionOf<Creator> = Creator extends ActionMatcher<infer Action> ? Action : never;

export type RequestType =
  'getJson' | 'postJson' | 'putJson' | 'deleteJson' | 'getJsonAem' | 'postJsonAem' | 'getContentJson';

type FromAction<Action, Result> = (
  action: Action,
  state: RootState,
  dependencies: EpicDependencies,
) => Result;

type FromOutcome<Outcome, Action> = (
  outcome: Outcome,
  state: RootState,
  action: Action,
  dependencies: EpicDependencies,
) => ActionList;

export interface Throttle {
  /** Milliseconds after an action in which further ones are dropped: 5 seconds when left out, none with 0. */
  time?: number | null;
  /** Whether the first action passes at once: true when left out. */
  leading?: boolean;
  /** Whether the last action that was dropped passes in the end: false when left out. */
  trailing?: boolean;
  /** A failure ends the window, so that "Try Again" goes out at once. */
  untilFailure?: boolean;
  /**
   * Takes the place of `time`: asks for a path again only when its last success is this many milliseconds
   * old; true means two minutes. An action with `force` passes anyway, one with `delay` brings its own age.
   */
  throttleUrlTime?: number | boolean;
}

/** How one action becomes a request, and what its outcome emits. */
export interface RequestConfig<Action, Reply> {
  /** The epic's name in error reports. */
  name: string;
  /** `getJson` when left out. */
  type?: RequestType;
  apiPath: string | FromAction<Action, string>;
  apiOptions?: RequestOptions | FromAction<Action, RequestOptions>;
  onStartActionCreator?: FromAction<Action, ActionList>;
  successActionCreator: FromOutcome<Reply, Action>;
  /** Its actions follow the error report, which the factory emits. */
  failureActionCreator?: FromOutcome<RequestFailure, Action>;
  /** Runs for each action that a success or a failure emits. */
  onCompleteEffect?: (
    emitted: AppAction,
    action: Action,
    state: RootState,
    dependencies: EpicDependencies,
  ) => void;
  /** Its actions are made when the request starts, and emitted when it has ended in whatever way. */
  onCompleteActionCreator?: FromAction<Action, ActionList>;
  /** The request's name on the waiting list: the triggering action's type when left out. */
  waitingIdentifier?: WaitingKey | (string & {});
}

export interface TriggerOptions<Action> {
  /** False drops the action. */
  filter?: (action: Action, state: RootState) => boolean;
  /** The action waits until this is true. */
  delayWhen?: FromAction<Action, boolean>;
}

/** A request together with the actions that start and stop it. */
interface EpicConfig<Creator extends ActionMatcher, Reply> extends RequestConfig<ActionOf<Creator>, Reply> {
  triggeringActions: readonly Creator[];
  /** These actions abort the request; "logout" always does. */
  cancellingActions?: readonly ActionMatcher[];
  /** Names the item that an action is about. Requests for different items never drop or replace each other. */
  key?: (action: ActionOf<Creator>) => string;
  /** Runs for every triggering action, even one that is dropped afterwards. */
  onStartEffect?: FromAction<ActionOf<Creator>, void>;
}

export interface RequestEpicConfig<Creator extends ActionMatcher, Reply> extends EpicConfig<Creator, Reply> {
  options?: TriggerOptions<ActionOf<Creator>> & { throttle?: Throttle };
}

export interface WriteEpicConfig<Creator extends ActionMatcher, Reply> extends EpicConfig<Creator, Reply> {
  type: RequestType;
  /** A guest must always learn that a write failed. `isOutcomeUnknown` tells whether the server may have acted. */
  failureActionCreator: FromOutcome<RequestFailure, ActionOf<Creator>>;
  options?: TriggerOptions<ActionOf<Creator>>;
}
