/** A voyage that the guest has booked. Its dates are "yyyyMMdd" strings, or sometimes ISO dates. */
export interface CruiseBooking {
  bookingNumber?: string;
  shipCode?: string;
  shipName?: string;
  sailDate?: string;
  disembarkationDate?: string;
  itineraryEndDate?: string;
  voyageId?: string;
  voyageName?: string;
}

/** The guest's current or next booking. `currentCruise` is set once it is under way. */
export interface NextBooking extends CruiseBooking {
  currentCruise?: true;
}

export interface BookingsByTime {
  past: readonly CruiseBooking[];
  current: readonly CruiseBooking[];
  future: readonly CruiseBooking[];
}

export interface BoardingPass {
  charter?: boolean;
  checkinComplete?: boolean;
  cruiseTour?: boolean;
  diningConfirmed?: boolean;
  preCruiseTransferIncluded?: boolean;
  postCruiseTransferIncluded?: boolean;
  priorityBoarding?: boolean;
  agencyInfo?: string;
  bookingNumber?: string;
  diningDescription?: string;
  disembarkDateTime?: string;
  disembarkPier?: string;
  disembarkPort?: string;
  disembarkPortCode?: string;
  embarkDateTime?: string;
  embarkPier?: string;
  embarkPort?: string;
  embarkPortCode?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  title?: string;
  corvelId?: string;
  corvelLevel?: string;
  glacenId?: string;
  numberCruiseNights?: string;
  numberFormalNights?: string;
  paxSequenceNumber?: string;
  preCruiseTransferDescription?: string;
  postCruiseTransferDescription?: string;
  sailDateTime?: string;
  shipName?: string;
  stateroomNumber?: string;
  stateroomCategory?: string;
  stateroomDeck?: string;
  voyageName?: string;
  voyageNumber?: string;
  /** When the pass arrived, by the phone's clock in milliseconds. */
  timeUpdated?: number;
}
