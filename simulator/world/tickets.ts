/** A booking that reached the cloud and waits for the ship's decision. */
export interface Ticket {
  id: string;
  type: 'DINING' | 'EXCURSIONS' | 'MYEVENTS';
  /** The body and the path of the booking request. */
  request: object;
  path: string;
  /** The ids of the guests whom the booking is for. */
  userList: readonly string[];
  /** The ISO date of the booking: the decided ticket brings that day's schedule. */
  date: string;
  /** Makes the booking and returns the ship's reply, or throws a `Refusal`, which declines the ticket. */
  book(): object;
  issuedAt: number;
  outcome?: { requestStatus: 'CONFIRMED' | 'DECLINED'; response: object };
}

/** The app polls at once and then every 30 seconds. A test sets `decideAfterMs` to 0 to be answered at once. */
export const createTickets = () => ({ decideAfterMs: 20_000, issued: [] as Ticket[] });
