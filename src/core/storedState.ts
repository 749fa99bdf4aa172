/**
 * Persists the Redux state as one entry of the local storage, with one field for each slice. Writes are batched,
 * because serializing the full state takes too long to do after every tap.
 */
import { FORM_NAMES } from './constants/forms';
import { isRecord } from './helpers/records';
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

const FORMS_NEVER_STORED: readonly string[] = [
  // Together these values are the credentials of a keycard sign-in.
  FORM_NAMES.SIMPLE_LOGIN_VERIFY_DETAILS,
  // A billing address and an acceptance of the terms hold for one purchase.
  FORM_NAMES.MASTERCARD_PAYMENT,
  FORM_NAMES.CART_TERMS,
  // Three forms share this name, and their values hold for one restaurant.
  FORM_NAMES.RESERVE_DINING,
  // The chosen slot belongs to one treatment.
  FORM_NAMES.BOOK_TREATMENT,
];

/** The check-in forms serve every guest of a booking in turn, so stored values could open for the wrong one. */
const CHECK_IN_FORM = /OLCI|^VERIFY_/;

/**
 * Only a form's values are stored. Old errors and touched flags would otherwise show when the form opens again, and
 * a form with stored initial values would ignore what is typed or the initial values of its screen.
 */
const enteredValues = (forms: Slice) => {
  const stored = Object.entries(forms).filter(
    ([name]) => !FORMS_NEVER_STORED.includes(name) && !CHECK_IN_FORM.test(name),
  );
  const entered = stored.map(([name, form]) => {
    const { initial, values } = form as Slice;
    // Without its initial values, the feedback form would replace the guest's draft with them.
    return [name, name === FORM_NAMES.FEEDBACK ? { initial, values } : { values }];
  });
  return omitSecrets(Object.fromEntries(entered));
};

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
  form: enteredValues,
  // A query may hold a secret too.
  router: router => maskSecrets(omitSecrets(router)),
};

const trimSlice = (name: string, slice: unknown) => OMISSIONS[name]?.((slice ?? {}) as Slice) ?? slice;

let pending: Tree | null = null;
let timer: ReturnType<typeof setTimeout> | undefined;
let hasFailed = false;
/** How many steps of the savings have been needed since the start. Each start tries again to store everything. */
let savingSteps = 0;
/** The JSON of each slice as it was last written, so that an unchanged slice is not serialized again. */
const written = new Map<string, { slice: unknown; tickets: string; text: string }>();

const toText = (name: string, slice: unknown, ticketed: readonly unknown[]): string => {
  const tickets = ticketed.join();
  const last = written.get(name);
  if (last && last.slice === slice && last.tickets === tickets) return last.text;
  const stored = STORAGE_SAVINGS.slice(0, savingSteps).reduce(
    (rest, savings) => savings[name]?.(rest as Slice, ticketed) ?? rest,
    trimSlice(name, slice),
  );
  const text = JSON.stringify(stored) ?? 'null';
  written.set(name, { slice, tickets, text });
  return text;
};

/** Writes as much as fits. A failed write leaves the older entry in place. */
const writeEntry = (tree: Tree): void => {
  const ticketed = ticketedEventIds(tree);
  const members = Object.entries(tree).map(
    ([name, slice]) => `${JSON.stringify(name)}:${toText(name, slice, ticketed)}`,
  );
  try {
    localStorage.setItem(ENTRY, `{${members.join(',')}}`);
  } catch (error) {
    const savings = STORAGE_SAVINGS[savingSteps];
    if (!savings) throw error;
    savingSteps++;
    for (const name of Object.keys(savings)) written.delete(name);
    writeEntry(tree);
  }
};

const logOnce = (error: unknown) => {
  if (!hasFailed) logApp('The state could not be stored', error);
  hasFailed = true;
};

/**
 * Writes the pending changes. If not even the smallest state fits into the storage, the app keeps running and tries
 * again with the next change.
 */
export const flushStoredState = () => {
  clearTimeout(timer);
  timer = undefined;
  if (!pending) return;
  try {
    writeEntry(pending);
    pending = null;
    hasFailed = false;
  } catch (error) {
    logOnce(error);
  }
};

export const storeState = (tree: Tree) => {
  pending = { ...tree };
  timer ??= setTimeout(flushStoredState, GATHER_MS);
};

export const purgeStoredState = () => {
  clearTimeout(timer);
  timer = undefined;
  pending = null;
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
    return Object.fromEntries(members.map(([name, member]) => [name, trimSlice(name, parseMember(member))]));
  } catch (error) {
    logApp('The stored state could not be read', error);
    return undefined;
  }
};
