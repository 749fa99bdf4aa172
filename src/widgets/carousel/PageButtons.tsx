import type { ReactElement } from 'react';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';

const Row = styled('nav')({ display: 'flex', justifyContent: 'center', width: '100%' });

const PageButton = styled('button')<{ $widest?: string }>(({ $widest }) => ({
  ...bareButton,
  flex: '1 1 0',
  maxWidth: $widest,
  height: '44px',
}));

export interface PaginationProps {
  /** The number of pages. */
  count?: number;
  /** The visible page, counted from 1. */
  page: number;
  onChange(page: number): void;
  /** Returns a page's accessible name. */
  getLabel?(page: number): string;
}

interface PageButtonsProps extends PaginationProps {
  widest?: string;
  /** A page's indicator. Its parent element has `aria-current` while that page is visible. */
  children: ReactElement;
}

export const PageButtons = ({
  count = 1,
  page: current,
  onChange,
  getLabel = String,
  widest,
  children,
}: PageButtonsProps) => (
  <Row>
    {Array.from({ length: count }, (_, index) => index + 1).map(page => (
      <PageButton
        key={page}
        type="button"
        $widest={widest}
        aria-current={page === current ? 'page' : undefined}
        aria-label={getLabel(page)}
        title={getLabel(page)}
        onClick={() => onChange(page)}
      >
        {children}
      </PageButton>
    ))}
  </Row>
);
