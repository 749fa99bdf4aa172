/**
 * Texts for failures: pages and loading, a list of remedies to try, and the reasons why a form or
 * an excursion booking is refused. Some are near twins: `overlappingExcursionWarning` and
 * `excursionBookingTooClose` differ only in that the first also suggests another excursion, so a
 * change to one may concern the other. `redirect` puts its question straight after `{message}`, so
 * the inserted text must bring its own full stop, as `authenticationRequired` does.
 * `resetBoundaryAnd` ends in "or" and needs something to follow it.
 */
export const errors = {
  lifeRing: 'Oops, page not found.',
  lifeRingMessage: "Something's wrong here, give us a moment while we fix this and try again later.",
  lifeBoatMessage: 'There was a problem loading the app. Please try refreshing.',
  offShipProtection:
    "We can't find the feature you are trying to access. Some functions are only available after boarding.",
  seeDesk: 'See Shore Excursions Desk for details.',
  closeAndReopenApp: 'Close and reopen the application',
  closeAndReopenWebApp: 'Close and reopen the web application',
  logOutLogIn: 'Log out and log in again',
  clearApplicationCache: 'Clear application cache and restart application',
  clearBrowserCache: 'Clear browser cache and reload the page',
  checkForAppUpdates: 'Check for app updates in the app store',
  ifProblemPersistTry: 'If problems continue, please try the following',
  resetBoundaryAnd: 'Refresh and try the current page again, or',
  resetTryAgainAriaLabel: 'Refresh and try current page again.',
  redirect: '{message} Would you like to continue?',
  authenticationRequired: 'Authentication required, redirecting to login page.',
  fullAuthenticationRequired: 'This feature requires you to log in with your email and password.',
  somethingWentWrongOnOurEnd: 'Something went wrong on our end. Please try again later.',
  overlappingExcursionWarning:
    "We're sorry. This excursion is too close to another on your itinerary. Please select a later departure time (if available), or choose another excursion.",
  somethingWentWrong: 'Oops, something went wrong!',
  problemWithYourSubmission: 'There was a problem with your submission',
  problemWithFormSubmission: 'There were errors with your form submission:',
  selectAtLeastOneGuest: 'You must select at least one guest to complete a reservation.',
  selectAtLeastOneGuestCredit:
    'You must apply at least one guest credit. Please select a guest credit to use or deselect complimentary dining.',
  guestWeightRequired: 'Please enter a weight for all selected passengers.',
  excursionWeightLimitExceeded:
    'Some guests are over the maximum weight limit for this tour. Weight will be verified prior to boarding this specific tour. Please deselect the over-limit guests before confirming the booking.',
  surcharge: 'Surcharge',
  pinLock: 'Your account is locked.',
  excursionBookingNotCompleted:
    "We're sorry. There was a problem and the booking was not completed. Please try again, or see the Shore Excursion office.",
  excursionBookingTooClose:
    "We're sorry. This excursion is too close to another on your itinerary. Please select a later departure time (if available).",
  excursionAlreadyBooked:
    "We're sorry. One or more guests has already booked this excursion. Please deselect those guests and try again.",
  excursionBookingNoSpaceLeft:
    "We're sorry. There are no spaces left on this excursion. Please select another departure time (if available).",
  excursionBookingGenericError:
    'There seems to be an issue with this excursion. Please see the Shore Excursion office for more information.',
  networkProblem: 'There was a problem connecting to the network. Please try again later.',
  missingOrConflictingData:
    'Missing or conflicting data. Please see Guest Services who can check the information we have on file.',
  unknownError: 'An unknown error has occurred. Please try again later.',
  noImageAvailable: 'No image available',
  required: 'Required',
  passwordRequirementsNotMet: 'Password does not meet the requirements',
  passwordsMustMatch: 'Passwords must match',
};
