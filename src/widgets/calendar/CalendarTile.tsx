/*
 * Renders one period of the calendar as a button, with the text, the accessible name and the
 * padding that `VIEWS` gives for the current view.
 */
import type { Interval } from 'luxon';
import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';
import { Body4 } from '../typography/Typography';
import { type CalendarView, VIEWS } from './views';

const { navigation, tile: looks } = theme.calendar;

/**
 * The order of the states matters, since they are equally specific and the later rule wins: a
 * disabled tile does not take the hover look, and the chosen day keeps its own look even when
 * disabled.
 */
const Tile = styled('button')<{ $padding: string }>(({ $padding }) => ({
  ...touchTarget,
  ...looks.default.common,
  border: 'none',
  borderRadius: '4px',
  cursor: 'pointer',
  padding: $padding,
  '@media (hover: hover)': { '&:hover': looks.hover },
  '&:active': { scale: '0.9' },
  '&:focus-visible': { outline: `1px solid ${navigation.buttons.focus.borderColor}` },
  '&:disabled': { ...looks.disabled, cursor: 'not-allowed', scale: 'none' },
  '&[aria-current]': looks.default.today,
}));

interface CalendarTileProps extends Omit<ComponentProps<typeof Tile>, '$padding' | 'children'> {
  view: CalendarView;
  /** The day, month, year or decade that it stands for. */
  tile: Interval<true>;
  isChosen: boolean;
}

export const CalendarTile = ({ view, tile, isChosen, ...buttonProps }: CalendarTileProps) => {
  // The day tile shows 17 but is named March 17, 2024. Decades and years have no `fullText`, so
  // `aria-label` stays undefined and the visible text is the name.
  const { fullText, padding, text } = VIEWS[view];
  return (
    <Tile
      type="button"
      aria-current={isChosen ? 'date' : undefined}
      aria-label={fullText && tile.start.toFormat(fullText)}
      $padding={padding}
      {...buttonProps}
    >
      <Body4 color="currentColor" component="span" display="block" margin="4px 0">
        {text(tile)}
      </Body4>
    </Tile>
  );
};
