/*
 * Centres an icon and the caller's content below it on a white block, as the common frame of the
 * refund and cancellation cards.
 */
import type { ReactElement, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { IconTertiary } from '../icons/Icon';
import { CenteredColumn } from '../page/CenteredColumn';

const Block = styled('div')({ background: theme.white, padding: '1.5rem' });

/**
 * The wrapper fills the frame, so the icon's `100%` follows it when it grows from 74px to 100px on
 * a tablet.
 */
const IconFrame = styled('div')({
  padding: '1rem',
  width: '74px',
  height: '74px',
  '& .icon-wrapper': { display: 'block', height: '100%' },
  [`@media ${theme.devices.tablet}`]: { width: '100px', height: '100px' },
});

interface OutcomeCardProps {
  icon: ReactElement;
  children: ReactNode;
}

/** The top of a confirmation screen: an icon above the outcome. */
export const OutcomeCard = ({ icon, children }: OutcomeCardProps) => (
  <Block>
    <CenteredColumn>
      <IconFrame>
        <IconTertiary IconComponent={icon} width="100%" height="100%" />
      </IconFrame>
      {children}
    </CenteredColumn>
  </Block>
);
