import { LOYALTY_TIERS } from '~/core/constants/loyalty';
import { LOYALTY_TIER_IMAGES } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';

/** The picture of a loyalty tier, by its code. Tiers without a picture show nothing. */
export const LoyaltyLevelImage = ({ level }: { level: string | null | undefined }) => {
  const tier = LOYALTY_TIERS[FLEET_CODE]?.[level ?? ''];
  const image = LOYALTY_TIER_IMAGES[tier?.image ?? ''];
  if (!image) return null;
  return (
    <img src={image} height={75} alt={formatMessage(messages.keycardLoyaltyLevel, { level: tier?.name })} />
  );
};
