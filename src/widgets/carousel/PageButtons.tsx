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
  /** The page on view, counted from 1. */
  page: number;
  onChange(page: number): void;
  /** What a page is called for screen readers. */
  getLabel?(page: number): string;
}

interface PageButtonsProps extends PaginationProps {
  widest?: string;
  /** The mark of a page; it lies in an element with `aria-current` when its page is on view. */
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
