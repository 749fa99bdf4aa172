import type { LayoutSection, LinkItem } from './content';

interface Cruise101Link {
  linkLabel?: string;
  linkDestination?: string;
}

export interface Cruise101Item extends Cruise101Link {
  title?: string;
  icon?: string;
  /** HTML. */
  copy?: string;
  order?: number;
  highlightedSection?: Cruise101Link & {
    highlightedTitle?: string;
    highlightedCopy?: string;
    highlightedIcon?: string;
  };
}

export interface Cruise101Entry {
  id: string;
  name?: string;
  data: { title?: string; items?: readonly Cruise101Item[] };
}

export interface Deal {
  image?: { src?: string; alt?: string };
  /** Only while the deal has no picture; otherwise the text is the picture's `alt`. */
  altText?: string;
  urlLink?: string;
  startDate?: string;
  endDate?: string;
}

/** Daily amounts in dollars. */
export interface CrewContribution {
  standardContribution: number;
  suiteContribution: number;
}

/** A text of the home screen, for the phases of the cruise that `category` names. */
export interface CopyBlock {
  category?: readonly string[];
  copyBlockTitle?: string;
  /** HTML. */
  copy?: string;
  urlLink?: string;
  urlTitle?: string;
}

/** The home screen's content. The records are keyed by cruise phase. */
export interface HomepageState {
  crewAppreciation: Readonly<Record<string, CrewContribution>>;
  cruise101: readonly Cruise101Entry[];
  /** When the Wi-Fi guide was last opened, as an ISO string. */
  triggerWifiGuide: string | null;
  config: Readonly<Record<string, { name?: string; content?: readonly LayoutSection[] }>>;
  offersCarousel: readonly { name?: string; data: readonly Deal[] }[];
  overflowCarousel: readonly {
    category?: readonly string[];
    elements: readonly { sectionItems?: readonly LinkItem[] }[];
  }[];
  copyBlock: readonly CopyBlock[];
}

/** A time relative to the first or the last day of a booking. */
export interface GuestActionMoment {
  active?: string;
  days?: number;
  time?: string;
}

export interface GuestAction {
  icon?: string;
  label?: string;
  link?: string;
  on?: GuestActionMoment;
  off?: GuestActionMoment;
}

/** Menu entries by booking situation and content id. */
export type GuestActions = Readonly<Record<string, Readonly<Record<string, readonly GuestAction[]>>>>;
