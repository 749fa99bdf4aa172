import { formatPrice } from '~/core/helpers/numbers';

interface PriceProps {
  price: number;
  /** An ISO 4217 code; US dollars by default. */
  currency?: string;
}

/** An amount of money, such as "$25.00", without an element around it. For attributes use `formatPrice`. */
export const Price = ({ price, currency }: PriceProps) => formatPrice(price, currency);
