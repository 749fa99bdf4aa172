/*
 * A grid whose columns, rows and gaps come from props, with the theme's values for what is left
 * out.
 */
import type { CSSProperties } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';

/**
 * `gridColumnStart` and `gridColumnEnd` place this grid inside a parent grid; the other props
 * arrange its own children.
 */
interface GridProps {
  gridTemplateColumns?: string;
  gridTemplateRows?: string;
  gridGap?: string;
  gridColGap?: string;
  gridRowGap?: string;
  gridColumnStart?: CSSProperties['gridColumnStart'];
  gridColumnEnd?: CSSProperties['gridColumnEnd'];
  justifyContent?: CSSProperties['justifyContent'];
}

/**
 * The column and row gaps come after `gap` and therefore override it for their own direction. With
 * a `gridGap` of 1rem and a `gridRowGap` of 0, columns stay 1rem apart while rows touch.
 */
export const Grid = styled(
  'div',
  styleProps(
    'gridTemplateColumns',
    'gridTemplateRows',
    'gridGap',
    'gridColGap',
    'gridRowGap',
    'gridColumnStart',
    'gridColumnEnd',
    'justifyContent',
  ),
)<GridProps>(props => ({
  display: 'grid',
  gridTemplateColumns: props.gridTemplateColumns ?? theme.grid.template.columns,
  gridTemplateRows: props.gridTemplateRows ?? theme.grid.template.rows,
  gap: props.gridGap ?? theme.grid.gap,
  columnGap: props.gridColGap,
  rowGap: props.gridRowGap,
  gridColumnStart: props.gridColumnStart,
  gridColumnEnd: props.gridColumnEnd,
  justifyContent: props.justifyContent ?? 'inherit',
}));
