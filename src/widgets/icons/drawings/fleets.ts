import { box, circle } from './drawing';

const disc = circle(12, 12, 10.5);
const ring = circle(12, 12, 9.8);
/** A compass star whose long ray is the tail of the letter Q. */
const compass =
  'M11.4 4.8L12.1 9.6L14.2 8.6L13.2 10.7L18.0 11.4L13.2 12.1L22.0 22.0L12.1 13.2L11.4 18.0L10.7 13.2L8.6 14.2L9.6 12.1L4.8 11.4L9.6 10.7L8.6 8.6L10.7 9.6z';
const compassRing = circle(11.4, 11.4, 9.2);
const quills = 'M5.4 7.1Q9.7 8.3 11.7 18.6 7.4 14.1 5.4 7.1zM18.6 5.8Q12.7 8.1 12.2 18.6 17.1 14.6 18.6 5.8z';
/** A letter J that ends in a wave. */
const wave =
  'M12.2 6.2a1.2 1.2 0 0 1 2.4 0v6.6c.8 1.7 1.7 1.9 2.8 1.1.9-.7 1.8-.7 2.7-.3l-.5 1.6c-.5-.2-.9-.1-1.4.2-1.4 1-2.6.9-3.7-.1-.2 1.9-1.6 3-3.7 3-1.8 0-3.2-.8-3.8-2.4a1.2 1.2 0 0 1 2.2-.8c.3.6.8.9 1.5.9 1 0 1.5-.6 1.5-1.8z';

/** The fleets' emblems: on a ring, or cut out of a disc. */
export const fleets = {
  QELLogo: { line: compassRing, solid: compass },
  QELLogoSolid: { solid: circle(11.4, 11.4, 10.4) + compass },
  VOQLogoSolid: { solid: disc + quills },
  JEXLogo: { line: ring, solid: wave },
  JEXLogoSolid: { solid: disc + wave },
  VoquenneHerald: { line: `${box(3.5, 2.5, 17, 19)}M7 6.8h10M7 11v6.5h4.5V11zM15 11h2M15 14.3h2M15 17.5h2` },
  Voquenne30thAnniversary: {
    line: `${circle(12, 10, 7.5)}M8 16.5L6.5 22l5.5-2 5.5 2-1.5-5.5M7.8 8c1.2-1.5 3.4-.8 3.2.7-.1 1-1 1.3-1.6 1.3.9 0 1.9.4 1.9 1.5 0 1.7-2.5 2.2-3.7.7M15 7.3c1.2 0 1.6 1.4 1.6 2.7s-.4 2.7-1.6 2.7-1.6-1.4-1.6-2.7.4-2.7 1.6-2.7z`,
  },
};
