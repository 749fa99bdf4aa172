/** A loyalty tier. `image` names a picture of the build; tiers without one show no badge. */
export interface LoyaltyTier {
  name: string;
  image?: string;
}

const UNKNOWN_TIER: LoyaltyTier = { name: 'unknown' };

/** Tiers by fleet and tier code; a missing code finds the entry "null". */
export const LOYALTY_TIERS: Readonly<Record<string, Readonly<Record<string, LoyaltyTier>>>> = {
  QEL: {
    null: UNKNOWN_TIER,
    NH: { name: 'new member' },
    '1N': { name: 'one star corvel', image: 'ONE' },
    '1S': { name: 'one star corvel', image: 'ONE' },
    '2S': { name: 'two star corvel', image: 'TWO' },
    '3S': { name: 'three star corvel', image: 'THREE' },
    '4S': { name: 'four star corvel', image: 'FOUR' },
    '5S': { name: 'five star corvel', image: 'FIVE' },
    P1: { name: "oberan's club", image: 'OBERANS' },
  },
  VOQ: {
    null: UNKNOWN_TIER,
    CM: { name: 'club', image: 'CLUB' },
    SM: { name: 'silver', image: 'SILVER' },
    GM: { name: 'gold', image: 'GOLD' },
    PM: { name: 'platinum', image: 'PLATINUM' },
    DM: { name: 'diamond', image: 'DIAMOND' },
    DE: { name: 'diamond elite', image: 'DIAMOND_ELITE' },
  },
  JEX: {
    null: UNKNOWN_TIER,
    VIP: { name: 'vip', image: 'anchor' },
  },
};
