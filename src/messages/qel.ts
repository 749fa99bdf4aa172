/*
 * Builds the texts of the QEL fleet as one flat object of strings, from the settings handed in.
 * Filling happens in two stages: template expressions put in site names, phone numbers and
 * extensions when qelTexts runs, while names in single braces, such as {title}, stay in the string
 * until the message is formatted. In a QEL build, messages.ts calls the function once, as it
 * loads, and lays the result over the common texts. The inferred return type matters as much as
 * the values, since Messages derives its keys from it. Two small helpers hold the wording and the
 * path that several keys share.
 */
import type { FleetSettings } from '~/data/fleet';
import { link } from './link';

/** These terms show on the booking form and on the ticket. */
const excursionTerms = (guestServicesExtension: string) =>
  `Shore excursions are subject to availability, and times, prices and routes may change. If an excursion does not run, you will receive a full refund. {lineBreak} To cancel, please visit the Shore Excursions desk. A cancellation fee of at least 10% applies, and the full price is charged after the deadline printed on board. Missed excursions are not refunded. {lineBreak} Refunds are made as onboard credit. Any balance that is left at the end of the voyage is paid to the card on file. {lineBreak} Some excursions ask for good health, and some have limits of age, height or weight. Please read the description before you book, and ask the Shore Excursions staff if you are unsure. Guests under 18 must be accompanied by an adult. {lineBreak} You are responsible for your belongings and for being back on board in time. If you miss the ship, you travel to the next port at your own expense. {lineBreak} Shore excursions are run by independent operators, who alone are responsible for them. Your cruise contract applies to your purchase. {lineBreak} For questions, please dial ${guestServicesExtension} from any ship telephone.`;

/**
 * Serves passportsLinkTarget, visasLinkTarget and vaccinationsLinkTarget, so a change of this path
 * moves all three links. The three keys must still stay apart, because voqTexts returns the same
 * keys with two different targets, and code that names a key does so without regard to the fleet.
 * siteUrl is joined as it stands and must not end in a slash, since the path begins with one: a
 * siteUrl of S gives S/en/us/plan-a-cruise and so on, while S/ would give a double slash.
 */
const knowBeforeYouGoUrl = (siteUrl: string) =>
  `${siteUrl}/en/us/plan-a-cruise/get-ready-for-your-cruise/faq/know-before-you-go`;

/**
 * The keys form a contract with the other fleets. One that QEL, VOQ and JEX all return is required
 * in Messages; one that some fleet lacks, such as venueHours, which voqTexts does not return, is
 * optional unless a common text has it too. Dropping a key here can therefore loosen the type for
 * every build. parseText takes single braces as placeholders and throws a SyntaxError on an
 * unmatched one, so settings values must not bring in braces of their own. For example, alreadyReg
 * parses into five parts: text, logIn, text, reset, text. Inner spaces are dropped, so { room }
 * gives the name room.
 */
