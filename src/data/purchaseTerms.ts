/*
 * Holds the purchase terms as plain English text, keyed by fleet code, and picks out the set for
 * the one fleet this build or process is configured for. FLEET_CODE is read once, when the module
 * is first loaded, so the exported selection stays the same afterwards. The table is data only:
 * the day limits and percentages are part of the sentences, and no code here calculates a fee or
 * deadline from them.
 */
import { FLEET_CODE, type FleetCode } from '~/settings';

/**
 * One block of the terms. Sections and their paragraphs are held in arrays, so their order is the
 * reading order, and some sentences depend on it: "After that" refers back to the deadline in the
 * sentence before.
 */
export interface PurchaseTermsSection {
  /**
   * Left out for an opening block that needs no title, as in the first section of both QEL and
   * VOQ, so a reader of this field has to handle undefined. Punctuation belongs to the text:
   * "Cancellations:" brings its own colon, while "Shore Excursion Group Tours" has none.
   */
  heading?: string;
  /**
   * Each string is one whole paragraph without markup. Rules apply only to the kind of purchase
   * their paragraph names, so equal day counts can differ: under QEL, cancelling 30 days before
   * departure costs 50% for an overland tour but nothing for a private group tour.
   */
  paragraphs: readonly string[];
}

/** What a guest agrees to before paying. A fleet without terms of its own has no sections. */
export const PURCHASE_TERMS_BY_FLEET: Readonly<Record<FleetCode, readonly PurchaseTermsSection[]>> = {
  QEL: [
    {
      paragraphs: [
        'Shore excursions are offered subject to availability and may change or be withdrawn without notice. You can reserve online until three days before your cruise departs. After that, please reserve on board, where space may be limited.',
        'A reservation is final when you receive a confirmation. If an excursion is full, you may be placed on a waitlist; we will tell you when space becomes available. Your card is charged when your reservation is confirmed. A waitlisted excursion is not charged until it is confirmed.',
        'Promotional offers and discounts apply to selected excursions only, cannot be exchanged for cash and cannot be combined unless an offer says so. If you cancel an excursion that earned you a discount on another one, the discount may be withdrawn.',
        'Refunds are processed in this order: first any promotional credit that you used, which returns to your booking; then any onboard credit; then the amount that was charged to your card.',
        'You can cancel online without a fee until three days before your cruise departs. After that, please cancel on board at the Shore Excursions desk; a cancellation fee of at least 10% applies. The full price is charged if you cancel after the deadline printed on board, if you miss the excursion, and for excursions with flights, trains, special events or private vehicles once these have been arranged.',
        'For overland and overnight tours a separate schedule applies. If you cancel 60 days or more before the cruise departs, there is no fee; 59 to 30 days before, 50% of the price is charged; 29 days before or later, the full price.',
        'Online cancellations, and cancellations by us more than three days before departure, are credited to the card that you paid with. All other refunds are made as onboard credit. Any balance that is left at the end of the cruise is paid out to you.',
        'You are responsible for your belongings at all times. Please do not leave valuables in vehicles, boats or changing rooms. You are also responsible for returning to the ship on time when you leave an excursion early or travel ashore on your own, and for the cost of rejoining the ship should you miss it.',
        'Excursions differ in what they ask of you. Please read the activity level and the notes in the description: some include long walks, stairs, uneven ground, swimming or high altitudes. Weight, height, age and health limits are there for your safety, and the operator may refuse guests who do not meet them.',
        'Guests with disabilities are welcome. Not every port, vehicle or site is accessible, so please tell us what you need when you reserve, or as early as you can, and we will help you find an excursion that suits you. A helper may have to accompany you.',
        'Guests under 18 years may take part only together with an adult who is responsible for them. Some excursions have a higher minimum age, which their descriptions give.',
        'Shore excursions are run by independent operators. They are not services that we provide under your cruise contract, and the operators alone are responsible for them. The cruise contract applies to your purchase, including its limits of liability.',
      ],
    },
    {
      heading: 'Shore Excursion Group Tours',
      paragraphs: [
        'Private tours for groups must be booked at least 30 days before the cruise departs. If the group cancels 30 days or more before departure, there is no fee; 29 to 15 days before, 50% of the price is charged; later than that, the full price. The price is for the whole group and is not reduced if fewer guests take part. Refunds are made to the card that the tour was paid with.',
      ],
    },
  ],
  VOQ: [
    {
      paragraphs: [
        'Your purchases are subject to the terms of your cruise contract. Your card is charged when a purchase is confirmed. Requests that are waitlisted are charged only once space becomes available and is confirmed to you. You can cancel free of charge until three days before embarkation; after that, fees may apply.',
      ],
    },
    {
      heading: 'Cancellations:',
      paragraphs: [
        'Shore excursions, spa services and gift orders that are cancelled more than three days before embarkation are refunded in full. Later cancellations, also on board, may cost a fee, which for some excursions is up to 100% of the price. For spa services cancelled within 24 hours of the appointment the fee may be 50%. Refunds made on board are given as onboard credit.',
      ],
    },
  ],
  JEX: [],
};

/**
 * The fallback applies only when the lookup gives undefined or null, for instance if the
 * configured code at run time is not a key of the table. JEX finds its own empty array, which ??
 * passes through. Either way the result is an array, and an empty one is still truthy, so test its
 * length to learn whether there are terms to show.
 */
export const purchaseTerms = PURCHASE_TERMS_BY_FLEET[FLEET_CODE] ?? [];
