/*
 * Draws a band as wide as its container, with a warning icon before the text. The text is visible
 * content, while `iconTitle` is passed on as the icon's label for screen readers.
 */
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';

const { tileBadge, typography } = theme;

/**
 * The icon must not shrink, or a long text would squeeze it below its 14px.
 */
const Band = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: '5px',
  width: '100%',
  padding: '5px 0',
  background: tileBadge.background,
  color: tileBadge.text,
  fontSize: typography.mobile.label3.size,
  fontWeight: tileBadge.bold,
  textAlign: 'center',
  '& .icon-wrapper': { flexShrink: 0 },
});

interface TileBadgeProps {
  text: ReactNode;
  /** The accessible name of the icon before the text. */
  iconTitle: string;
}

export const TileBadge = ({ text, iconTitle }: TileBadgeProps) => (
  <Band>
    <Icon IconComponent={<Icons.Warning />} width={14} height={14} label={iconTitle} srOnly square />
    {text}
  </Band>
);
