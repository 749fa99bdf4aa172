import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';

const Area = styled('div')({ overflowY: 'auto', '&&:focus:not(:focus-visible)': { outline: 'none' } });

/** The part of a dialog that scrolls, by keyboard too when nothing in it takes the focus. */
export const ScrollingContent = (props: ComponentProps<typeof Area>) => <Area tabIndex={0} {...props} />;
