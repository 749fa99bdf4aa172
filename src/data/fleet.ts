import { FLEET_CODE, type FleetCode } from '~/settings';

/** One fleet's hosts, phone numbers and names, which texts, links and screens refer to. */
export interface FleetSettings {
  /** The line's name in full, as terms and formal texts write it. */
  lineName: string;
  /** The company behind the line with its registration, for the terms that name it. */
  operator: string;

  /** The public web site, as guests read it ("qelmara.example") and as links need it. */
  siteName: string;
  siteUrl: string;
  /** The site where guests book, pay and check in before the cruise. */
  bookingSiteName: string;
  bookingSiteUrl: string;
  /** The ship's own internet portal, and its page of sites that cost nothing. */
  internetPortalUrl: string;
  freeSitesUrl: string;
  photoSiteUrl: string;
  newsReaderUrl: string;

  emails: {
    /** The address for questions about a guest's name, member number or date of birth. */
    loyalty: string;
    information: string;
    onboardBilling: string;
    accountDeletion: string;
  };
  /** Telephone numbers. Those ending in `Abroad` are for calls from outside the line's home country. */
  phones: {
    reservations: string;
    reservationsAbroad: string;
    loyalty: string;
    loyaltyAbroad: string;
  };
  /** What a guest dials on the ship's telephones. */
  extensions: { dining: string; guestServices: string; spa: string };

  venues: {
    /** Where guests find the guest services staff. */
    guestServices: string;
    excursionsDesk: string;
    spa: string;
    coffeeBar: string;
    cafe: string;
    poolGrill: string;
  };
  /** The printed programme of the day. */
  dailyProgram: string;
  weightUnit: 'lbs' | 'kg';

  /** The ship that the fleet map shows to a guest who is on none. */
  defaultShipCode: string;
  /** The expedition ships, which have no formal evenings and have regulatory documents of their own. */
  expeditionShipCodes: readonly string[];
  /** Ships that hold formal evenings. */
  formalShipCodes: readonly string[];
  /** How the fleet-status service names the line. */
  companyCode: string;
  /** Ids in the two app stores. */
  stores: { apple: string; google: string };
}

export const fleetSettings: Record<FleetCode, FleetSettings> = {
  QEL: {
    lineName: 'Qelmara Line',
    operator: 'Qelmara Line Ltd.',
    siteName: 'qelmara.example',
    siteUrl: 'https://www.qelmara.example',
    bookingSiteName: 'book.qelmara.example',
    bookingSiteUrl: 'https://book.qelmara.example',
    internetPortalUrl: 'https://portal.qelmara.example',
    freeSitesUrl: 'https://portal.qelmara.example/free-sites',
    photoSiteUrl: 'https://photos.qelmara.example',
    newsReaderUrl: 'https://newsreader.example/qelmara',
    emails: {
      loyalty: 'corvel@qelmara.example',
      information: 'info@qelmara.example',
      onboardBilling: 'onboardbilling@qelmara.example',
      accountDeletion: 'privacy@qelmara.example',
    },
    phones: {
      reservations: '1-617-555-0142',
      reservationsAbroad: '+1-617-555-0143',
      loyalty: '1-617-555-0144',
      loyaltyAbroad: '+1-617-555-0145',
    },
    extensions: { dining: '92', guestServices: '90', spa: '94' },
    venues: {
      guestServices: 'Guest Services',
      excursionsDesk: 'Shore Excursions desk',
      spa: 'Silverleaf Spa',
      coffeeBar: 'Lantern Coffee Bar',
      cafe: 'Tovren Café',
      poolGrill: 'Sunline Grill',
    },
    dailyProgram: 'Daily Program',
    weightUnit: 'lbs',
    defaultShipCode: 'AV',
    expeditionShipCodes: [],
    formalShipCodes: [],
    companyCode: 'Q',
    stores: { apple: '9999999901', google: 'example.qelmara.helmcast' },
  },
  VOQ: {
    lineName: 'Voquenne Cruise Line',
    operator: 'Voquenne Cruise Line Ltd.',
    siteName: 'voquenne.example',
    siteUrl: 'https://www.voquenne.example',
    bookingSiteName: 'book.voquenne.example',
    bookingSiteUrl: 'https://book.voquenne.example',
    internetPortalUrl: 'https://portal.voquenne.example',
    freeSitesUrl: 'https://portal.voquenne.example/free-sites',
    photoSiteUrl: 'https://photos.voquenne.example',
    newsReaderUrl: 'https://newsreader.example/voquenne',
    emails: {
      loyalty: 'club@voquenne.example',
      information: 'info@voquenne.example',
      onboardBilling: 'onboardaccounts@voquenne.example',
      accountDeletion: 'privacy@voquenne.example',
    },
    phones: {
      reservations: '1-212-555-0161',
      reservationsAbroad: '+1-212-555-0162',
      loyalty: '1-212-555-0163',
      loyaltyAbroad: '+1-212-555-0164',
    },
    extensions: { dining: '5020', guestServices: '5000', spa: '5040' },
    venues: {
      guestServices: 'Voquenne Plaza',
      excursionsDesk: 'Voquenne Plaza',
      spa: 'Spa & Wellness with Dr. Osric Dravik',
      coffeeBar: 'Plaza Coffee Bar',
      cafe: 'The Orangery Café',
      poolGrill: 'The Awning Grill',
    },
    dailyProgram: 'Voquenne Herald',
    weightUnit: 'lbs',
    defaultShipCode: 'VA',
    expeditionShipCodes: ['VM', 'VP'],
    formalShipCodes: ['VA', 'VC', 'VL', 'VS', 'VN'],
    companyCode: 'V',
    stores: { apple: '9999999902', google: 'example.voquenne.quillon' },
  },
  JEX: {
    lineName: 'Jexley Cruises',
    operator: 'Jexley Cruises Pty Ltd (ABN 48 602 317 954)',
    siteName: 'jexley.example',
    siteUrl: 'https://www.jexley.example',
    bookingSiteName: 'book.jexley.example',
    bookingSiteUrl: 'https://book.jexley.example',
    internetPortalUrl: 'https://portal.jexley.example',
    freeSitesUrl: 'https://portal.jexley.example/free-sites',
    photoSiteUrl: 'https://photos.jexley.example',
    newsReaderUrl: 'https://newsreader.example/jexley',
    emails: {
      loyalty: 'members@jexley.example',
      information: 'info@jexley.example',
      onboardBilling: 'onboardaccounts@jexley.example',
      accountDeletion: 'privacy@jexley.example',
    },
    phones: {
      reservations: '1300 975 707',
      reservationsAbroad: '+61 2 5550 0171',
      loyalty: '1300 975 708',
      loyaltyAbroad: '+61 2 5550 0172',
    },
    extensions: { dining: '88', guestServices: '80', spa: '84' },
    venues: {
      guestServices: 'Jexley Square',
      excursionsDesk: 'Shore Tours Desk',
      spa: 'Spa & Wellness',
      coffeeBar: 'Bean & Tide',
      cafe: 'The Corner Café',
      poolGrill: 'The Snapper Shack',
    },
    dailyProgram: 'Today Aboard',
    weightUnit: 'kg',
    defaultShipCode: 'CW',
    expeditionShipCodes: [],
    formalShipCodes: [],
    companyCode: 'J',
    stores: { apple: '9999999903', google: 'example.jexley.app' },
  },
};

/** The settings of this build's fleet. An unknown fleet code falls back to QEL. */
export const fleet: FleetSettings = fleetSettings[FLEET_CODE] ?? fleetSettings.QEL;
