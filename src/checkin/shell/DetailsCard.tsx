/*
 * Lays out pairs of label and value in a bordered grid: `DetailsCard` is the grid, and `Detail`
 * fills one cell with a label above its value.
 */
import type { ReactNode } from 'react';
import { formatMessage, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body2Bold, Body3 } from '~/widgets/typography/Typography';

/** An outlined card of two columns, the second aligned to the right. */
export const DetailsCard = styled('div')({
  display: 'grid',
  gridTemplateColumns: 'auto auto',
  gap: '16px',
  padding: '16px',
  borderWidth: '1px',
  borderStyle: 'solid',
  ...theme.outlined,
  overflowWrap: 'anywhere',
});

interface DetailProps {
  label: Message | string;
  align?: 'left' | 'right';
  children?: ReactNode;
}

/**
 * A message is formatted here, while a plain string is shown as given. `align` goes to both lines,
 * so a cell of the right-hand column needs it only once.
 */
export const Detail = ({ label, align = 'left', children }: DetailProps) => (
  <div>
    <Body3 color="secondary" align={align} textTransform="capitalize">
      {isMessage(label) ? formatMessage(label) : label}
    </Body3>
    <Body2Bold color="black" align={align}>
      {children}
    </Body2Bold>
  </div>
);
