/*
 * Builds the texts of the VOQ fleet as one flat object of strings, mostly under the same keys that
 * the other fleets use. Site names, venues, phone numbers and ship names are written in when
 * voqTexts runs; names left in single braces, such as {mealString}, wait for the values given at
 * formatting. In a VOQ build, messages.ts calls the function once, while it loads, so later
 * changes to the settings do not reach the texts. The excursion terms need no setting and are
 * therefore a constant, shared by two keys. Ship codes pass through a helper that turns them into
 * a readable list.
 */
import type { FleetSettings } from '~/data/fleet';
import { SHIP_NAMES } from '~/data/ships';
import { information } from './common/information';
import { link } from './link';

/** These terms show on the booking form and on the ticket. */
const EXCURSION_TERMS =
  'Shore excursions are subject to availability, and times, prices and routes may change. If an excursion does not run, you will receive a full refund. {lineBreak} Excursions cancelled more than three days before embarkation are refunded in full. Later cancellations, also on board, may cost a fee, which for some excursions is up to 100% of the price. Missed excursions are not refunded. Refunds made on board are given as onboard credit. {lineBreak} Some excursions ask for good health, and some have limits of age, height or weight. Please read the description before you book, and ask the destination services staff if you are unsure. {lineBreak} You are responsible for your belongings and for being back on board in time. If you miss the ship, you travel to the next port at your own expense. {lineBreak} Shore excursions are run by independent operators, who alone are responsible for them. Your cruise contract applies to your purchase.';

/**
 * Looks up each code and joins the names in the order given. A code without a name yields an empty
 * array, which flatMap removes; with a plain map, the undefined would make Intl.ListFormat throw a
 * TypeError. If the codes stand for A, an unknown ship and B, the result is "A and B"; three known
 * ships give "A, B, and C", and a single one gives its bare name. Repeated codes are repeated in
 * the list. No known code at all gives an empty string, so the sentences built around the result
 * rely on at least one.
 */
const listShips = (shipCodes: readonly string[]) =>
  new Intl.ListFormat('en-US').format(shipCodes.flatMap(code => SHIP_NAMES[code] ?? []));

/**
 * A key that qelTexts or jexTexts lacks, as qelTexts lacks dressCodeFormalText, is optional in
 * Messages unless a common text has it, so its users must cope with undefined. The placeholder
 * names are part of each text: {lineBreak} in the excursion terms and {lineBreaks} in
 * creditOnboardTermsAndConditions are two different names, and each needs its own value. In
 * contactInfoIncorrect, both loyalty phone numbers are filled in here and only {email} remains.
 * boardingPassFinePrint and missingCheckIns contain HTML tags, which would show up if they were
 * output as plain text. dailyProgram fills both happeningOnBoard and eventsName, so the two change
 * together.
 */
