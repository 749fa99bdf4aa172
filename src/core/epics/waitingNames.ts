import { doneWaitingFor, startWaitingFor } from '../actions/app';
import type { AppAction } from './types';

/**
 * The names that one epic's requests hold on the waiting list. Its reducer forgets a name at the first
 * release, so a name that several requests share is released with the last of them.
 */
export const createWaitingNames = () => {
  const holders = new Map<string, number>();
  return {
    hold(name: string): AppAction {
      holders.set(name, (holders.get(name) ?? 0) + 1);
      return startWaitingFor(name);
    },
    release(name: string): AppAction[] {
      const left = (holders.get(name) ?? 0) - 1;
      if (left > 0) holders.set(name, left);
      else holders.delete(name);
      return left === 0 ? [doneWaitingFor(name)] : [];
    },
    releaseAll(): AppAction[] {
      const names = [...holders.keys()];
      holders.clear();
      return names.map(doneWaitingFor);
    },
  };
};
