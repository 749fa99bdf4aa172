import { doneWaitingFor, startWaitingFor } from '../actions/app';
import type { AppAction } from './types';

/**
 * Counts the waiting names that an epic's requests hold. The reducer removes a name at its first release, so
 * a shared name is released only when its last request ends.
 */
export const createWaitingNames = () => {
  const holders = new Map<string, number>();
  return {
    hold(name: string): AppAction {
      holders.set(name, (holders.get(name) ?? 0) + 1);
      return startWaitingFor(name);
    },
    isHeld: (name: string) => holders.has(name),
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
