/**
 * What the stored state leaves out, step by step, while it does not fit into the local storage. A branch that is left
 * out has its initial value after a restart, so it counts as not loaded.
 */
import type { AccountState } from '~/state/types/account';
import type { CruiseState } from '~/state/types/cruise';
import type { ShipEvent, TicketedDiningEvent } from '~/state/types/events';

type Slice = Readonly<Record<string, unknown>>;

/** The ids of the events for which the guest has tickets. */
export const ticketedEventIds = ({ account }: Slice): readonly unknown[] =>
  (account as Partial<AccountState> | undefined)?.schedule?.XDINING_EVENT?.map(({ event }) => event?.id) ??
  [];

const keeping =
  (isKept: (name: string) => boolean) =>
  (slice: Slice): Slice =>
    Object.fromEntries(Object.entries(slice).filter(([name]) => isKept(name)));

const without = (...names: readonly string[]) => keeping(name => !names.includes(name));
const only = (...names: readonly string[]) => keeping(name => names.includes(name));

/** A ticket shows only while the programme holds its event, so these events stay. */
const withoutProgramme = (cruise: Slice, ticketed: readonly unknown[]): Slice => {
  const { allCruiseEvents = [] } = cruise as Partial<CruiseState>;
  return {
    ...without('eventActivities', 'hasLoadedEvents')(cruise),
    allCruiseEvents: allCruiseEvents.filter(({ eventId, id }: Partial<ShipEvent & TicketedDiningEvent>) =>
      ticketed.includes(eventId ?? id),
    ),
  };
};

type Saving = (slice: Slice, ticketed: readonly unknown[]) => Slice;

/**
 * Each step adds to those before it, and names the slices that it makes smaller. The largest branches go first. Only
 * what can be loaded again may go, and never what a guest needs without a network: the account and the tickets.
 */
export const STORAGE_SAVINGS: readonly Readonly<Record<string, Saving>>[] = [
  { cruise: without('allCruiseShorex') },
  { cruise: withoutProgramme },
  { fleet: without('map') },
  { cruise: only('allCruiseEvents', 'itinerary'), fleet: () => ({}), chat: only('notified') },
];
