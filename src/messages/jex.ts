/*
 * Builds one fleet's catalogue of texts from that fleet's settings. Text is filled in at two
 * different times. What stands in ${...} is written in when jexTexts is called, while a name in
 * plain braces, such as {title}, stays in the text until the formatter replaces it with a screen's
 * value. Some entries reuse the wording of a common catalogue instead of repeating it, so an edit
 * there changes them here too. The excursion terms come from one helper because two keys need the
 * same wording, and link produces HTML, so the text around it has to be rendered as HTML.
 */
import type { FleetSettings } from '~/data/fleet';
import { boardingPass } from './common/boardingPass';
import { excursions } from './common/excursions';
import { home } from './common/home';
import { information } from './common/information';
import { spa } from './common/spa';
import { link } from './link';

/** These terms show on the booking form and on the ticket. */
const excursionTerms = (operator: string, lineName: string) =>
  `1. ${operator} acts only as agent for the independent operators of shore tours and is not liable for the tours or for the acts of their operators. { lineBreak } 2. Please read these terms together with the Booking and Travel Conditions of ${lineName}, which apply to your purchase. { lineBreak } 3. Shore tours are non-refundable, except where consumer law requires a refund or where ${lineName} cancels the tour before the deadline advertised on board.`;

/**
 * Each value must be a plain string, since the catalogue is merged by key over the common texts.
 * In shorexEventCantBeCancelled the venue is fixed here, but {title} waits for the screen.
 * Placeholder names are a contract with the callers: excursionTerms uses lineBreak and
 * creditOnboardTermsAndConditions uses lineBreaks, and a value passed under another name leaves a
 * blank. With max 120, excursionWeightLimit reads "There is a weight limit of 120 kg for this
 * tour." The line break in infoBody and chatHelp separates paragraphs for formatParagraphs. A
 * brace inside a setting would be parsed as a placeholder.
 */
