import { byFleetCode } from '~/settings';

/** Where each fleet's pages begin on the content server. */
export const CONTENT_ROOTS = { JEX: 'jex', QEL: 'main', VOQ: 'voquenne' } as const;

export const pageRoot = byFleetCode(CONTENT_ROOTS);

/** The content root of the expedition programme, which all fleets share. */
export const EXPEDITION_ROOT = 'trekora';
