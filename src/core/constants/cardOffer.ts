/** A deep link that contains the fragment opens the card offer whose id follows it. */
export const CARD_OFFER_PATHS = {
  BARCLAYS_FRAGMENT: '/barclays-card/',
  BARCLAYS_PATHNAME: '/barclays-card',
} as const;
