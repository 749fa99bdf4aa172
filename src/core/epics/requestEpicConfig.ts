import type { RootState } from '~/state/types/root';
import type { RequestFailure, RequestOptions } from '../api/types';
import type { WaitingKey } from '../constants/waiting';
import type { ActionList, AppAction, EpicDependencies } from './types';

/** The part of an action creator that the factory needs: its `match` type guard. */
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
  /**
   * For this many milliseconds after an action, further ones are dropped. The default is 5 seconds; 0 turns
   * it off.
   */
  time?: number | null;
  /** Whether the first action passes at once. The default is true. */
  leading?: boolean;
  /** Whether the last dropped action passes when the window ends. The default is false. */
  trailing?: boolean;
  /**
   * A failure ends the window, so that "Try Again" goes out at once. This keeps the window, for a request that would
   * otherwise repeat itself without end.
   */
  keepsAfterFailure?: boolean;
  /** A success ends the window too while this holds, because the server may soon have a newer answer. */
  endsAfterSuccess?: (state: RootState) => boolean;
  /**
   * Replaces `time`: a path is requested again only when its last success is this many milliseconds old; true
   * means two minutes. An action with `force` always passes, and one with `delay` sets its own age.
   */
  throttleUrlTime?: number | boolean;
}

/** How one action becomes a request, and what its outcome emits. */
export interface RequestConfig<Action, Reply> {
  /** The epic's name in error reports. */
  name: string;
  /** The default is `getJson`. */
  type?: RequestType;
  apiPath: string | FromAction<Action, string>;
  apiOptions?: RequestOptions | FromAction<Action, RequestOptions>;
  onStartActionCreator?: FromAction<Action, ActionList>;
  /** `startedAt` is when the request began, in epoch milliseconds. */
  successActionCreator: (
    reply: Reply,
    state: RootState,
    action: Action,
    dependencies: EpicDependencies,
    startedAt: number,
  ) => ActionList;
  /** For a guest who has none of what is asked for, a server may answer 204 or 404. This reply stands for both. */
  emptyReply?: NoInfer<Reply>;
  /** The factory emits these actions after its own error report. */
  failureActionCreator?: FromOutcome<RequestFailure, Action>;
  /** Runs for each action that a success or a failure emits. */
  onCompleteEffect?: (
    emitted: AppAction,
    action: Action,
    state: RootState,
    dependencies: EpicDependencies,
  ) => void;
  /** These actions are created when the request starts, and emitted when it ends, whatever the outcome. */
  onCompleteActionCreator?: FromAction<Action, ActionList>;
  /** The request's name on the waiting list. The default is the triggering action's type. */
  waitingIdentifier?: WaitingKey | (string & {});
}

export interface TriggerOptions<Action> {
  /** The action is dropped if this returns false. */
  filter?: (action: Action, state: RootState) => boolean;
  /** The action waits until this returns true. */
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
  /**
   * These actions make earlier replies out of date. They abort a running request and end the throttle, so the next
   * trigger passes.
   */
  outdatedBy?: readonly ActionMatcher[];
  /** Requests of these triggers wait under the action's own type, so that they cover no screen. */
  quietTriggers?: readonly ActionMatcher[];
  options?: TriggerOptions<ActionOf<Creator>> & { throttle?: Throttle };
}

export interface WriteEpicConfig<Creator extends ActionMatcher, Reply> extends EpicConfig<Creator, Reply> {
  type: RequestType;
  /** A guest must always learn that a write failed. `isOutcomeUnknown` tells whether the server may have acted. */
  failureActionCreator: FromOutcome<RequestFailure, ActionOf<Creator>>;
  /** A write that is answered 404 has failed. */
  emptyReply?: never;
  options?: TriggerOptions<ActionOf<Creator>>;
}
