/**
 * Texts for crew who act for guests, from booking states to password resets. The names in braces
 * must match the values passed on formatting, so rename them in both places.
 */
export const crew = {
  selectGuest: 'Select Guest',
  booked: 'Booked',
  overlappingExcursion: 'Overlapping Excursion',
  waitlisted: 'Waitlisted',
  guestPasswordResetPageTitle: 'guest password reset',
  guestPasswordResetPageBody: "Enter a guest's email address and submit.",
  guestPasswordResetConfirmationReset: 'Guest reset code: {confirmationResetCode}',
  guestPasswordResetConfirmationResetDesc:
    'Please give this reset code to the guest and have them enter it after tapping on "Forgot Password" in {appName}.',
  insufficientRole: 'Insufficient crew role to access this feature.',
};
