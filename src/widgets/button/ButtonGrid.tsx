import { Children, type ComponentProps, type ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Grid } from '../layout/Grid';

interface ColumnLook {
  $columns: number | string;
  $growsWithScreen: boolean;
  $reverse: boolean;
}

const Columns = styled(Grid)<ColumnLook>(({ $columns, $growsWithScreen, $reverse }) => ({
  justifyContent: 'center',
  padding: '0 2px 4px',
  direction: $reverse ? 'rtl' : undefined,
  '& button': { width: '100%' },
  ...($growsWithScreen
    ? {
        [`@media ${theme.devices.tablet}`]: { gridTemplateColumns: `repeat(${$columns}, 217px)` },
        [`@media ${theme.devices.laptopL}`]: { gridTemplateColumns: `repeat(${$columns}, 240px)` },
      }
    : typeof $columns === 'number' && { gridTemplateColumns: `repeat(${$columns}, 1fr)` }),
}));

interface ButtonGridProps extends ComponentProps<typeof Grid> {
  children: ReactNode;
  columns?: number | 'auto-fit';
  /**
   * Stacks the buttons on phones, and uses fixed-width columns from tablet width up. Otherwise the layout is the
   * same at every width.
   */
  mediaQuery?: boolean;
  /** Puts the first button on the right. */
  reverse?: boolean;
}

/** The buttons under a form or a card. */
export const ButtonGrid = ({
  children,
  columns = 'auto-fit',
  mediaQuery = true,
  reverse = false,
  ...gridProps
}: ButtonGridProps) => (
  <Columns
    $columns={Children.toArray(children).length === 1 ? 'auto-fit' : columns}
    $growsWithScreen={mediaQuery}
    $reverse={reverse}
    {...gridProps}
  >
    {children}
  </Columns>
);
