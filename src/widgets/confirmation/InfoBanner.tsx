/*
 * Shows a short notice in centred white text on a band with the background colour of the header.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body1 } from '../typography/Typography';

const Band = styled('div')({ background: theme.headerBackground, padding: '0.5rem 1rem' });

export const InfoBanner = ({ info }: { info: ReactNode }) => (
  <Band>
    <Body1 color="white" align="center">
      {info}
    </Body1>
  </Band>
);
