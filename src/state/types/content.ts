/** A file field of a content record: `ref` names an entry of the record's `files`. */
export interface FileRef {
  ref?: string;
}

export interface ContentFile {
  id?: string;
  name?: string;
  path?: string;
}

/** One result of the content search. `data` holds the editor's fields, which differ with the content type. */
export interface ContentRecord<Data = unknown> {
  id: string;
  name: string;
  root?: string;
  path?: string;
  type?: string;
  order?: number;
  data: Data;
  files?: Readonly<Record<string, ContentFile>>;
  /** Referenced records by content path, when the search was asked for them. */
  references?: Readonly<Record<string, ContentRecord>>;
}

export interface ContentLink {
  text?: string;
  url?: string;
  action?: string;
  /** Derived from the other fields. */
  type: 'action' | 'internal' | 'external' | '';
}

export interface ContentPage {
  id: string;
  root?: string;
  headline?: string;
  subhead?: string;
  template?: string;
  /** HTML. */
  body?: string;
  link?: ContentLink;
  image?: { alt?: string; src: string };
}

/** A picture with a label that leads to a route or a web address. */
export interface LinkItem {
  id?: string;
  image?: { src?: string; alt?: string };
  label?: string;
  link?: string;
  status?: string;
}

export interface LayoutSection {
  name?: string;
  /** "SMALL", "MEDIUM" or "LARGE". */
  size?: string;
  action?: { label?: string; link?: string };
  items: readonly LinkItem[];
  /** Home layouts only: the categories of the tiles that join the section. */
  category?: readonly string[];
}

/** A screen that editors lay out. */
export interface ContentLayout {
  name?: string;
  header?: { image?: { src?: string }; text?: string };
  content?: readonly LayoutSection[];
}

export interface HomeLayout extends ContentLayout {
  menu?: { action?: { label?: string; link?: string }; items: readonly string[]; text?: string };
}

export interface HomeTile {
  name?: string;
  category?: string | readonly string[];
  action?: { label?: string; link?: string };
  item: LinkItem;
  data: {
    category?: string | readonly string[];
    image?: FileRef;
    isLandingPageImage?: boolean;
    priority?: string;
    text?: string;
    url?: string;
    url_text?: string;
    /** ISO dates: the tile is shown from the first to the last. */
    startdate?: string;
    enddate?: string;
  };
}

export interface FaqGroup {
  name: string;
  categories: readonly { title?: string; items?: readonly { question: string; answer: string }[] }[];
  isNested: boolean;
}

export interface LifeOnboardTopic {
  id: string;
  title?: string;
  /** HTML. */
  description?: string;
}

export interface LifeOnboardRecord {
  id: string;
  title?: string;
  sections: readonly { id: string; title?: string; topics: readonly LifeOnboardTopic[] }[];
}

export interface OpeningHours {
  startTime?: string;
  endTime?: string;
  open24Hours?: boolean;
  subtext?: string;
  /** Only on overrides: the dates to which they apply, as "yyyy-M-d". */
  dates?: readonly string[];
}

export interface VenueHoursData {
  category?: string;
  venue?: { pathRef?: string };
  /** The venue's name when it has no record of its own. */
  otherVenue?: string;
  defaultHours?: readonly OpeningHours[];
  overrideHours?: readonly OpeningHours[];
  deckNumber?: number | string;
  link?: string;
  venueSubtext?: string;
  sortOrder?: number;
}

export type VenueHours = ContentRecord<VenueHoursData>;

/** An evening's dress code. `manual` is the text that is shown for the code MANUAL. */
export interface DressCodeDay {
  dresscode: string;
  manual?: string;
}

export interface GuidedFeature {
  id: string;
  name?: string;
  path?: string;
  root?: string;
  pages: readonly { pageKey: string; template?: string }[];
}

export interface ScheduledGuidedFeature {
  status: string;
  guidedFeature: { id: string; name?: string };
  from?: string;
  days?: number;
  date?: string;
  time?: string;
}

export interface GuidedFeaturesState {
  active: { featureId: string; scheduleId?: string } | null;
  features: Readonly<Record<string, GuidedFeature>>;
  schedule: Readonly<Record<string, ScheduledGuidedFeature>>;
}