export const voqTexts = ({
  siteName,
  siteUrl,
  bookingSiteUrl,
  phones,
  extensions,
  venues,
  dailyProgram,
  expeditionShipCodes,
  formalShipCodes,
}: FleetSettings) => ({
  brand: 'Voquenne',
  appName: 'Quillon',
  logoAltText: 'Voquenne Logo',
  privacyPolicyURL: `${siteUrl}/en/us/legal-privacy/privacy-policy`,
  services: 'Menu of Services',
  userID: 'Voquenne Club Number',
  shipPhone: 'shore to ship emergency phone',
  loyaltyLevel: 'Voquenne Club Level',
  topCardTitle: 'Discover The World With Us',
  topCardParagraph: 'Cruise in signature Voquenne style to 17 unique destinations and over 464 ports.',
  viewDestinationsUrl: `${siteUrl}/en/us/cruise-destinations`,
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
  homeCarouselParagraph4:
    'Spend the day in conversation with guest experts in our Wider Horizons lectures, then take your seat for an evening of entertainment, from cabaret to "Ansel Wray: The Songs".',
  homeCarouselCTA1: 'Book now',
  homeCarouselCTA2: 'Learn more',
  homeCarouselCTA3: 'Learn More',
  homeCarouselCTA4: 'Learn More',
  currentCruise: 'Current Voyage',
  allAboardLatestInfo:
    'All aboard time subject to change. Confirm most current time at gangway before leaving ship.',
  setSail: 'Welcome',
  happeningOnBoard: dailyProgram,
  wifiConnectionStep3b: 'Reopen Quillon and enjoy',
  unauth: `Please visit Guest Services at ${venues.guestServices} to check the information you entered.`,
  ageUnauth: 'Only guests age thirteen or older are permitted to register and use Voquenne Quillon.',
  diningCantBeCancelled: `Your dining reservation can't be cancelled here at this time. To cancel it, please dial ${extensions.dining} from any ship telephone.`,
  shorexCantBeCancelled: `Please visit ${venues.guestServices} if you need to cancel. Cancellation fees may apply.`,
  shorexPreCruiseCantBeCancelled: `Please visit ${venues.guestServices} when you get on board if you need to cancel. Cancellation fees may apply.`,
  shorexEventCantBeCancelled: `Please visit ${venues.guestServices} if you need to cancel {title}. Cancellation fees may apply.`,
  noEventsComeBackLater: 'We are still planning your extraordinary day, please check back later.',
  noContactsFound:
    "We can't find a guest by that name or the guest hasn't registered yet in Voquenne Quillon. Please try again.",
  roomNumber: 'Suite',
  boardingPassFinePrint: `<p>You are checked in online and almost ready to sail.</p><p>To complete your check-in at the terminal, please:</p><ol><li>Show this boarding pass to a Voquenne representative.</li><li>Bring the credit card that you registered online.</li><li>Bring the identification and proof of citizenship that our ${link(`${siteUrl}/en/us/faq`, 'identification policy')} requires.</li><li>Bring all visas that your cruise requires.</li></ol>`,
  missingCheckIns: `<p>If anyone in your booking party does not have a boarding pass, please complete online check-in for that guest on ${link(siteUrl, siteName)}.</p>`,
  suiteCategory: 'Suite Category / Deck',
  galaEvenings: 'Number of Formal Evenings',
  onboardStatement: 'Account',
  fetchingStatement: 'Fetching your onboard account, please wait...',
  errorFetchingStatement: 'Unable to fetch onboard account, please try again later.',
  postCruiseStatementDisclaimer1:
    'During your cruise, holds may have been placed on your credit card. The final settlement equals your final onboard account. Banks usually release holds within 14 days of the end of the cruise. If yours remain after that, please call the number on the back of your card.',
  recentChargesLastDayMessage: `This is your onboard account. Last day charges may not appear yet and will be charged to your credit card. Please visit ${venues.guestServices} if you have any questions.`,
  recentChargesLastDayParagraphTwo:
    'Once your account is settled, pending authorization holds are removed within 3 to 30 days, depending on your bank. For questions about a hold, please contact your card provider.',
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
  cruiseDepositsSummaryFindCruiseURL: `${siteUrl}/en/us/find-a-cruise`,
  excursionBookingTooClose:
    "We're sorry. This excursion is too close to another on your itinerary. Please select a later departure time (if available), or choose another excursion.",
  checkOutEvents: 'Please select another day.',
  cancellationPolicyKVTToursInfo:
    'A cancellation fee may apply after the deadline printed on board. Our destination services staff will be happy to tell you the deadlines. Refunds are made as onboard credit only, and any balance is paid to your card on file or in cash at the end of the voyage.',
  cancellationPolicyPreCruise1: `Shore excursions, spa services and gift orders cancelled more than three days before embarkation are refunded in full. Later cancellations, also on board, may cost a fee, which for some excursions is up to 100% of the price. Spa services cancelled within 24 hours of the appointment may cost 50%. Refunds made on board are given as onboard credit. To cancel on board, please visit ${venues.guestServices}.`,
  preCruisePurchaseMultipleURL: `${bookingSiteUrl}/secondaryFlow/login?ul=true`,
  preCruiseThreeDayCancellation: `Please visit ${venues.guestServices} when you get on board if you need to cancel. Cancellation fees may apply.`,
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
  dressCodeFormalText: `Formal evenings are held aboard ${listShips(formalShipCodes)}.`,
  unescoAltText: 'Unesco Code {code} Icon',
  unescoCode37:
    'This itinerary offers shore excursions visiting UNESCO World Heritage sites. The price of this tour includes a small donation to UNESCO’s World Heritage Fund.',
  unescoCode38:
    'This itinerary offers shore excursions visiting UNESCO World Heritage sites. The price for this exclusive, enhanced World Heritage shore excursion includes a small donation to UNESCO’s World Heritage Fund.',
  downloadDrDravikPDF: 'Download Dr. Dravik Services (PDF)',
  feedbackParagraph:
    'In our efforts to ensure we are meeting your highest expectations, we would appreciate your feedback in the space provided below.',
  anonymousFeedbackParagraph: `If you would like to be contacted in response to your comments please provide your name and suite below. Please note it may take up to two hours for Guest Services to reach out to you between 7:00am and 10:00pm. If you require an immediate response please call Guest Services by dialing ${extensions.guestServices}.`,
  nonanonymousFeedbackParagraph: `If you would like to be contacted in response to your comments please note it may take up to two hours for Guest Services to reach out to you between 7:00am and 10:00pm. If you require an immediate response please call Guest Services by dialing ${extensions.guestServices}.`,
  smartBannerAuthor: 'By Voquenne',
  unauthPressreaderTitle: "PressReader will be available once you're on board.",
  unauthPressreaderSubtitle: information.unauthPressreaderSubtitle,
  unauthAccountProfileSubtitle: 'Logging in will allow you to see your personalized profile.',
  suitesOrGuests: 'Suites',
  loginUsername: 'Email Address / Voquenne Club Number',
  username: 'Email Address',
  exploreExperiences: 'Explore Quillon',
  skipLoginAndExplore: 'Skip login & explore Quillon',
  loginInstructions: `Log in with your ${siteName} account or tap register below. All fields are required.`,
  loginBiometricsInstructions: `Login with your Touch ID or Face ID, or cancel to log in using your ${siteName} account.`,
  invalidLogin:
    'Your Email/Voquenne Club Number and/or password does not match our records. Please try again.',
  emailOrIDValidation: 'Enter a valid email address or Voquenne Club Number',
  alreadyHaveAccount: `Already have an account on ${siteName}?`,
  loginIntro:
    'You can explore everything Voquenne Quillon has to offer, however registration and ship information will not be available until day of sailing.',
  signedYouIn: 'We’ve reset your password and signed you in. Welcome back to Voquenne Quillon.',
  onShipPasswordReset:
    'Please see Reception and provide them with the email address used for your account and they will reset it for you.',
  touTitle: 'Voquenne Cruise Line {appName} Terms of Use',
  keycardScanError:
    'There was a problem scanning your suite keycard. Please register manually below, or hit the back arrow to try scanning again.',
  toGetStartedScanKeycard: 'To get started, scan your suite keycard.',
  getCodeFromGuestServices: `Please see Guest Services at ${venues.guestServices} and provide them with the email address you need reset.`,
  usernameReminder:
    'After you register, your username will usually be your first initial, last name, and suite number.',
  alreadyReg: `This email address is already registered on ${siteName} or in Quillon. Please click here to {logIn}. If you have forgotten your password, click here to {reset} it.`,
  alreadyRegSrOnly: `This email address is already registered on ${siteName} or in Quillon.`,
  guestNotFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport and/or suite keycard. If the issue persists, please see Guest Services who can check the information we have on file.",
  guestMultiFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport. If the issue persists, please see Guest Services who can check the information we have on file.",
  simpleLoginDetailsMismatch:
    'Your date of birth and/or suite number do not match our records. Please try again.',
  eventsName: dailyProgram,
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
  servicesInfo: `To update your communication preferences, please log in or create an account on ${siteName}.`,
  noBookingFoundOnShip: `We could not find this booking number. Please visit ${venues.guestServices}.`,
  noBookingFoundOffShip: `We could not find this booking number. Please call ${phones.reservations} for help.`,
  changeEmailWarning: `Changing your email address also changes the email address you use to log in to Quillon and ${siteName}. You will be logged out and will need to log in with your new email address. Are you sure you want to continue?`,
  noBoardingPass: `Boarding passes require online check-in and are available within 14 days of your voyage. Check in on ${link(siteUrl, siteName)}.`,
  accessYourWallet:
    'A simple and fast way to access your boarding pass, Quillon pass, and shore excursion tickets.',
  cruisePass: 'Quillon Pass',
  noDigitalKeycardAvailable: 'No Quillon Pass available.',
  charge: 'Charges',
  recentChargesMessage: `This is your onboard account. Recent charges may not appear yet. Please visit ${venues.guestServices} if you have any questions.`,
  shorexPurchaseTicketInfo: 'Your tickets will be delivered to your suite on embarkation day.',
  shorexTermsAndCondtions: EXCURSION_TERMS,
  shorexDigitalTicketPrecruise:
    'Your digital ticket will be available on day 1 of your cruise via your Quillon Wallet.',
  ticketInfoAtYourLeisure: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices}.`,
  ticketInfoEarly: 'This is not a ticket. Your ticket(s) will be delivered to your suite.',
  ticketInfoMorning: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices} upon arrival.`,
  ticketInfoNoon: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices} no later than an hour prior to your tour departure time.`,
  ticketInfoNoArrivalTime: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices} no later than an hour prior to your tour departure time.`,
  ticketInfoUnavailable: `We are unable to retrieve your ticket information at this time. Please visit ${venues.guestServices} for your ticket information.`,
  shorexTicketTermsAndConditions: `Please bring this ticket and your suite keycard. {lineBreak} ${EXCURSION_TERMS}`,
  diningTitle: 'Award Winning Gourmet Dining',
  diningSubtitle:
    'Our award-winning cuisine is one of the great pleasures of a Voquenne voyage. With open seating in every restaurant, you dine when, where and with whom you choose. Linger over a classic dinner in The Restaurant, discover bold flavors in our smaller venues, or let us serve you course by course in the comfort of your suite.',
  noMenu: `Please see Guest Services at ${venues.guestServices} for the current {mealString} menu.`,
  phoneInfoForReservations: `To make or cancel a reservation, please dial ${extensions.dining} from any ship telephone.`,
  toCancelReservation: `To cancel, please dial ${extensions.dining} from any suite or public phone within 24 hours of your reservation.`,
  contentWillChange: `This page changes as you add or remove selections. For a reservation that includes guests from other suites, please dial ${extensions.dining} from any ship telephone. All fields are required unless marked optional.`,
  spaLandingContact:
    'Call or visit Spa & Wellness with Dr. Osric Dravik to make an appointment or for additional information.',
  spaLandingDisclaimer: 'Disclaimer: Services and facilities are subject to availability.',
  spaTreatmentContact:
    'Call or visit Spa & Wellness with Dr. Osric Dravik to make an appointment or for additional information.',
  nonanonymousFeedbackSubmit: `Please note it may take up to two hours for Guest Services to reach out to you between 7:00am and 10:00pm. If you require immediate resolution please call Guest Services by dialing ${extensions.guestServices}.`,
  submitSuiteRequired:
    'Guest Services needs your suite number to contact you. If you\'d like to leave this feedback anonymously please uncheck the "I\'d like to be contacted by Guest Services" box.',
  infoBody:
    'Welcome to the {brand} {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person icon from your message inbox and your contact list will appear. We’ve already added the other guests in your suite to your contact list. In order to add another guest, simply search by first or last name on the Contacts page.',
  chatHelp:
    'Welcome to the {brand} {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person with a plus icon above to arrive at your contacts list where you will automatically see your roommates added. To add new guests, simply search by first or last name and add them to your contacts then message them directly.',
  smartBannerTitle: 'Quillon',
  unauthComplimentarySubtitle: `Get free access to ${siteName} when on board.`,
  unauthDiningSubtitle: 'View menus for all of our appealing onboard dining venues.',
  unauthItinerarySubtitle: 'Stay on top of your activities including booking shore excursions and more.',
  contactInfoIncorrect: `If your Voquenne Club Number or date of birth is incorrect, please call ${phones.loyalty} within North America, ${phones.loyaltyAbroad} outside North America, or email {email}.`,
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
  orderSubtextStatus3: `There was an issue with your order. Please contact Guest Services by dialing ${extensions.guestServices} from your suite telephone.`,
  orderSubtextStatus4: `If this order shouldn't be cancelled, please call Guest Services at ${extensions.guestServices} from your suite.`,
  orderSubtextStatus6: 'Delivered to Suite',
  orderSubtextStatus7: 'Delivered to Suite',
  guestInfoHelp: `If gender or Voquenne Club Number is incorrect, please call the Voquenne Club at ${phones.loyalty} in the U.S. or ${phones.loyaltyAbroad} outside the U.S.`,
  OLCIRoom: 'Suite: { room }',
  OLCIRoomType: 'Suite Type: { roomType }',
  passportsLinkTarget: `${siteUrl}/en/us/faq#pre-and-post-cruise`,
  visasLinkTarget: `${siteUrl}/en/us/faq#visas-and-vaccinations`,
  vaccinationsLinkTarget: `${siteUrl}/en/us/faq#visas-and-vaccinations`,
  onboardAccountsCashFreeBody:
    "For purchases, we don't use cash or credit cards on board. Instead, you set up an Onboard Account where you simply charge expenses - for things like drinks, casino play, or spa treatments - using your suite keycard.",
  creditOnboardTermsAndConditions:
    'I permit Voquenne ("VOQ") to charge the credit cards that I present for the onboard accounts of the guests in my party. {lineBreaks} The first authorization is 60 US dollars per person aged 18 or older for each day of the cruise. Further authorizations follow if the charges are higher. All charges are in US dollars. At the end of the cruise, only the final onboard account is charged.',
  toGoCupAdvisory:
    'All hot beverages will be served in our eco-friendly to-go cups. Customization of coffees and chinaware cups will be available upon request at the counter.',
  healthQuestionnaireLeavingApp: `You are now leaving Voquenne Quillon and going to ${siteUrl}.`,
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
  dressCodeFormalItineraryBulletOne: `${listShips(expeditionShipCodes)}: No Formal evenings`,
  dressCodeFormalItineraryBulletTwo: 'Cruises up to 13 days: One Formal evening',
  dressCodeFormalItineraryBulletThree: 'Cruises of 14 to 20 days: Two Formal evenings',
  dressCodeFormalItineraryBulletFour: 'Cruises of 21 or more days: Three Formal evenings',
  dressCodeFormalItineraryNote:
    '(Note: World Cruises, Grand Voyages, Holiday voyages and Crossings may be scheduled differently.)',
  dressCodeFormalAttireDuringTheDay: 'Attire During the Day',
  dressCodeFormalAttireDuringTheDayBulletOne:
    'During the daytime, casual, resort-style attire, including shorts and jeans, is welcome in all lounges and dining venues. Swimsuits, brief shorts, cover-ups and exercise attire should be reserved for poolside, on deck or in the spa and fitness center.',
  dressCodeFormalAttireAshore: 'Attire Ashore:',
  dressCodeFormalAttireAshoreText:
    'Layers are the key to comfort ashore: pack light clothes for warm days, a sweater and a rain jacket for cooler ones, and sturdy shoes for walking. Please also pack for the customs of the ports you visit. Some places of worship, for example, ask guests to cover their shoulders and knees.\nMore adventurous destinations have extra packing requirements, which you will find in your cruise documents.',
});
