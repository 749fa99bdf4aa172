import type { FleetSettings } from '~/data/fleet';

export const voqTexts = (_fleet: FleetSettings) => ({
  brand: 'Voquenne',
  appName: 'Quillon',
  logoAltText: 'Voquenne Logo',
  privacyPolicyURL: 'Privacy policy u r l',
  services: 'Menu of Services',
  userID: 'Voquenne Club Number',
  shipPhone: 'shore to ship emergency phone',
  loyaltyLevel: 'Voquenne Club Level',
  topCardTitle: 'Discover The World With Us',
  topCardParagraph: 'Cruise in signature Voquenne style to 17 unique destinations and over 464 ports.',
  viewDestinationsUrl: 'View destinations url',
  homeCarouselTitle: 'Explore Voquenne',
  homeCarouselTitle1: 'Book optional shore excursions for a more immersive destination experience',
  homeCarouselTitle2: 'An appealing choice of dining experiences',
  homeCarouselTitle3: 'Spa & Wellness with Dr. Osric Dravik',
  homeCarouselTitle4: 'A world of onboard activities',
  homeCarouselParagraph1:
    'Our guests travel with us because they want to see, hear, learn and discover new places and experiences. Voquenne has planned tours with this in mind.',
  homeCarouselParagraph2:
    'All dining experiences are complimentary - dine where, when and with whom you choose',
  homeCarouselParagraph3:
    'Voquenne has partnered with Dr. Dravik, a visionary pioneered in integrative medicine, whose groundbreaking research and bestselling books combine physical, social, environmental and spiritual well-being.',
  homeCarouselParagraph4: 'Home carousel paragraph4',
  homeCarouselCTA1: 'Book now',
  homeCarouselCTA2: 'Learn more',
  homeCarouselCTA3: 'Learn More',
  homeCarouselCTA4: 'Learn More',
  currentCruise: 'Current Voyage',
  allAboardLatestInfo:
    'All aboard time subject to change. Confirm most current time at gangway before leaving ship.',
  setSail: 'Welcome',
  happeningOnBoard: 'Happening on board',
  wifiConnectionStep3b: 'Reopen Quillon and enjoy',
  unauth: 'Unauth',
  ageUnauth: 'Only guests age thirteen or older are permitted to register and use Voquenne Quillon.',
  diningCantBeCancelled: 'Dining cant be cancelled',
  shorexCantBeCancelled: 'Shorex cant be cancelled',
  shorexPreCruiseCantBeCancelled: 'Shorex pre cruise cant be cancelled',
  shorexEventCantBeCancelled: 'Shorex event cant be cancelled',
  noEventsComeBackLater: 'We are still planning your extraordinary day, please check back later.',
  noContactsFound:
    "We can't find a guest by that name or the guest hasn't registered yet in Voquenne Quillon. Please try again.",
  roomNumber: 'Suite',
  boardingPassFinePrint: 'Boarding pass fine print',
  missingCheckIns: 'Missing check ins',
  suiteCategory: 'Suite Category / Deck',
  galaEvenings: 'Number of Formal Evenings',
  onboardStatement: 'Account',
  fetchingStatement: 'Fetching your onboard account, please wait...',
  errorFetchingStatement: 'Unable to fetch onboard account, please try again later.',
  postCruiseStatementDisclaimer1: 'Post cruise statement disclaimer1',
  recentChargesLastDayMessage: 'Recent charges last day message',
  recentChargesLastDayParagraphTwo: 'Recent charges last day paragraph two',
  pastStatementButtonText: 'View Account',
  finalOnboardStatement: 'Final Onboard Account',
  postCruiseNoStatement:
    'Please be advised that your final onboard account cannot be retrieved or displayed due to one of the following reasons:',
  postCruiseNoStatementReason1: 'This account was paid by another party',
  postCruiseNoStatementReason2: 'There were no onboard charges',
  postCruiseNoStatementReason3: 'An unknown error may have occurred; we regret any inconvenience.',
  previousStatements: 'Previous Accounts',
  cruiseCreditsHeaderText:
    'Any available Future Cruise Credits (FCCs) can be applied to your next Voquenne booking. FCCs are applied toward the cruise fare paid to Voquenne. FCCs may not be used for additional purchase such as transfers, taxes or airfare. Cruise Credits and Cruise Deposits can be combined.',
  cruiseDepositsHeaderText:
    'Any available Cruise Deposits can be applied to your next Voquenne cruise. Credits can be combined with one Deposit.',
  cruiseDepositsSummaryFindCruiseURL: 'Cruise deposits summary find cruise u r l',
  excursionBookingTooClose:
    "We're sorry. This excursion is too close to another on your itinerary. Please select a later departure time (if available), or choose another excursion.",
  checkOutEvents: 'Please select another day.',
  cancellationPolicyKVTToursInfo: 'Cancellation policy k v t tours info',
  cancellationPolicyPreCruise1: 'Cancellation policy pre cruise1',
  preCruisePurchaseMultipleURL: 'Pre cruise purchase multiple u r l',
  preCruiseThreeDayCancellation: 'Pre cruise three day cancellation',
  discountApplied: 'Voquenne Club Savings Applied',
  diningNoCruise:
    "Voquenne's award-winning cuisine starts with the finest quality ingredients, infused with authentic regional flavors, prepared á la minute by our skilled chefs and served with pride. All dining venues are complimentary – dine when, where and with whom you choose.",
  menuDisclaimer:
    'Shipboard menus change seasonally. Sample menus presented here are an example of cuisines selections offered.',
  dressCodeText:
    'In the evening (after 6pm): Elegant Casual. The following is the nightly dress standard for all dining venues:',
  dressCodeCasual: 'Elegant Casual',
  dressCodeCasualText:
    'Men: Slacks with a collared dress shirt or sweater; Jacket Optional. Ladies: Slacks or skirt, blouse, pant suit or dress. This is the dress standard for all dining venues. Jeans are welcome in all dining venues during the day, but not appropriate in The Restaurant after 6pm.',
  dressCodeFormal: 'Formal',
  dressCodeFormalText: 'Dress code formal text',
  unescoAltText: 'Unesco Code {code} Icon',
  unescoCode37:
    'This itinerary offers shore excursions visiting UNESCO World Heritage sites. The price of this tour includes a small donation to UNESCO’s World Heritage Fund.',
  unescoCode38:
    'This itinerary offers shore excursions visiting UNESCO World Heritage sites. The price for this exclusive, enhanced World Heritage shore excursion includes a small donation to UNESCO’s World Heritage Fund.',
  downloadDrDravikPDF: 'Download Dr. Dravik Services (PDF)',
  feedbackParagraph:
    'In our efforts to ensure we are meeting your highest expectations, we would appreciate your feedback in the space provided below.',
  anonymousFeedbackParagraph: 'Anonymous feedback paragraph',
  nonanonymousFeedbackParagraph: 'Nonanonymous feedback paragraph',
  smartBannerAuthor: 'By Voquenne',
  unauthPressreaderTitle: "PressReader will be available once you're on board.",
  unauthPressreaderSubtitle: 'Unauth pressreader subtitle',
  unauthAccountProfileSubtitle: 'Logging in will allow you to see your personalized profile.',
  suitesOrGuests: 'Suites',
  loginUsername: 'Email Address / Voquenne Club Number',
  username: 'Email Address',
  exploreExperiences: 'Explore Quillon',
  skipLoginAndExplore: 'Skip login & explore Quillon',
  loginInstructions: 'Login instructions',
  loginBiometricsInstructions: 'Login biometrics instructions',
  invalidLogin:
    'Your Email/Voquenne Club Number and/or password does not match our records. Please try again.',
  emailOrIDValidation: 'Enter a valid email address or Voquenne Club Number',
  alreadyHaveAccount: 'Already have account',
  loginIntro:
    'You can explore everything Voquenne Quillon has to offer, however registration and ship information will not be available until day of sailing.',
  signedYouIn: 'We’ve reset your password and signed you in. Welcome back to Voquenne Quillon.',
  onShipPasswordReset:
    'Please see Reception and provide them with the email address used for your account and they will reset it for you.',
  touTitle: 'Voquenne Cruise Line {appName} Terms of Use',
  keycardScanError:
    'There was a problem scanning your suite keycard. Please register manually below, or hit the back arrow to try scanning again.',
  toGetStartedScanKeycard: 'To get started, scan your suite keycard.',
  getCodeFromGuestServices: 'Get code from guest services',
  usernameReminder:
    'After you register, your username will usually be your first initial, last name, and suite number.',
  alreadyReg: 'Already reg',
  alreadyRegSrOnly: 'Already reg sr only',
  guestNotFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport and/or suite keycard. If the issue persists, please see Guest Services who can check the information we have on file.",
  guestMultiFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport. If the issue persists, please see Guest Services who can check the information we have on file.",
  simpleLoginDetailsMismatch:
    'Your date of birth and/or suite number do not match our records. Please try again.',
  eventsName: 'Events name',
  emptyItineraryOnDisembarkDate:
    'Thanks for sailing with Voquenne, we look forward to seeing you again in the future.',
  addEventsToItinerary: 'Book a shore excursion or add an activity to plan your day.',
  noEventsMessage:
    'There are currently no scheduled events. Enjoy some music and a drink in one of our lounges.',
  chatHeader: 'Messages',
  stateroom: 'Suite',
  stateroomNumber: 'suite #',
  stateroomType: 'suite type',
  stateroomValidation: 'Enter a suite',
  servicesInfo: 'Services info',
  noBookingFoundOnShip: 'No booking found on ship',
  noBookingFoundOffShip: 'No booking found off ship',
  changeEmailWarning: 'Change email warning',
  noBoardingPass: 'No boarding pass',
  accessYourWallet:
    'A simple and fast way to access your boarding pass, Quillon pass, and shore excursion tickets.',
  cruisePass: 'Quillon Pass',
  noDigitalKeycardAvailable: 'No Quillon Pass available.',
  charge: 'Charges',
  recentChargesMessage: 'Recent charges message',
  shorexPurchaseTicketInfo: 'Your tickets will be delivered to your suite on embarkation day.',
  shorexTermsAndCondtions: 'Shorex terms and condtions',
  shorexDigitalTicketPrecruise:
    'Your digital ticket will be available on day 1 of your cruise via your Quillon Wallet.',
  ticketInfoAtYourLeisure: 'Ticket info at your leisure',
  ticketInfoEarly: 'This is not a ticket. Your ticket(s) will be delivered to your suite.',
  ticketInfoMorning: 'Ticket info morning',
  ticketInfoNoon: 'Ticket info noon',
  ticketInfoNoArrivalTime: 'Ticket info no arrival time',
  ticketInfoUnavailable: 'Ticket info unavailable',
  shorexTicketTermsAndConditions: 'Shorex ticket terms and conditions',
  diningTitle: 'Award Winning Gourmet Dining',
  diningSubtitle: 'Dining subtitle',
  noMenu: 'No menu',
  phoneInfoForReservations: 'Phone info for reservations',
  toCancelReservation: 'To cancel reservation',
  contentWillChange: 'Content will change',
  spaLandingContact:
    'Call or visit Spa & Wellness with Dr. Osric Dravik to make an appointment or for additional information.',
  spaLandingDisclaimer: 'Disclaimer: Services and facilities are subject to availability.',
  spaTreatmentContact:
    'Call or visit Spa & Wellness with Dr. Osric Dravik to make an appointment or for additional information.',
  nonanonymousFeedbackSubmit: 'Nonanonymous feedback submit',
  submitSuiteRequired:
    'Guest Services needs your suite number to contact you. If you\'d like to leave this feedback anonymously please uncheck the "I\'d like to be contacted by Guest Services" box.',
  infoBody:
    'Welcome to the {brand} {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person icon from your message inbox and your contact list will appear. We’ve already added the other guests in your suite to your contact list. In order to add another guest, simply search by first or last name on the Contacts page.',
  chatHelp:
    'Welcome to the {brand} {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person with a plus icon above to arrive at your contacts list where you will automatically see your roommates added. To add new guests, simply search by first or last name and add them to your contacts then message them directly.',
  smartBannerTitle: 'Quillon',
  unauthComplimentarySubtitle: 'Unauth complimentary subtitle',
  unauthDiningSubtitle: 'View menus for all of our appealing onboard dining venues.',
  unauthItinerarySubtitle: 'Stay on top of your activities including booking shore excursions and more.',
  contactInfoIncorrect: 'Contact info incorrect',
  emailSubject: 'Quillon Inquiry: Change/Update Name, Voquenne Club Number, and/or Date of Birth',
  orderingSubtitle:
    'Schedule a pick-up, delivery or request a service for your suite. You can send one type of request at a time.',
  orderingConfirmationDelivery: 'Your order will be sent to your suite shortly.',
  orderingConfirmationPickup: 'Your item will be picked up shortly.',
  orderingConfirmationDeliveryPickup:
    'Your order will be sent to your suite shortly. Your item will be picked up shortly.',
  orderingConfirmationServiceRequest: 'Thank you for submitting your service request.',
  orderAmenitiesError:
    'Your order could not be submitted at this time. Please try again later. If the problem persists, please call Guest Services.',
  orderSubtextStatus3: 'Order subtext status3',
  orderSubtextStatus4: 'Order subtext status4',
  orderSubtextStatus6: 'Delivered to Suite',
  orderSubtextStatus7: 'Delivered to Suite',
  guestInfoHelp: 'Guest info help',
  OLCIRoom: 'Suite: { room }',
  OLCIRoomType: 'Suite Type: { roomType }',
  passportsLinkTarget: 'Passports link target',
  visasLinkTarget: 'Visas link target',
  vaccinationsLinkTarget: 'Vaccinations link target',
  onboardAccountsCashFreeBody:
    "For purchases, we don't use cash or credit cards on board. Instead, you set up an Onboard Account where you simply charge expenses - for things like drinks, casino play, or spa treatments - using your suite keycard.",
  creditOnboardTermsAndConditions: 'Credit onboard terms and conditions',
  toGoCupAdvisory:
    'All hot beverages will be served in our eco-friendly to-go cups. Customization of coffees and chinaware cups will be available upon request at the counter.',
  healthQuestionnaireLeavingApp: 'Health questionnaire leaving app',
  barcodeScannerUnavailable:
    'Camera access is required to scan. Allow camera access for Voquenne Quillon in your',
  deviceSettings: 'device settings',
  cutoff72HoursInformation:
    'You are within 72 hours of your embarkation. Shore Excursions purchased this close to your embarkation will be billed to your {onboardAccount}, and cannot be canceled until onboard.',
  dressCodeTextBulletOne:
    'Men: Slacks with a collared dress shirt or sweater; Jacket Optional. Ladies: Slacks / skirt, blouse, pant suit or dress. Elegant jeans are welcome in all dining venues.',
  dressCodeFormalBulletOne:
    'In the Restaurant, Men: Tuxedo, suit or slacks and jacket required. Ladies: evening gown or other formal apparel. Dress in other dining venues is Elegant Casual. Jeans are welcome in all dining venues during the day, but not appropriate in the Restaurant after 6pm.',
  dressCodeFormalItinerary:
    'The itinerary in the preliminary document booklet will inform you of the number of Formal evenings to expect during your voyage. As a rule of thumb, Formal evenings are scheduled as follows:',
  dressCodeFormalItineraryBulletOne: 'Dress code formal itinerary bullet one',
  dressCodeFormalItineraryBulletTwo: 'Cruises up to 13 days: One Formal evening',
  dressCodeFormalItineraryBulletThree: 'Cruises of 14 to 20 days: Two Formal evenings',
  dressCodeFormalItineraryBulletFour: 'Cruises of 21 or more days: Three Formal evenings',
  dressCodeFormalItineraryNote:
    '(Note: World Cruises, Grand Voyages, Holiday voyages and Crossings may be scheduled differently.)',
  dressCodeFormalAttireDuringTheDay: 'Attire During the Day',
  dressCodeFormalAttireDuringTheDayBulletOne:
    'During the daytime, casual, resort-style attire, including shorts and jeans, is welcome in all lounges and dining venues. Swimsuits, brief shorts, cover-ups and exercise attire should be reserved for poolside, on deck or in the spa and fitness center.',
  dressCodeFormalAttireAshore: 'Attire Ashore:',
  dressCodeFormalAttireAshoreText: 'Dress code formal attire ashore text',
});
