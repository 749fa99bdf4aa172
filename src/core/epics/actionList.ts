import type { ActionList, AppAction } from './types';

/** The actions of a list in order, without its empty entries. */
export const flattenActions = (list: ActionList): AppAction[] => {
  if (!list) return [];
  return 'type' in list ? [list] : list.flatMap(flattenActions);
};
