import { styled } from '~/theme/styled';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';

const InlineIcon = styled(Icon)({ verticalAlign: 'middle' });

/** Marks a guest, or a text, with an excursion credit. */
export const CreditMark = () => (
  <InlineIcon
    IconComponent={<Icons.FutureCruiseCredit />}
    color="primary"
    width="1rem"
    height="1rem"
    ml="0.2rem"
  />
);
