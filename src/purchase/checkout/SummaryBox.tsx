/*
 * Provides the frame and the rows from which the checkout summaries are built. TotalRow is a
 * SummaryRow of kind 'total', and SummaryRow hands its kind to Row for the spacing while choosing
 * weight and colour itself.
 */
import type { ReactNode } from 'react';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Price } from '~/widgets/info/Price';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';

/** The frame of a summary of what is being bought. */
export const SummaryBox = styled('div')({
  display: 'grid',
  gap: '0.75rem',
  padding: '1rem',
  border: `0.5px solid ${theme.primary}`,
  borderRadius: '0.5rem',
});

/**
 * The negative margin pulls a promotion towards the subtotal above it: of the box's gap of
 * 0.75rem, 0.25rem remains.
 */
const Row = styled('div')<{ $kind?: 'promotion' | 'total' }>(
  { display: 'flex', justifyContent: 'space-between', gap: '1rem' },
  ({ $kind }) => $kind === 'promotion' && { marginTop: '-0.5rem' },
  ({ $kind }) => $kind === 'total' && { paddingTop: '1rem', borderTop: `2px dashed ${theme.textColorLight}` },
);

interface SummaryRowProps {
  label: Message;
  /**
   * Left out for an ordinary row, which has neither bold text nor a dividing line.
   */
  kind?: 'promotion' | 'total';
  children: ReactNode;
}

export const SummaryRow = ({ label, kind, children }: SummaryRowProps) => (
  <Row $kind={kind}>
    <Body2 margin="0" bold={kind === 'total'} color={kind === 'promotion' ? 'error' : 'primary'}>
      <Text message={label} />
    </Body2>
    <Body2
      margin="0"
      align="right"
      bold={kind === 'total'}
      color={kind === 'promotion' ? 'error' : 'secondary'}
    >
      {children}
    </Body2>
  </Row>
);

export const TotalRow = ({ total }: { total: number }) => (
  <SummaryRow label={messages.totalUSD} kind="total">
    <Price price={total} />
  </SummaryRow>
);
