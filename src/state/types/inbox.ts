export interface InboxMessage {
  id: string;
  type?: string;
  title?: string;
  body?: string;
  read?: boolean;
  /** ISO date-times in UTC. */
  created?: string;
  modified?: string;
  /** ISO date-times on the ship's clock. */
  deliverTime?: string;
  sentShipDateTime?: string;
  /** A route; survey reminders carry their link with its text. */
  link?: string | { url?: string; text?: string };
  /** A JSON string. */
  attachment?: string;
  /** Marks a survey message, which also has the `name` of its tour. */
  shorex?: boolean;
  name?: string;
}

/** A gift offer's message with what its attachment says, as the offer's screen receives it. */
export interface InboxOffer extends InboxMessage {
  offerId?: string;
  /** The last day of the offer, as an ISO date. */
  expirationDate?: string;
  status?: 'ACTIVE' | 'EXPIRED';
}

export interface InboxState {
  messages: Readonly<Record<string, InboxMessage>>;
  /** When the guest last closed the banner about switched-off notifications, in milliseconds. */
  notificationsDisableTime: number;
  /** Whether the last load failed. */
  hasFailed: boolean;
}

/** A notice that editors schedule around a voyage. */
export interface PrebookingNotice {
  id: string;
  data: {
    /** "DATE", "EMBARKATION" or "DISEMBARKATION". */
    from?: string;
    date?: string;
    days?: number;
    time?: string;
    title?: string;
    message?: string;
    link?: string;
  };
}
