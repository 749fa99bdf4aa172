import type { FleetSettings } from '~/data/fleet';

export const qelTexts = (_fleet: FleetSettings) => ({
  brand: 'Qelmara Line',
  appName: 'Helmcast',
  logoAltText: 'Qelmara Line Logo',
  privacyPolicyURL: 'Privacy policy u r l',
  userID: 'Corvel Number',
  loyaltyLevel: 'Corvel Star Level',
  topCardTitle: "The World's Wonders Await",
  topCardParagraph:
    'Qelmara Line’s carefully crafted itineraries take you to the world’s great landmarks and hidden gems in more than 425 ports of call.',
  viewDestinationsUrl: 'View destinations url',
  homeCarouselTitle: 'Explore Qelmara Line',
  homeCarouselTitle1: 'Shore Excursions',
  homeCarouselTitle2: 'A Taste for Every Taste',
  homeCarouselTitle3: 'Enjoy, Enrich, Immerse',
  homeCarouselTitle4: 'Cruise in Classic Style',
  homeCarouselParagraph1:
    'Whether wine tasting in Burgundy, zip-lining in Costa Rica or photographing penguins in Chile, Shore Excursions offer the comfortable, convenient and engaging travel experiences you’re looking for on shore.',
  homeCarouselParagraph2: 'Home carousel paragraph2',
  homeCarouselParagraph3: 'Home carousel paragraph3',
  homeCarouselParagraph4:
    'Sail on an elegantly appointed, mid-sized ship with legendary Qelmara Line style and service: fresh flowers, polished brass and warm smiles.',
  homeCarouselCTA1: 'Explore Shore Excursions',
  homeCarouselCTA2: 'Home carousel c t a2',
  homeCarouselCTA3: "Explore What's On Board",
  homeCarouselCTA4: 'Experience Our World-Class Service',
  currentCruise: 'On Voyage',
  allAboardLatestInfo: 'Check for latest at gangway before leaving ship.',
  setSail: 'Set sail for adventure',
  happeningOnBoard: 'Daily Program',
  wifiConnectionStep3b: 'Reopen Helmcast and enjoy',
  ageUnauth: 'Only guests age thirteen or older are permitted to register and use Helmcast.',
  shorexCantBeCancelled:
    'Please visit the Shore Excursions desk if you need to cancel. Cancellation fees may apply.',
  shorexEventCantBeCancelled:
    'Please visit the Shore Excursions desk if you need to cancel {title}. Cancellation fees may apply.',
  noContactsFound:
    "We can't find a guest by that name or the guest hasn't registered yet in Helmcast. Please try again.",
  excursionConfirmation: 'Tour Confirmation',
  preCruisePurchaseMultipleURL: 'Pre cruise purchase multiple u r l',
  preCruiseThreeDayCancellation:
    'Please visit the Shore Excursions desk when you get on board if you need to cancel. Cancellation fees may apply.',
  onboardStatement: 'Statement',
  recentChargesLastDayMessage:
    'This is your onboard statement. Last day charges including any missing items or mini bar changes, may not appear, these will be added to your statement and charged to your credit card. Please see Guest Services if you have any questions.',
  roomNumber: 'Stateroom',
  boardingPassFinePrint: 'Boarding pass fine print',
  missingCheckIns: 'Missing check ins',
  covidProtocol:
    '*COVID-19 protocols require that you arrive at your assigned time. All guests must be on board one hour prior to the published sailing time on the { myItinerary } page.',
  cruiseCreditsHeaderText:
    'Any available Future Cruise Credits (FCCs) can be applied to your next Qelmara Line booking. FCCs are applied toward the cruise fare paid to Qelmara Line. FCCs may not be used for additional purchase such as transfers, taxes or airfare. Cruise Credits and Cruise Deposits can be combined.',
  cruiseDepositsHeaderText:
    'Any available Cruise Deposits can be applied to your next Qelmara Line booking. Cruise Credits and Cruise Deposits can be combined.',
  cruiseDepositsSummaryFindCruiseURL: 'Cruise deposits summary find cruise u r l',
  cancellationPolicyKVTToursInfo: 'Cancellation policy k v t tours info',
  cancellationPolicyPreCruise1: 'Cancellation policy pre cruise1',
  cancellationPolicyPreCruise2: 'Cancellation policy pre cruise2',
  diningNoCruise: 'Dining no cruise',
  menuDisclaimer: 'This sample menu may not reflect recent changes or substitutions on board.',
  diningMealSlotFullError: 'Dining meal slot full error',
  dressCodeTitle: 'Suggested Attire',
  unauthNewsTitle: "Daily News will be available once you're on board.",
  unauthNewsSubtitle:
    'Enjoy a selection of complimentary daily news digests from various regions of the world.',
  newsExternalSite:
    'You are now leaving Helmcast and going to a 3rd party website that is not owned, operated, or controlled by Qelmara Line or any of its affiliates.',
  anonymousFeedbackParagraph: 'Anonymous feedback paragraph',
  nonanonymousFeedbackParagraph: 'Nonanonymous feedback paragraph',
  loginUsername: 'Email Address / Corvel Number',
  username: 'Email Address',
  exploreExperiences: 'Explore Helmcast',
  skipLoginAndExplore: 'Skip login & explore Helmcast',
  emailOrIDValidation: 'Enter a valid email address or Corvel Number',
  loginInstructions: 'Login instructions',
  loginBiometricsInstructions: 'Login biometrics instructions',
  invalidLogin: 'Your Email/Corvel Number and/or password does not match our records. Please try again.',
  alreadyHaveAccount: 'Already have account',
  loginIntro:
    'You can explore everything Helmcast has to offer, however registration and ship information will not be available until day of sailing.',
  signedYouIn: 'We’ve reset your password and signed you in. Welcome back to Qelmara Line Helmcast.',
  onShipPasswordReset:
    'Please see Reception and provide them with the email address used for your account and they will reset it for you.',
  touTitle: 'Qelmara Line Helmcast Terms of Use',
  keycardScanError:
    'There was a problem scanning your stateroom keycard. Please register manually below, or hit the back arrow to try scanning again.',
  toGetStartedScanKeycard: 'To get started, scan your stateroom keycard.',
  getCodeFromGuestServices:
    'Please see Guest Services and provide them with the email address you need reset.',
  usernameReminder:
    'After you register, your username will usually be your first initial, last name, and stateroom number.',
  alreadyReg: 'Already reg',
  alreadyRegSrOnly: 'Already reg sr only',
  guestNotFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport and/or stateroom keycard. If the issue persists, please see Guest Services who can check the information we have on file.",
  guestMultiFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport. If the issue persists, please see Guest Services who can check the information we have on file.",
  simpleLoginDetailsMismatch:
    'Your date of birth and/or stateroom number do not match our records. Please try again.',
  eventsName: 'Happening On Board',
  emptyItineraryOnDisembarkDate:
    'Thanks for sailing with Qelmara Line, we look forward to seeing you again in the future.',
  addEventsToItinerary:
    'Book a shore excursion, make a dining reservation or add an activity to plan your day.',
  noEventsMessage:
    'There are currently no scheduled events. Stop by the casino or enjoy some music and a drink in one of our lounges.',
  chatHeader: 'Message',
  shorexPurchaseTicketInfo: 'Your tickets will be delivered to your stateroom on embarkation day.',
  shorexTermsAndCondtions: 'Shorex terms and condtions',
  shorexDigitalTicketPrecruise:
    'Your digital ticket will be available on day 1 of your cruise via your Helmcast Wallet.',
  recentChargesMessage:
    'As this is your preliminary statement, recent charges may not yet appear. Please contact Guest Services if you have questions.',
  stateroom: 'Stateroom',
  stateroomNumber: 'stateroom #',
  stateroomType: 'stateroom type',
  stateroomValidation: 'Enter a stateroom',
  charge: 'Charge',
  servicesInfo: 'Services info',
  noBookingFoundOnShip: 'There was an error finding this booking number, please see Guest Services.',
  noBookingFoundOffShip: 'No booking found off ship',
  suitesOrGuests: 'Guests',
  changeEmailWarning: 'Change email warning',
  noBoardingPass: 'No boarding pass',
  accessYourWallet:
    'A simple and fast way to access your boarding pass, HelmPass, and shore excursion tickets.',
  cruisePass: 'HelmPass',
  noDigitalKeycardAvailable: 'No HelmPass available.',
  ticketInfoEarly: 'This is not a ticket. Your ticket(s) will be delivered to your stateroom.',
  ticketInfoAtYourLeisure: 'This is not a ticket. Please pick-up your ticket(s) from Guest Services.',
  ticketInfoMorning: 'This is not a ticket. Please pick-up your ticket(s) from Guest Services upon arrival.',
  ticketInfoNoon:
    'This is not a ticket. Please pick-up your ticket(s) from Guest Services no later than an hour prior to your tour departure time.',
  ticketInfoNoArrivalTime:
    'This is not a ticket. Please pick-up your ticket(s) from Guest Services no later than an hour prior to your tour departure time.',
  ticketInfoUnavailable:
    'We are unable to retrieve your ticket information at this time. Please see the Shore Excursions staff for your ticket information.',
  shorexTicketTermsAndConditions: 'Shorex ticket terms and conditions',
  diningTitle: 'Dining title',
  diningSubtitle:
    'With a wide range of food and dining options, savor Italian cuisine or a perfectly grilled porterhouse steak.\nEnjoy the Dining Room at a specific seating time each evening, or choose a time convenient for you at any of our restaurants.',
  noMenu: 'Please see guest services for the current {mealString} menu.',
  phoneInfoForReservations: 'Phone info for reservations',
  toCancelReservation: 'To cancel reservation',
  contentWillChange: 'Content will change',
  spaLandingContact: 'Spa landing contact',
  spaLandingDisclaimer: '*Services and facilities are subject to availability.',
  spaTreatmentContact: 'Spa treatment contact',
  infoBody:
    'Welcome to the {brand} {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person icon from your message inbox and your contact list will appear. We’ve already added the other guests in your stateroom to your contact list. In order to add another guest, simply search by first or last name on the Contacts page.',
  chatHelp:
    'Welcome to the {brand} {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person with a plus icon above to arrive at your contacts list where you will automatically see your roommates added. To add new guests, simply search by first or last name and add them to your contacts then message them directly.',
  smartBannerTitle: 'Helmcast',
  unauthComplimentarySubtitle: 'Get free access to select Qelmara Line partner websites.',
  unauthDiningSubtitle:
    'Whet your appetite for the best dining at sea! View menus and make reservations at our onboard restaurants when on ship.',
  unauthItinerarySubtitle:
    'Stay on top of your activities, including booked shore excursions, dining reservations and more. {lineBreaks} Any pre-booked experiences will be available in your itinerary once you have boarded.',
  contactInfoIncorrect: 'Contact info incorrect',
  emailSubject: 'Helmcast Inquiry: Change/Update Name, Corvel Number, and/or Date of Birth',
  nonanonymousFeedbackSubmit: 'Nonanonymous feedback submit',
  submitSuiteRequired:
    'Guest Services needs your stateroom number to contact you. If you\'d like to leave this feedback anonymously please uncheck the "I\'d like to be contacted by Guest Services" box.',
  orderingSubtitle:
    'Schedule a pick-up, delivery or request a service for your stateroom. You can send one type of request at a time.',
  orderingConfirmationDelivery: 'Your order will be sent to your stateroom shortly.',
  orderingConfirmationPickup: 'Your item will be picked up shortly.',
  orderingConfirmationDeliveryPickup:
    'Your order will be sent to your stateroom shortly. Your item will be picked up shortly.',
  orderingConfirmationServiceRequest: 'Thank you for submitting your service request.',
  orderAmenitiesError:
    'Your order could not be submitted at this time. Please try again later. If the problem persists, please call Guest Services.',
  orderSubtextStatus3: 'Order subtext status3',
  orderSubtextStatus4: 'Order subtext status4',
  orderSubtextStatus6: 'Delivered to Stateroom',
  orderSubtextStatus7: 'Delivered to Stateroom',
  guestInfoHelp: 'Guest info help',
  OLCIRoom: 'Stateroom: { room }',
  OLCIRoomType: 'Stateroom Type: { roomType }',
  passportsLinkTarget: 'Passports link target',
  visasLinkTarget: 'Visas link target',
  vaccinationsLinkTarget: 'Vaccinations link target',
  onboardAccountsCashFreeBody:
    "For purchases, we don't use cash or credit cards on board. Instead, you set up an Onboard Account where you simply charge expenses - for things like drinks, casino play, or spa treatments - using your stateroom keycard.",
  creditOnboardTermsAndConditions: 'Credit onboard terms and conditions',
  toGoCupAdvisory: 'All hot beverages will be served in our eco-friendly to-go cups.',
  healthQuestionnaireLeavingApp: 'Health questionnaire leaving app',
  barcodeScannerUnavailable: 'Camera access is required to scan. Allow camera access for Qelmara in your',
  deviceSettings: 'device settings',
  crewAppreciation: 'Crew Appreciation',
  crewAppreciationAdjustedIn: 'adjusted in',
  crewAppreciationAdjustedOut: 'adjusted out',
  appreciationThankYou:
    'On behalf of our team members who are dedicated to your well-being here on board, we thank you for your appreciation and recognition of their service to you and wish you a pleasant continuation of your cruise.',
  appreciationOptIn: 'You have { status } to the standard contribution.',
  appreciationOptInCustom: 'You have { status } with your own contribution.',
  appreciationOptOut: 'You have { status } of a contribution.',
  optInDisclaimer:
    "A one-time charge will be added to your onboard account for the total amount shown. Contact guest services if you'd like to change your selection.",
  optOutDisclaimer: 'Contact guest services if you’d like to change your selection.',
  selectionMadeDisclaimer:
    "If a daily per person charge was selected, this will show on your onboard statement as a one-time charge for the total amount. Contact guest services if you'd like to change your selection.",
  thankYouSelection: 'Thank you for making a selection.',
  crewAppreciationDescription:
    'In recognition of the efforts put forth by our team members, a daily Crew Appreciation is typically added to each guest’s account. Please indicate your preference below.',
  crewAppreciationSelection:
    'Once your selection has been made please contact guest services to make another selection.',
  crewAppreciationDailyPerPerson: 'Daily per person',
  crewAppreciationAdjustIn: 'Adjust In',
  crewAppreciationDisclaimer: 'The standard contribution charge.',
  crewAppreciationContributionCharge: 'Contribute your own daily charge.',
  crewAppreciationSelectYourOwn: 'Select your own',
  crewAppreciationAdjustOutDescription: 'No crew appreciation will be applied to your account.',
  crewAppreciationAdjustOut: 'Adjust Out',
  crewAppreciationNumberOfDays: '# of days',
  crewAppreciationTotal: 'Total',
  crewAppreciationFinalizeSelection: 'Finalize Selection',
  crewAppreciationCustomAmountError: 'Please enter a number greater than 0.',
  crewAppreciationReminderMessage: 'Please make a selection for Crew Appreciation.',
  cutoff72HoursInformation:
    'You are within 72 hours of your embarkation. Shore Excursions purchased this close to your embarkation will be billed to your {onboardAccount}, and cannot be canceled until onboard.',
  onboardBillingEmail: 'Onboard billing email',
  postCruiseStatementCashDepositsInfo:
    'For cash deposits, if there are more than $10.00 in unused funds, we will mail a check to your address on file. Unused funds of less than $10.00 will be donated to The Qelmara Line Foundation.',
  venueHours: 'Venue Hours',
});
