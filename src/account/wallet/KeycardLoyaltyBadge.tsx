/*
 * Picks the loyalty image of a keycard, where VIP status overrides the loyalty level.
 */
import type { DigitalKeycard } from '~/state/types/account';
import { LoyaltyLevelImage } from '~/widgets/media/LoyaltyLevelImage';

export const KeycardLoyaltyBadge = ({ keycard }: { keycard: DigitalKeycard }) => (
  <LoyaltyLevelImage level={keycard.vip ? 'VIP' : keycard.loyaltyLevel} />
);
