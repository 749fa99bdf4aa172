import { Card as MuiCard } from '@mui/material';
import { styled } from '~/theme/styled';

/** The basic card. */
export const Card = styled(MuiCard)({ transform: 'translate3d(0, 0, 0)' });

/** A card in a carousel. */
export const SlideCard = styled(Card)({
  display: 'flex',
  flexDirection: 'column',
  height: 'calc(100% - 15px)',
  margin: '5px 10px 10px',
  paddingBottom: '1.5rem',
});