export const jexTexts = ({
  lineName,
  operator,
  siteName,
  siteUrl,
  bookingSiteName,
  bookingSiteUrl,
  emails,
  phones,
  extensions,
  venues,
  dailyProgram,
}: FleetSettings) => ({
  brand: 'Jexley',
  appName: lineName,
  logoAltText: 'Jexley Logo',
  marketingOptIn:
    '(Optional) I would like to receive promotional emails from { brand }. I understand that I can opt-out at any time.',
  privacyPolicyURL: `${siteUrl}/en/au/privacy-policy`,
  services: 'Menu of Services',
  userID: 'Dovrinel Number',
  weight: 'Weight (kg)',
  shipPhone: 'ship emergency contact',
  dressCodeText:
    "During the day casual wear such as shorts, pool/beachwear, distressed jeans, and men's tank tops are suitable. However after 5.30pm, 'smart casual' clothing is required in the public lounges and restaurants.",
  dressCodeCasualText:
    'Think blouses, nice dresses, skirts, polo shirts, button-downs, chinos, dress pants, dark-wash jeans, and practical footwear.',
  topCardTitle: 'Discover The World With Us',
  topCardParagraph: 'Cruise in signature Jexley style to 17 unique destinations and over 464 ports.',
  viewDestinationsUrl: `${siteUrl}/en/au/destinations`,
  journeyCountDown: 'Your journey starts in {countdownFlipper}',
  homeCarouselTitle: 'Explore Jexley',
  homeCarouselTitle1: 'Activities Ashore',
  homeCarouselTitle2: 'Dining for Everyone',
  homeCarouselTitle3: 'Relax & Rejuvenate',
  homeCarouselTitle4: 'It’s Your Holiday, Your Way!',
  homeCarouselTitle5: 'Our Fleet',
  homeCarouselCommunityTitle: 'Contribution to the Community',
  homeCarouselParagraph1:
    'Snorkel over a reef, wander through a local market or sit back on a scenic drive. Our shore tours make the most of every port.',
  homeCarouselParagraph2:
    'From fish and chips by the pool to a long dinner with friends, there’s something on board to suit every taste and every member of the family.',
  homeCarouselParagraph3:
    'Leave your worries ashore. Unwind with a massage, a facial or a quiet hour by the water at our spa.',
  homeCarouselParagraph4:
    'Live music, comedy, trivia, deck games or doing nothing at all: fill your days on board just the way you like.',
  homeCarouselParagraph5:
    'We’ve been taking Aussies and Kiwis to sea for generations. Meet the ships that sail from home ports near you.',
  homeCarouselCommunityParagraph:
    'We work with the communities we visit, supporting schools, health care and clean beaches across the Pacific.',
  homeCarouselCTA1: 'Explore Shore Tours',
  homeCarouselCTA2: 'Discover Dining Options',
  homeCarouselCTA3: 'Learn More',
  homeCarouselCTA4: 'Explore What’s on Board',
  homeCarouselCTA5: 'Explore Our Fleet',
  homeCarouselCommunityCTA: 'Learn More',
  currentCruise: home.currentCruise,
  allAboardLatestInfo:
    'All aboard time subject to change. Confirm most current time at gangway before leaving ship.',
  setSail: 'Welcome',
  missingOrConflictingData:
    'Missing or conflicting data. Please see Reception who can check the information we have on file.',
  excursionBookingGenericError: `There seems to be an issue with this excursion. Please see the ${venues.excursionsDesk} for more information.`,
  happeningOnBoard: dailyProgram,
  wifiName: '"Jexley"',
  wifiConnectionStep3b: `Reopen ${lineName} and enjoy`,
  loginUsername: 'Email Address / Dovrinel Code',
  username: 'Email Address',
  exploreExperiences: `Explore ${lineName}`,
  skipLoginAndExplore: `Skip login & explore ${lineName}`,
  loginInstructions: 'Log in with your Jexley account or tap register below. All fields are required.',
  loginBiometricsInstructions:
    'Login with your Touch ID or Face ID, or cancel to log in using your Jexley account.',
  invalidLogin: 'Your Email/Dovrinel Code and/or password does not match our records. Please try again.',
  emailOrIDValidation: 'Enter a valid email address or Dovrinel Code',
  alreadyHaveAccount: `Already have an account on ${siteName}?`,
  loginIntro:
    'You can explore everything Jexley has to offer, however registration and ship information will not be available until day of sailing.',
  unauth: `Please visit ${venues.guestServices} to check the information you entered.`,
  signedYouIn: 'We’ve reset your password and signed you in. Welcome back to Jexley.',
  onShipPasswordReset:
    'Please see Reception and provide them with the email address used for your account and they will reset it for you.',
  touTitle: 'Jexley Cruise Line {appName} Terms of Use',
  keycardScanError:
    'There was a problem scanning your room keycard. Please register manually below, or hit the back arrow to try scanning again.',
  toGetStartedScanKeycard: 'To get started, scan your room keycard.',
  getCodeFromGuestServices: `Please visit ${venues.guestServices} and provide the team with the email address you need reset.`,
  usernameReminder:
    'After you register, your username will usually be your first initial, last name, and room number.',
  alreadyReg: `This email address is already registered on ${siteName} or in the Jexley app. Please click here to {logIn}. If you have forgotten your password, click here to {reset} it.`,
  alreadyRegSrOnly: `This email address is already registered on ${siteName} or in the Jexley app.`,
  guestNotFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport and/or room keycard. If the issue persists, please see Reception who can check the information we have on file.",
  guestMultiFound:
    "The information you have entered does not match our records. Please make sure you're entering information that matches your passport. If the issue persists, please see Reception who can check the information we have on file.",
  ageUnauth: 'Only guests age thirteen or older are permitted to register and use the Jexley app.',
  registrationAccountExistsMismatch:
    "Looks like you already have an account registered with us but the email address and/or Dovrinel Code you entered doesn't match what we have in our records. Contact us to update your details.",
  passwordResetNoAccount: "The Dovrinel Code provided doesn't have an account. Sign up for an account now.",
  simpleLoginDetailsMismatch:
    'Your date of birth and/or room number do not match our records. Please try again.',
  eventsName: dailyProgram,
  emptyItineraryOnDisembarkDate:
    'Thanks for sailing with Jexley, we look forward to seeing you again in the future.',
  diningCantBeCancelled: `Your dining reservation can't be cancelled here at this time. To cancel it, please dial ${extensions.dining} from any ship telephone.`,
  shorexCantBeCancelled: `Please visit ${venues.guestServices} if you need to cancel. Cancellation fees may apply.`,
  shorexEventCantBeCancelled: `Please visit ${venues.guestServices} if you need to cancel {title}. Cancellation fees may apply.`,
  addEventsToItinerary: 'Book a shore tour or add an activity to plan your day.',
  noEventsMessage: `We're still preparing today's events. Please see ${dailyProgram} for what's on.`,
  chatHeader: 'Messages',
  noContactsFound:
    "We can't find a guest by that name or the guest hasn't registered yet in Jexley. Please try again.",
  onboardStatement: 'Account',
  recentChargesMessage:
    'This is your onboard account. Recent charges may not yet appear. Please visit a self-service kiosk or reception if you have any questions.',
  balanceDueUSD: 'Balance Due AUD',
  nonRefundableBalanceDueUSD: 'Non-refundable Balance AUD',
  fetchingStatement: 'Fetching your onboard account, please wait...',
  stateroom: 'Room',
  stateroomNumber: 'room #',
  stateroomType: 'room type',
  stateroomValidation: 'Enter a room',
  charge: 'Charges',
  servicesInfo: `To update your communication preferences, please log in on ${siteName}.`,
  noBookingFoundOnShip: 'There was an error finding this booking number, please visit Reception.',
  noBookingFoundOffShip: `We could not find this booking number. Please call ${phones.reservations} in Australia or ${phones.reservationsAbroad} from New Zealand.`,
  suitesOrGuests: 'Guests',
  changeEmailWarning: `Changing your email address also changes the email address you use to log in to the Jexley app and ${siteName}. You will be logged out and will need to log in with your new email address. Are you sure you want to continue?`,
  excursionBookingTooClose:
    "We're sorry. This shore tour is too close to another on your itinerary. Please select a later departure time (if available), or choose another shore tour.",
  checkOutEvents: 'Please select another day.',
  cancellationPolicyKVTToursInfo:
    'Tours can be cancelled up until the cancellation deadline advised by the Shore Tours Manager. This is advertised on the tour information form and at the Tour Office (usually 48 hours before port call).',
  excursionWeightLimit: 'There is a weight limit of {max} kg for this tour.',
  shorexPurchaseTicketInfo: 'Your tickets will be delivered to your stateroom on embarkation day.',
  shorexTermsAndCondtions: excursionTerms(operator, lineName),
  shorexDigitalTicketPrecruise:
    'Your digital ticket will be available on day 1 of your cruise via your Wallet.',
  ticketInfoAtYourLeisure: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices}.`,
  ticketInfoEarly: 'This is not a ticket. Your ticket(s) will be delivered to your room.',
  ticketInfoMorning: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices} upon arrival.`,
  ticketInfoNoon: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices} no later than an hour prior to your tour departure time.`,
  ticketInfoNoArrivalTime: `This is not a ticket. Please pick-up your ticket(s) from ${venues.guestServices} no later than an hour prior to your tour departure time.`,
  ticketInfoUnavailable: `We are unable to retrieve your ticket information at this time. Please visit ${venues.guestServices} for your ticket information.`,
  shorexTicketTermsAndConditions: excursionTerms(operator, lineName),
  diningTitle: 'Award Winning Gourmet Dining',
  diningSubtitle:
    'Come hungry! Whether you’re after a relaxed breakfast, a quick bite between activities or a special dinner for two, our chefs have you covered with fresh produce and flavours from home and around the world.',
  diningNoCruise:
    'With up to 17 different dining experiences across our fleet, there’s always something new to try, from family favourites to restaurants worth dressing up for.',
  menuDisclaimer: 'Menus are samples only and may change on board.',
  noMenu: 'Please see our restaurant team for current menus.',
  phoneInfoForReservations: `To make or cancel a reservation, please dial ${extensions.guestServices} from any ship telephone.`,
  toCancelReservation: `To cancel, please dial ${extensions.dining} from any room or public phone within 24 hours of your reservation.`,
  contentWillChange: `This page changes as you add or remove selections. For a reservation that includes guests from another room, please dial ${extensions.dining} from any ship telephone. All fields are required unless marked optional.`,
  unescoAltText: excursions.unescoAltText,
  unescoCode37:
    'This itinerary offers shore excursions visiting UNESCO World Heritage sites. The price of this tour includes a small donation to UNESCO’s World Heritage Fund.',
  unescoCode38:
    'This itinerary offers shore excursions visiting UNESCO World Heritage sites. The price for this exclusive, enhanced World Heritage shore excursion includes a small donation to UNESCO’s World Heritage Fund.',
  spaLandingContact: 'Call or Visit the Spa & Wellness to make an appointment or for additional information.',
  spaLandingDisclaimer: 'Disclaimer: Services and facilities are subject to availability.',
  spaTreatmentContact:
    'Call or Visit the Spa & Wellness with Dr. Osric Dravik to make an appointment or for additional information.',
  downloadDrDravikPDF: spa.downloadDrDravikPDF,
  feedbackPageTitle: 'Let Us Know',
  feedbackParagraph:
    'We’d love to hear what you think. Tell us what you’re enjoying and what we could do better.',
  submittedFeedbackTitle: 'Thank you for letting us know!',
  nonanonymousFeedbackSubmit:
    'Please note it may take up to four hours for our teams to reach out to you between 8:00am and 9:00pm. If you require immediate resolution please call reception.',
  anonymousFeedbackSubmit:
    'Your feedback is greatly appreciated and will help us provide you the best possible service in the future.',
  submitSuiteRequired:
    'Guest Services needs your room number to contact you. If you\'d like to leave this feedback anonymously please uncheck the "I\'d like to be contacted by Guest Services" box.',
  infoBody:
    'Welcome to the {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person icon from your message inbox and your contact list will appear. We’ve already added the other guests in your room to your contact list. In order to add another guest, simply search by first or last name on the Contacts page.',
  chatHelp:
    'Welcome to the {appName} chat feature.\nTo begin chatting with a fellow guest, click on the person with a plus icon above to arrive at your contacts list where you will automatically see your roommates added. To add new guests, simply search by first or last name and add them to your contacts then message them directly.',
  lifeRing: 'Who Put The Pineapple In The Pool?',
  smartBannerTitle: lineName,
  smartBannerAuthor: `By ${lineName}`,
  unauthComplimentarySubtitle: `Get free access to ${siteName} when on board.`,
  unauthDiningSubtitle: 'View menus for all of our appealing onboard dining venues.',
  unauthPressreaderTitle: information.unauthPressreaderTitle,
  unauthPressreaderSubtitle: information.unauthPressreaderSubtitle,
  unauthItinerarySubtitle: 'Stay on top of your activities including booking shore excursions and more.',
  unauthAccountProfileSubtitle: information.unauthAccountProfileSubtitle,
  contactInfoIncorrect: `If your name, Dovrinel Code or date of birth is incorrect, please call ${phones.reservations} in Australia or ${phones.reservationsAbroad} from New Zealand.`,
  emailSubject: `${lineName} Inquiry: Change/Update Name, Dovrinel Code, and/or Date of Birth`,
  orderingSubtitle:
    'Schedule a pick-up, delivery or request a service for your room. You can send one type of request at a time.',
  orderingConfirmationDelivery: 'Your order will be sent to your stateroom shortly.',
  orderingConfirmationPickup: 'Your item will be picked up shortly.',
  orderingConfirmationDeliveryPickup:
    'Your order will be sent to your stateroom shortly. Your item will be picked up shortly.',
  orderingConfirmationServiceRequest: 'Thank you for submitting your service request.',
  orderAmenitiesError:
    'Your order could not be submitted at this time. Please try again later. If the problem persists, please call Reception.',
  orderSubtextStatus3: `There was an issue with your order. Please contact us by dialing ${extensions.guestServices} from your room telephone.`,
  orderSubtextStatus4: `If this order shouldn't be cancelled, please dial ${extensions.guestServices} from your room telephone.`,
  orderSubtextStatus6: 'Delivered to Room',
  orderSubtextStatus7: 'Delivered to Room',
  loyaltyLevel: 'NA',
  guestInfoHelp: `If gender or Dovrinel Number is incorrect, please call ${phones.loyalty}.`,
  OLCIRoom: 'Stateroom: { room }',
  OLCIRoomType: 'Stateroom Type: { roomType }',
  passportsLinkTarget: `${siteUrl}/en/au/help/passports-and-visas`,
  visasLinkTarget: `${siteUrl}/en/au/faq#visas`,
  vaccinationsLinkTarget: `${siteUrl}/en/au/faq`,
  onboardAccountsCashFreeBody:
    "For purchases, we don't use cash or credit cards on board. Instead, you set up an Onboard Account where you simply charge expenses - for things like drinks, casino play, or spa treatments - using your stateroom keycard.",
  creditOnboardTermsAndConditions: `I permit ${lineName} to charge the cards that I present for the onboard accounts of the guests in my party. The first authorisation is 60 dollars per guest aged 18 or over for each day of the cruise. Further authorisations follow if the charges are higher. For a guest who turns 18 on board, this applies from the birthday on. Charges are in U.S. dollars. {lineBreaks} After your final statement, your bank releases any amount that is still held. {lineBreaks} If you present a debit card, the amounts that are held come out of your available funds, and you cannot use them until your bank releases them.`,
  booking: 'Booking/Guest No.',
  roomNumber: 'Room',
  voyageName: 'voyage name',
  voyageNumber: 'cruise code',
  numberNights: 'number of nights',
  embarkTime: 'Check in Time',
  embarkPort: 'Embarkation Port',
  timeToBeAssigned: 'To Be Assigned',
  confirmedDining: 'Dining Preference',
  disembarkTime: 'Disembark',
  prePostTransfer: 'Flights & Transfers',
  guestDetailsLabel: boardingPass.guestDetailsLabel,
  guestDetailsValue:
    'Please check all of your details. Names must match your photo identification or passport. Please also check your departure date and port.',
  checkInProcessLabel: boardingPass.checkInProcessLabel,
  checkInProcessValue1: `Please arrive at the port at the time stated above. Show this digital boarding pass to a ${lineName} representative. Bring your photo identification or passport and the card you registered for your onboard spending. Please update the app the night before you sail.`,
  checkInProcessValue2:
    'Check-in times are enforced, and arriving early causes queues. Check-in closes 1 hour before departure. Guests who arrive later may miss the cruise and forfeit their fare.',
  checkInProcessValue3: `Thank you for choosing ${lineName}. "Come as you are, sail away happy!"`,
  checkInProcessValue4: 'For our full Booking and Travel Conditions see: {url1}',
  checkInProcessValue4Url1: `${siteUrl}/en/au/booking-and-travel-conditions`,
  noBoardingPass: `Your boarding pass is not available yet. It can be loaded up to 60 days before sailing, once the final payments for your room are made. Please complete your check-in on ${link(`${bookingSiteUrl}/login`, bookingSiteName)}.`,
  accessYourWallet:
    'A simple and fast way to access your boarding pass, digital cruise card, and shore tour tickets.',
  cruisePass: 'Digital Cruise Card',
  noDigitalKeycardAvailable: 'No Digital Cruise Card available.',
  toGoCupAdvisory: 'All hot beverages will be served in our eco-friendly to-go cups.',
  healthQuestionnaireLeavingApp: 'You are now leaving the app and going to an external website.',
  securityPhotoNoGuests:
    'There was an issue with your account, please log in again to fix this issue. If the issue persists, please email us at { email } to resolve the issue.',
  securityPhotoNoGuestsEmail: emails.information,
  barcodeScannerUnavailable: `Camera access is required to scan. Allow camera access for ${lineName} in your`,
  deviceSettings: 'device settings',
});
