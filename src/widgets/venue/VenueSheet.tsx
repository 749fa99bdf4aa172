import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/** The panel that holds a screen's content and slides over the `VenueBackdrop`. */
export const VenueSheet = styled('div')({
  flexGrow: 1,
  padding: '1.5rem',
  background: theme.white,
  borderRadius: '1rem 1rem 0 0',
  boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.25)',
});
