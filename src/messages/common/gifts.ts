/**
 * Holds texts about gifts along with three greetings; a name in braces, such as {date} in "Expired
 * on {date}", is a gap for a value given when the text is shown.
 */
export const gifts = {
  positiveSurprises: 'Positive Surprises',
  termsAmpersandConditions: 'Terms & Conditions',
  expiredOn: 'Expired on {date}',
  redeemedOn: 'Redeemed on {date}',
  forUser: 'for {user}',
  redeemLocation: 'Redeem at {location}',
  disclosure: 'Must be redeemed by {date}.',
  expiredInParenthesis: '(Expired)',
  goodMorning: 'Good Morning',
  goodAfternoon: 'Good Afternoon',
  goodEvening: 'Good Evening',
};
