import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** Holds the card number and security code fields, each of which contains an iframe of the payment gateway. */
export const CardFieldsGrid = styled('div')({
  '& iframe': { maxWidth: 'none' },
  [`@media ${theme.devices.mobileL}`]: {
    display: 'grid',
    gridTemplateColumns: '2fr 1fr',
    gap: theme.grid.gap,
    '& .cardNumber iframe': { maxWidth: '60vw' },
    '& .cvv iframe': { maxWidth: '30vw' },
  },
});
