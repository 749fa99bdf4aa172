import { LOYALTY_TIERS } from '~/core/constants/loyalty';
import { LOYALTY_TIER_IMAGES } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import type { DigitalKeycard } from '~/state/types/account';

/** The picture of the guest's loyalty tier. Tiers without a picture show nothing. */
export const KeycardLoyaltyBadge = ({ keycard }: { keycard: DigitalKeycard }) => {
  const tier = LOYALTY_TIERS[FLEET_CODE]?.[keycard.vip ? 'VIP' : (keycard.loyaltyLevel ?? '')];
  const image = LOYALTY_TIER_IMAGES[tier?.image ?? ''];
  if (!image) return null;
  return (
    <img src={image} height={75} alt={formatMessage(messages.keycardLoyaltyLevel, { level: tier?.name })} />
  );
};
