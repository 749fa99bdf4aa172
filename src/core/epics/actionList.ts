import type { ActionList, AppAction } from './types';

/** Flattens a nested action list in order, and drops its falsy entries. */
export const flattenActions = (list: ActionList): AppAction[] => {
  if (!list) return [];
  return 'type' in list ? [list] : list.flatMap(flattenActions);
};
