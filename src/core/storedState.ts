/**
 * Persists the Redux state as one entry of the local storage, with one field for each slice. Writing it takes too long
 * to do after every tap, so changes are gathered, and the incidental ones wait for another.
 */
import { FORM_NAMES, STORED_FORM_NAMES } from './constants/forms';
import { isRecord, withoutKey } from './helpers/records';
import { logApp } from './log';
import { maskSecrets, omitSecrets } from './mask';
import { STORAGE_SAVINGS, ticketedEventIds } from './storageSavings';

const ENTRY = 'persist:root';
const GATHER_MS = 1000;

type Tree = Readonly<Record<string, unknown>>;
type Slice = Readonly<Record<string, unknown>>;

const withoutOnlineCheckInSecrets = ({ olci, ...account }: Slice) => ({
  ...account,
  olci: omitSecrets(olci),
});

/**
 * Only a form's values are stored. Old errors and touched flags would otherwise show when the form opens again, and
 * a form with stored initial values would ignore what is typed or the initial values of its screen.
 */
const enteredValues = (forms: Slice) => {
  const stored = Object.entries(forms).filter(([name]) => Object.hasOwn(STORED_FORM_NAMES, name));
  const entered = stored.map(([name, form]) => {
    const { initial, values } = form as Slice;
    // Without its initial values, the feedback form would replace the guest's draft with them.
    return [name, name === FORM_NAMES.FEEDBACK ? { initial, values } : { values }];
  });
  return omitSecrets(Object.fromEntries(entered));
};

/** Two branches hold the ship's programme, the largest part of a long voyage, as the same array. One is stored. */
const withoutSecondProgramme = (cruise: Slice) =>
  cruise.eventActivities === cruise.allCruiseEvents ? withoutKey(cruise, 'eventActivities') : cruise;

const withSecondProgramme = (cruise: Slice) =>
  cruise.hasLoadedEvents ? { eventActivities: cruise.allCruiseEvents, ...cruise } : cruise;

/** What each slice leaves out of the storage: transient state, and confidential input. */
const OMISSIONS: Readonly<Record<string, (slice: Slice) => unknown>> = {
  app: ({ waiting: _waiting, waitingForCheck: _waitingForCheck, purchasing, barclays, ...app }) => ({
    ...app,
    // The application holds the card session, which gives access to the guest's details.
    ...(isRecord(barclays) && { barclays: { reroute: barclays.reroute } }),
    ...(isRecord(purchasing) && { purchasing: { info: omitSecrets(purchasing.info ?? {}) } }),
  }),
  account: withoutOnlineCheckInSecrets,
  chat: ({ completeUntil, contacts, conversations, messages, notified, opened }) => ({
    completeUntil,
    contacts,
    conversations,
    messages,
    notified,
    opened,
  }),
  cruise: withoutSecondProgramme,
  form: enteredValues,
  // A query may hold a secret too.
  router: router => maskSecrets(omitSecrets(router)),
};

const trimSlice = (name: string, slice: unknown) => OMISSIONS[name]?.((slice ?? {}) as Slice) ?? slice;

/** What changes with every tap, letter or minute. It is written with the next other change, or when the app is left. */
const INCIDENTAL = ['app.pageTitle', 'debug', 'form', 'router', 'ship.time'];

type Members = readonly (readonly [name: string, json: string])[];

/** The state is immutable, so the same object always has the same JSON. */
const known = new WeakMap<object, string>();

const toJson = (value: unknown): string | undefined => {
  if (typeof value !== 'object' || !value) return JSON.stringify(value);
  const json = known.get(value) ?? JSON.stringify(value);
  known.set(value, json);
  return json;
};

const toObject = (members: Members) =>
  `{${members.map(([name, json]) => `${JSON.stringify(name)}:${json}`).join(',')}}`;

let pending: Tree | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let hasFailed = false;
/** How many steps of the savings have been needed since the start. Each start tries again to store everything. */
let savingSteps = 0;
/** The JSON of each branch that is not incidental, as it was last written. */
let written: ReadonlyMap<string, string> = new Map();

/** The branches of each slice, as far as they are stored. */
const serialize = (tree: Tree): readonly (readonly [slice: string, branches: Members])[] => {
  const ticketed = ticketedEventIds(tree);
  return Object.entries(tree).map(([name, slice]) => {
    const stored = STORAGE_SAVINGS.slice(0, savingSteps).reduce(
      (rest, savings) => savings[name]?.(rest, ticketed) ?? rest,
      (trimSlice(name, slice) ?? {}) as Slice,
    );
    const branches = Object.entries(stored).flatMap(([branch, value]) => {
      const json = toJson(value);
      return json === undefined ? [] : [[branch, json] as const];
    });
    return [name, branches];
  });
};

/** Writes as much as fits, and tells whether there was a reason to. A failed write leaves the older entry in place. */
const writeEntry = (tree: Tree, isLeaving: boolean): boolean => {
  const slices = serialize(tree);
  const lasting = new Map(
    slices.flatMap(([slice, branches]) =>
      branches
        .map(([branch, json]) => [`${slice}.${branch}`, json] as const)
        .filter(([path]) => !INCIDENTAL.includes(slice) && !INCIDENTAL.includes(path)),
    ),
  );
  const hasChanged =
    lasting.size !== written.size || [...lasting].some(([path, json]) => written.get(path) !== json);
  if (!hasChanged && !isLeaving) return false;
  try {
    localStorage.setItem(ENTRY, toObject(slices.map(([slice, branches]) => [slice, toObject(branches)])));
    written = lasting;
    return true;
  } catch (error) {
    if (!STORAGE_SAVINGS[savingSteps]) throw error;
    savingSteps++;
    return writeEntry(tree, isLeaving);
  }
};

const logOnce = (error: unknown) => {
  if (!hasFailed) logApp('The state could not be stored', error);
  hasFailed = true;
};

/**
 * If not even the smallest state fits into the storage, the app keeps running and tries again with the next change.
 */
const writePending = (isLeaving: boolean) => {
  clearTimeout(timer);
  timer = undefined;
  if (!pending) return;
  try {
    if (writeEntry(pending, isLeaving)) pending = null;
    hasFailed = false;
  } catch (error) {
    logOnce(error);
  }
};

/** Writes every pending change at once. */
export const flushStoredState = () => writePending(true);

export const storeState = (tree: Tree) => {
  pending = { ...tree };
  timer ??= setTimeout(writePending, GATHER_MS, false);
};

export const purgeStoredState = () => {
  clearTimeout(timer);
  timer = undefined;
  pending = null;
  written = new Map();
  try {
    localStorage.removeItem(ENTRY);
  } catch (error) {
    logOnce(error);
  }
};

/** Earlier versions of the app stored each slice as a JSON string inside the JSON. */
const parseMember = (member: unknown) => (typeof member === 'string' ? JSON.parse(member) : member);

/** Returns undefined when no state is stored, or it cannot be parsed. */
export const readStoredState = (): Tree | undefined => {
  try {
    const text = localStorage.getItem(ENTRY);
    if (!text) return undefined;
    const members = Object.entries(JSON.parse(text) as Tree);
    const tree = Object.fromEntries(
      members.map(([name, member]) => [name, trimSlice(name, parseMember(member))]),
    );
    return isRecord(tree.cruise) ? { ...tree, cruise: withSecondProgramme(tree.cruise) } : tree;
  } catch (error) {
    logApp('The stored state could not be read', error);
    return undefined;
  }
};
