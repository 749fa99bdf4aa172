import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';

const Area = styled('div')({ overflowY: 'auto', '&&:focus:not(:focus-visible)': { outline: 'none' } });

/** The scrolling part of a dialog. The keyboard can scroll it even when it has no focusable content. */
export const ScrollingContent = (props: ComponentProps<typeof Area>) => <Area tabIndex={0} {...props} />;
