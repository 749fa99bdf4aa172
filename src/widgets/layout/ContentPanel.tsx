/*
 * A white panel that is at least as high as the page on phones, and a centred column of limited
 * width on larger screens.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

/**
 * `--page-height` wins where an ancestor sets it; otherwise the panel uses the dynamic viewport
 * height.
 */
const Panel = styled('div')({
  background: theme.white,
  minHeight: 'var(--page-height, 100dvh)',
  overflow: 'auto',
  [`@media ${theme.devices.tablet}`]: { minHeight: 0, margin: '0 auto', maxWidth: '670px' },
  [`@media ${theme.devices.laptop}`]: { maxWidth: '827px' },
});

/**
 * Has no style of its own below the tablet breakpoint, so phones show no border.
 */
const Frame = styled('div')({
  [`@media ${theme.devices.tablet}`]: { margin: '1rem', border: `1px solid ${theme.lightGray}` },
});

export const ContentPanel = ({ children }: { children: ReactNode }) => (
  <Panel>
    <Frame>{children}</Frame>
  </Panel>
);
