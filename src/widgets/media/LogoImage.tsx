import { styled } from '~/theme/styled';

export const LogoImage = styled('img')({
  display: 'block',
  width: '70%',
  maxWidth: '300px',
  margin: '0 auto',
  // Until it has loaded, when its own ratio holds.
  aspectRatio: 'auto 2 / 1',
});
