/*
 * No wider than its container, and from the tablet query up 80vh high, at least 600px, cropped
 * instead of distorted.
 */
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

export const PromoImage = styled('img')({
  display: 'block',
  maxWidth: '100%',
  [`@media ${theme.devices.tablet}`]: { height: '80vh', minHeight: '600px', objectFit: 'cover' },
});
