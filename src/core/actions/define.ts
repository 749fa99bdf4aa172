/**
 * An action creator whose data is in named fields beside `type`. It exposes its type and a type guard:
 * `startTides.type`, `startTides.match(action)`. Redux Toolkit's `createAction` does the same for actions with a
 * `payload`. Reducers and epics accept both.
 */
export interface FlatActionCreator<Type extends string, Args extends unknown[], Fields extends object> {
  (...args: Args): { type: Type } & Fields;
  type: Type;
  match(action: unknown): action is { type: Type } & Fields;
}

type NoFields = Record<never, never>;

export function defineAction<Type extends string>(type: Type): FlatActionCreator<Type, [], NoFields>;
export function defineAction<Type extends string, Args extends unknown[], Fields extends object>(
  type: Type,
  fields: (...args: Args) => Fields,
): FlatActionCreator<Type, Args, Fields>;
export function defineAction<Type extends string>(
  type: Type,
  fields: (...args: unknown[]) => object = () => ({}),
) {
  return Object.assign((...args: unknown[]) => ({ type, ...fields(...args) }), {
    type,
    match: (action: unknown) => (action as { type?: unknown } | null)?.type === type,
  });
}

/** The fields of an action that reports a failure. */
export const withError = (error: unknown) => ({ error });
