import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';

/** Marks a guest, or a text, with an excursion credit. */
export const CreditMark = () => (
  <Icon IconComponent={<Icons.FutureCruiseCredit />} color="primary" width="1rem" height="1rem" ml="0.2rem" />
);
