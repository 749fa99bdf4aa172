import { FLEET_CODE } from '~/settings';
import { isRecord } from '../helpers/records';
import { MASK } from '../mask';

/**
 * Actions and request paths hold what guests have typed or scanned: names, birth dates, chat messages, the numbers of
 * keycards. An error report therefore leaves out everything that is not listed here.
 */
const HARMLESS_FIELDS = [
  'departureID',
  'eventId',
  'restaurantCode',
  'restaurantKey',
  'status',
  'treatmentId',
] as const;

/** An id may come from a link, which can hold any text. */
const isCode = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && /^[\w-]{1,40}$/.test(value));

/** The type of an action with its harmless fields, whether they lie in the payload or beside it. */
const harmlessFields = (action: unknown) => {
  if (!isRecord(action)) return undefined;
  const fields = { ...(isRecord(action.payload) && action.payload), ...action };
  const kept = HARMLESS_FIELDS.filter(name => isCode(fields[name])).map(name => [name, fields[name]]);
  return { type: action.type, ...Object.fromEntries(kept) };
};

/** The words of a path begin with a small letter. Numbers, codes and encoded texts are values. */
const isWord = (segment: string) => /^([a-z][a-zA-Z-]*|v[\d.]+)?$/.test(segment) || segment === FLEET_CODE;

/** The request's path without its values and its query. */
const harmlessPath = (apiPath: unknown) =>
  typeof apiPath === 'string'
    ? apiPath
        .replace(/\?.*/s, '')
        .split('/')
        .map(segment => (isWord(segment) ? segment : MASK))
        .join('/')
    : undefined;

/** Returns what may be reported of a parameter. */
export const harmlessParameter = (name: string, value: unknown): unknown => {
  switch (name) {
    case 'action':
    case 'response':
      return harmlessFields(value);
    case 'apiPath':
      return harmlessPath(value);
    default:
      return value;
  }
};
