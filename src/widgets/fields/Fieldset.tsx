/*
 * A fieldset without the browser's frame and spacing; `minWidth: 0` lets it become narrower than
 * its content.
 */
import { styled } from '~/theme/styled';

export const Fieldset = styled('fieldset')({
  padding: 0,
  margin: 0,
  border: 'none',
  minWidth: 0,
  '& > legend': { padding: 0 },
});
