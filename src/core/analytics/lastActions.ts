import { doneWaitingFor, startWaitingFor } from '../actions/app';

const WAITING: readonly string[] = [startWaitingFor.type, doneWaitingFor.type];

/** Formats the last ten actions for an error report, newest first. */
export const formatLastActions = (actionLog: readonly string[]): string =>
  actionLog
    .filter(type => !WAITING.includes(type))
    .slice(-10)
    .reverse()
    .join(', ');
