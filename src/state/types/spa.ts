export interface SpaTreatment {
  id: string;
  name: string;
  /** HTML. */
  description: readonly string[];
  price?: string;
  duration?: string;
  howToBook?: string | null;
  treatmentImageUrl?: string | null;
  treatmentImageAltText?: string | null;
  shipCodeSF?: string;
  /** Only what the shop sells has terms, which may be empty. */
  contractTerms?: string;
}

export interface SpaService {
  title: string;
  serviceGroup: string;
  sortOrder?: number;
  serviceImageUrl?: string | null;
  serviceImageAltText?: string | null;
  treatments: readonly SpaTreatment[];
}

export interface SpaTimeSlot {
  /** Hours and minutes without a leading zero: 930 is half past nine. */
  startTime: number | string;
  price?: number | string;
  bestPrice?: boolean;
  resHoldId?: string | number;
  /** Minutes. */
  guestDuration?: number;
}

export interface SpaAvailability {
  date?: string;
  timeSlots?: readonly SpaTimeSlot[];
}

/** What the shop sells before sailing. It sends no pictures. */
export interface SpaOffer {
  categories?: readonly Pick<SpaService, 'title' | 'serviceGroup'>[];
  /** By category, for those that have been opened. */
  treatments?: Readonly<Record<string, readonly SpaTreatment[]>>;
}

export interface SpaState {
  /** The content document's categories, whose prices hold on board. */
  services: readonly SpaService[];
  offer?: SpaOffer;
  /** The slots of the treatment that is being booked, by ISO date. */
  selectedAvailability: Readonly<Record<string, SpaAvailability>>;
  isBookable?: boolean;
  /** A request for treatments or slots failed, and no treatment list has arrived since. */
  hasLoadFailed?: boolean;
  headerImageUrl?: string;
  headerImageAltText?: string;
  headerDescription?: string;
}

/** A category as the spa API sends it. */
export interface OfferedSpaCategory {
  categoryId: string;
  categoryName?: string;
}

/** A treatment as the spa API sends it. */
export interface OfferedSpaTreatment {
  treatmentId: number | string;
  name?: string;
  description?: string;
  guestDuration?: number;
  lowestPriceAvailable?: number | string | null;
  contractTerms?: string;
  shipCode?: string;
}
