import { styled } from '~/theme/styled';

export const LogoImage = styled('img')({
  display: 'block',
  width: '70%',
  maxWidth: '300px',
  maxHeight: '160px',
  objectFit: 'contain',
  margin: '0 auto',
  // Reserves the picture's space while it loads.
  aspectRatio: 'auto 2 / 1',
});
