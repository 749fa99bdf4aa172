import { doneWaitingFor, startWaitingFor } from '../actions/app';

const WAITING: readonly string[] = [startWaitingFor.type, doneWaitingFor.type];

/** What an error report tells about the moments before: the last ten actions, the newest first. */
export const formatLastActions = (actionLog: readonly string[]): string =>
  actionLog
    .filter(type => !WAITING.includes(type))
    .slice(-10)
    .reverse()
    .join(', ');
