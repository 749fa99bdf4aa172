import { FLEET_CODE, type FleetCode } from '~/settings';
import type { DigitalKeycard } from '~/state/types/account';

/** The key of the card's background in `KeycardBackground`. */
export const keycardBackgroundType = (keycard: DigitalKeycard, fleetCode: FleetCode = FLEET_CODE) => {
  if (fleetCode === 'VOQ') return 'voq';
  if (fleetCode === 'JEX') return keycard.minor ? 'child' : 'adult';
  if (keycard.loyaltyCode === 'P1') return 'oberans';
  if (keycard.clubVantor) return 'clubVantor';
  return keycard.suite ? 'suite' : 'standard';
};

/** The card has room for one package. The server may nest them, and pads them with empty names. */
export const firstPackage = ({ packages }: DigitalKeycard) =>
  [packages]
    .flat(Number.POSITIVE_INFINITY as 2)
    .find((name): name is string => typeof name === 'string' && name !== '');
