/*
 * Puts a select of the voyage's days above the port times of the chosen day. The caller keeps the
 * selection as an index into `itinerary`. The select reports a string, which is turned back into a
 * number before it reaches `onChange`.
 */
import type { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { formatTime } from '~/core/helpers/dates';
import { portTimes } from '~/core/helpers/portTimes';
import type { DatedItineraryDay } from '~/state/types/itinerary';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { LabelValue } from '../typography/LabelValue';
import type { SelectProps } from './DropdownField';
import { itineraryOptions } from './itineraryOptions';
import { Select } from './Select';

interface ItineraryDropdownProps
  extends Omit<SelectProps, 'value' | 'onChange' | 'options' | 'children' | 'displayMargin'> {
  itinerary: readonly DatedItineraryDay[];
  selectedIndex: number;
  onChange(index: number): void;
  /**
   * A time is shown only if its label is given and the day has that time.
   */
  arrivalLabel?: ReactNode;
  allAboardLabel?: ReactNode;
  departureLabel?: ReactNode;
  /**
   * Puts 7px between the select and the times; the outer margin depends on `noMargin`.
   */
  hasBottomMargin?: boolean;
  noMargin?: boolean;
  /** Stays at the top of the scroll area while the content passes under it. */
  sticky?: boolean;
}

/**
 * The white background keeps the content that scrolls under a sticky block from showing through.
 */
const Block = styled('div')<{ $noMargin?: boolean; $sticky?: boolean }>(({ $noMargin, $sticky }) => ({
  margin: $noMargin ? 0 : '10px 10px 20px',
  fontFamily: theme.typography.bookFontFamily,
  background: theme.white,
  ...($sticky && { position: 'sticky', top: 0, zIndex: 1 }),
}));

const Times = styled('div')<{ $spaced: boolean }>(({ $spaced }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  gap: '0 0.8rem',
  marginTop: $spaced ? '7px' : 0,
}));

/** Picks a day of the voyage and tells when the ship is in port. */
export function ItineraryDropdown({
  itinerary,
  selectedIndex,
  onChange,
  arrivalLabel,
  allAboardLabel,
  departureLabel,
  hasBottomMargin = true,
  noMargin,
  sticky,
  ...selectProps
}: ItineraryDropdownProps) {
  // An index outside the list falls back to the first day, but only for the times: the select gets
  // the index as it is. With an empty itinerary there is no day, and so no times.
  const day = itinerary[selectedIndex] ?? itinerary[0];
  const { arrival, allAboard, departure } = day ? portTimes(day) : {};
  const time = (label: ReactNode, moment: DateTime | null | undefined) =>
    label && moment && <LabelValue bold label={label} value={formatTime(moment)} />;
  return (
    <Block $noMargin={noMargin} $sticky={sticky}>
      <Select
        {...selectProps}
        displayMargin={false}
        value={selectedIndex}
        onChange={event => onChange(Number(event.target.value))}
        options={itineraryOptions(itinerary)}
      />
      {(arrival || allAboard || departure) && (
        <Times $spaced={hasBottomMargin}>
          {time(arrivalLabel, arrival)}
          {time(allAboardLabel, allAboard)}
          {time(departureLabel, departure)}
        </Times>
      )}
    </Block>
  );
}
