import { box, circle } from './drawing';

const disc = circle(12, 12, 10.5);
const ring = circle(12, 12, 9.8);
const sails =
  'M11.3 4.5v10H6.5c.6-4 2.2-7.3 4.8-10zM13 6.5c2.3 2.2 3.7 4.9 4.2 8H13zM5.8 16.2h12.4c-.9 1.9-2.2 2.8-4 2.8H9.8c-1.8 0-3.1-.9-4-2.8z';
const star = 'M12 3.8l2.1 6.1 6.1 2.1-6.1 2.1-2.1 6.1-2.1-6.1L3.8 12l6.1-2.1z';
const wave = (y: number) => `M5 ${y}c2.3-1.9 4.7-1.9 7 0s4.7 1.9 7 0v2.2c-2.3 1.9-4.7 1.9-7 0s-4.7-1.9-7 0z`;
const waves = wave(7.3) + wave(11.8);

/** The fleets' emblems: on a ring, or cut out of a disc. */
export const fleets = {
  QELLogo: { line: ring, solid: sails },
  QELLogoSolid: { solid: disc + sails },
  VOQLogoSolid: { solid: disc + star },
  JEXLogo: { line: ring, solid: waves },
  JEXLogoSolid: { solid: disc + waves },
  VoquenneHerald: { line: `${box(3.5, 2.5, 17, 19)}M7 6.8h10M7 11v6.5h4.5V11zM15 11h2M15 14.3h2M15 17.5h2` },
  Voquenne30thAnniversary: {
    line: `${circle(12, 10, 7.5)}M8 16.5L6.5 22l5.5-2 5.5 2-1.5-5.5M7.8 8c1.2-1.5 3.4-.8 3.2.7-.1 1-1 1.3-1.6 1.3.9 0 1.9.4 1.9 1.5 0 1.7-2.5 2.2-3.7.7M15 7.3c1.2 0 1.6 1.4 1.6 2.7s-.4 2.7-1.6 2.7-1.6-1.4-1.6-2.7.4-2.7 1.6-2.7z`,
  },
};
