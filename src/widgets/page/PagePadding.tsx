/*
 * The bottom padding adds PAGE_END to the usual 1.5rem.
 */
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';

export const PagePadding = styled('div')({ padding: `1.5rem 1.5rem calc(1.5rem + ${PAGE_END})` });