export const qelTexts = ({
  siteName,
  siteUrl,
  bookingSiteUrl,
  emails,
  phones,
  extensions,
  venues,
  dailyProgram,
}: FleetSettings) => ({
  brand: 'Qelmara Line',
  appName: 'Helmcast',
  logoAltText: 'Qelmara Line Logo',
  privacyPolicyURL: `${siteUrl}/en/us/legal-privacy/privacy-policy`,
  userID: 'Corvel Number',
  loyaltyLevel: 'Corvel Star Level',
  topCardTitle: "The World's Wonders Await",
  topCardParagraph:
    'Qelmara Line’s carefully crafted itineraries take you to the world’s great landmarks and hidden gems in more than 425 ports of call.',
  viewDestinationsUrl: `${siteUrl}/en/us/cruise-destinations`,
  homeCarouselTitle: 'Explore Qelmara Line',
  homeCarouselTitle1: 'Shore Excursions',
  homeCarouselTitle2: 'A Taste for Every Taste',
  homeCarouselTitle3: 'Enjoy, Enrich, Immerse',
  homeCarouselTitle4: 'Cruise in Classic Style',
  homeCarouselParagraph1:
    'Whether wine tasting in Burgundy, zip-lining in Costa Rica or photographing penguins in Chile, Shore Excursions offer the comfortable, convenient and engaging travel experiences you’re looking for on shore.',
  homeCarouselParagraph2:
    'Savor fresh, seasonal dishes created with our Galley Council, a circle of celebrated chefs who bring the flavors of the world to your table.',
  homeCarouselParagraph3:
    'Enjoy chamber music by the Merrow Hall Players, soulful evenings at the Tidewater Blues Room and sing-along favorites at Ivory & Brine, all in one night.',
  homeCarouselParagraph4:
    'Sail on an elegantly appointed, mid-sized ship with legendary Qelmara Line style and service: fresh flowers, polished brass and warm smiles.',
  homeCarouselCTA1: 'Explore Shore Excursions',
  homeCarouselCTA2: 'Discover "A Sense of Season" Dining',
  homeCarouselCTA3: "Explore What's On Board",
  homeCarouselCTA4: 'Experience Our World-Class Service',
  currentCruise: 'On Voyage',
  allAboardLatestInfo: 'Check for latest at gangway before leaving ship.',
  setSail: 'Set sail for adventure',
  happeningOnBoard: dailyProgram,
  wifiConnectionStep3b: 'Reopen Helmcast and enjoy',
  ageUnauth: 'Only guests age thirteen or older are permitted to register and use Helmcast.',
  shorexCantBeCancelled:
    'Please visit the Shore Excursions desk if you need to cancel. Cancellation fees may apply.',
  shorexEventCantBeCancelled:
    'Please visit the Shore Excursions desk if you need to cancel {title}. Cancellation fees may apply.',
  noContactsFound:
    "We can't find a guest by that name or the guest hasn't registered yet in Helmcast. Please try again.",
  excursionConfirmation: 'Tour Confirmation',
  preCruisePurchaseMultipleURL: `${bookingSiteUrl}/secondaryFlow/login`,
  preCruiseThreeDayCancellation:
    'Please visit the Shore Excursions desk when you get on board if you need to cancel. Cancellation fees may apply.',
  onboardStatement: 'Statement',
  recentChargesLastDayMessage:
    'This is your onboard statement. Last day charges including any missing items or mini bar changes, may not appear, these will be added to your statement and charged to your credit card. Please see Guest Services if you have any questions.',
  roomNumber: 'Stateroom',
  boardingPassFinePrint: `<p>You are checked in online and almost ready to sail.</p><p>To complete your check-in at the terminal, please:</p><ol><li>Show this boarding pass to a Qelmara Line representative.</li><li>Bring the credit card that you registered online.</li><li>Bring the identification and proof of citizenship that our identification policy on ${link(siteUrl, siteName)} requires.</li><li>Bring all visas that your cruise requires.</li></ol>`,
  missingCheckIns: `<p>If anyone in your booking party does not have a boarding pass, please complete online check-in for that guest on ${link(siteUrl, siteName)}.</p>`,
  covidProtocol:
    '*COVID-19 protocols require that you arrive at your assigned time. All guests must be on board one hour prior to the published sailing time on the { myItinerary } page.',
  cruiseCreditsHeaderText:
    'Any available Future Cruise Credits (FCCs) can be applied to your next Qelmara Line booking. FCCs are applied toward the cruise fare paid to Qelmara Line. FCCs may not be used for additional purchase such as transfers, taxes or airfare. Cruise Credits and Cruise Deposits can be combined.',
  cruiseDepositsHeaderText:
    'Any available Cruise Deposits can be applied to your next Qelmara Line booking. Cruise Credits and Cruise Deposits can be combined.',
  cruiseDepositsSummaryFindCruiseURL: `${siteUrl}/en/us/find-a-cruise`,
  cancellationPolicyKVTToursInfo:
    'To cancel, please visit the Shore Excursions desk. A cancellation fee may apply after the deadline printed on board. Refunds are made as onboard credit only, and any balance is paid to your card on file at the end of the voyage. There is no refund for missed tours.',
  cancellationPolicyPreCruise1:
    'Online cancellations are not accepted in the 3 days before your cruise departs. Please cancel on board instead. Onboard cancellations are subject to a fee of at least 10%. Excursions of our Compass Rose Collection must be cancelled at least 30 days before your cruise departs; after that, the full price is charged.',
  cancellationPolicyPreCruise2:
    'Online cancellations, which are not possible in the 3 days before departure, and cancellations by Qelmara Line more than 3 days before departure are credited to the card you paid with. All other refunds are made as onboard credit. Any balance is paid out by the purser at the end of the voyage.',
  diningNoCruise:
    'Dine your way: classic favorites in the Dining Room, steaks at the Copper Grill, handmade pasta at Trattoria Velmo and a world of choices at the Sundeck Market, with menus inspired by the chefs of our Galley Council.',
  menuDisclaimer: 'This sample menu may not reflect recent changes or substitutions on board.',
  diningMealSlotFullError: `You already have a dinner reservation this evening. If you would like to change your plans, please dial ${extensions.dining} from any ship telephone.`,
  dressCodeTitle: 'Suggested Attire',
  unauthNewsTitle: "Daily News will be available once you're on board.",
  unauthNewsSubtitle:
    'Enjoy a selection of complimentary daily news digests from various regions of the world.',
  newsExternalSite:
    'You are now leaving Helmcast and going to a 3rd party website that is not owned, operated, or controlled by Qelmara Line or any of its affiliates.',
  anonymousFeedbackParagraph: `If you would like to be contacted in response to your comments please provide your name and stateroom number below. Please note it may take up to four hours for Guest Services to reach out to you between 8:00am and 9:00pm. If you require immediate resolution please call Guest Services by dialing ${extensions.guestServices}.`,
  nonanonymousFeedbackParagraph: `If you would like to be contacted in response to your comments please note it may take up to four hours for Guest Services to reach out to you between 8:00am and 9:00pm. If you require immediate resolution please call Guest Services by dialing ${extensions.guestServices}.`,
  loginUsername: 'Email Address / Corvel Number',
  username: 'Email Address',
  exploreExperiences: 'Explore Helmcast',
  skipLoginAndExplore: 'Skip login & explore Helmcast',
  emailOrIDValidation: 'Enter a valid email address or Corvel Number',
  loginInstructions: `Log in with your ${siteName} account or tap register below. All fields are required.`,
  loginBiometricsInstructions: `Login with your Touch ID or Face ID, or cancel to log in using your ${siteName} account.`,
  invalidLogin: 'Your Email/Corvel Number and/or password does not match our records. Please try again.',
  alreadyHaveAccount: `Already have an account on ${siteName}?`,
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
  alreadyReg: `This email address is already registered on ${siteName} or in Helmcast. Please click here to {logIn}. If you have forgotten your password, click here to {reset} it.`,
  alreadyRegSrOnly: `This email address is already registered on ${siteName} or in Helmcast.`,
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
  shorexTermsAndCondtions: excursionTerms(extensions.guestServices),
  shorexDigitalTicketPrecruise:
    'Your digital ticket will be available on day 1 of your cruise via your Helmcast Wallet.',
  recentChargesMessage:
    'As this is your preliminary statement, recent charges may not yet appear. Please contact Guest Services if you have questions.',
  stateroom: 'Stateroom',
  stateroomNumber: 'stateroom #',
  stateroomType: 'stateroom type',
  stateroomValidation: 'Enter a stateroom',
  charge: 'Charge',
  servicesInfo: `To update your communication preferences, please log in on ${siteName}.`,
  noBookingFoundOnShip: 'There was an error finding this booking number, please see Guest Services.',
  noBookingFoundOffShip: `We could not find this booking number. Please call ${phones.reservations} for help.`,
  suitesOrGuests: 'Guests',
  changeEmailWarning: `Changing your email address also changes the email address you use to log in to Helmcast and ${siteName}. You will be logged out and will need to log in with your new email address. Are you sure you want to continue?`,
  noBoardingPass: `Boarding passes require online check-in and are available within 14 days of your voyage. Check in on ${link(siteUrl, siteName)}.`,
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
  shorexTicketTermsAndConditions: `Please bring this ticket and your stateroom keycard. {lineBreak} ${excursionTerms(extensions.guestServices)}`,
  diningTitle: 'A Sense of Season{registeredTrademark} Dining',
  diningSubtitle:
    'With a wide range of food and dining options, savor Italian cuisine or a perfectly grilled porterhouse steak.\nEnjoy the Dining Room at a specific seating time each evening, or choose a time convenient for you at any of our restaurants.',
  noMenu: 'Please see guest services for the current {mealString} menu.',
  phoneInfoForReservations: `To make or cancel a reservation, please dial ${extensions.dining} from any ship telephone.`,
  toCancelReservation: `To cancel, please dial ${extensions.dining} from any stateroom or public phone within 24 hours of your reservation.`,
  contentWillChange: `This page changes as you add or remove selections. For a reservation that includes guests from other staterooms, please dial ${extensions.dining} from any ship telephone. All fields are required unless marked optional.`,
  spaLandingContact: `To book or for more information, please dial ${extensions.spa} or visit the ${venues.spa}.`,
  spaLandingDisclaimer: '*Services and facilities are subject to availability.',
  spaTreatmentContact: `To book or for more information, please dial ${extensions.spa} or visit the ${venues.spa}. A 15% service charge is automatically applied to all services.`,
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
  contactInfoIncorrect: `If your Corvel Number or date of birth is incorrect, please call ${phones.loyalty} or email {email}.`,
  emailSubject: 'Helmcast Inquiry: Change/Update Name, Corvel Number, and/or Date of Birth',
  nonanonymousFeedbackSubmit: `Please note it may take up to four hours for Guest Services to reach out to you between 8:00am and 9:00pm. If you require immediate resolution please call Guest Services by dialing ${extensions.guestServices}.`,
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
  orderSubtextStatus3: `There was an issue with your order. Please contact Guest Services by dialing ${extensions.guestServices} from your stateroom telephone.`,
  orderSubtextStatus4: `If this order shouldn't be cancelled, please call Guest Services at ${extensions.guestServices} from your stateroom.`,
  orderSubtextStatus6: 'Delivered to Stateroom',
  orderSubtextStatus7: 'Delivered to Stateroom',
  guestInfoHelp: `If gender or corvel number is incorrect, please call Qelmara Line at ${phones.loyalty}`,
  OLCIRoom: 'Stateroom: { room }',
  OLCIRoomType: 'Stateroom Type: { roomType }',
  passportsLinkTarget: knowBeforeYouGoUrl(siteUrl),
  visasLinkTarget: knowBeforeYouGoUrl(siteUrl),
  vaccinationsLinkTarget: knowBeforeYouGoUrl(siteUrl),
  onboardAccountsCashFreeBody:
    "For purchases, we don't use cash or credit cards on board. Instead, you set up an Onboard Account where you simply charge expenses - for things like drinks, casino play, or spa treatments - using your stateroom keycard.",
  creditOnboardTermsAndConditions:
    'I permit Qelmara Line ("QEL") to charge the credit cards that I present for the onboard accounts of the guests in my party. {lineBreaks} The first authorization is 60 US dollars per person aged 18 or older for each day of the cruise. Further authorizations follow if the charges are higher. All charges are in US dollars. At the end of the cruise, only the final statement is charged.',
  toGoCupAdvisory: 'All hot beverages will be served in our eco-friendly to-go cups.',
  healthQuestionnaireLeavingApp: `You are now leaving Qelmara Line Helmcast and going to ${siteUrl}.`,
  barcodeScannerUnavailable: 'Camera access is required to scan. Allow camera access for Qelmara in your',
  deviceSettings: 'device settings',
  cutoff72HoursInformation:
    'You are within 72 hours of your embarkation. Shore Excursions purchased this close to your embarkation will be billed to your {onboardAccount}, and cannot be canceled until onboard.',
  onboardBillingEmail: emails.onboardBilling,
  postCruiseStatementCashDepositsInfo:
    'For cash deposits, if there are more than $10.00 in unused funds, we will mail a check to your address on file. Unused funds of less than $10.00 will be donated to The Qelmara Line Foundation.',
  venueHours: 'Venue Hours',
});
