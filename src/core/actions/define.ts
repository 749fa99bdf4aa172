/**
 * A creator of actions whose data lies in named fields beside `type`. It is also its own type and its
 * own test: `startTides.type`, `startTides.match(action)`. The toolkit's `createAction` offers the same
 * for actions that carry `payload`; reducers and epics take either.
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
