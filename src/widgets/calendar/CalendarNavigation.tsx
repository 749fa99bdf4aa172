/*
 * Renders the header of the calendar: the month, two arrows and the year of the date on show. It
 * keeps no state; a click calls `onChangeView` or `onChangeDate`, and the parent passes the new
 * view and date back down. `VIEWS` supplies the step of the arrows and the next wider view.
 */
import type { DateTime } from 'luxon';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { touchTarget } from '~/theme/touchTarget';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Body2 } from '../typography/Typography';
import { type CalendarView, shownPeriod, VIEWS } from './views';

const { arrow, disabled } = theme.calendar.navigation.buttons;

const Bar = styled('div')({ display: 'flex', alignItems: 'center', gap: '24px' });

const Arrows = styled('div')({ display: 'flex', gap: '20px', marginRight: 'auto' });

const LabelButton = styled(Button)({ ...touchTarget, borderBottom: 'none', margin: 0 });

/**
 * Both arrows use the same right-pointing icon, and the first button mirrors it. The button for
 * going back must therefore stay the first one in `Arrows`.
 */
const ArrowButton = styled('button')({
  ...touchTarget,
  background: arrow.background,
  border: 'none',
  borderRadius: '4px',
  cursor: 'pointer',
  display: 'flex',
  height: '24px',
  padding: '6px',
  width: '24px',
  '&:first-of-type svg': { transform: 'scaleX(-1)' },
  '&:active': { scale: '0.9' },
  '&:disabled': { ...disabled, cursor: 'not-allowed', scale: 'none' },
});

interface CalendarNavigationProps {
  view: CalendarView;
  shownDate: DateTime;
  minDate?: DateTime;
  maxDate?: DateTime;
  onChangeView(view: CalendarView): void;
  onChangeDate(date: DateTime): void;
}

export function CalendarNavigation({
  view,
  shownDate,
  minDate,
  maxDate,
  onChangeView,
  onChangeDate,
}: CalendarNavigationProps) {
  const { length, wider } = VIEWS[view];
  const { start, end } = shownPeriod(view, shownDate);

  // Without a wanted view the label is still shown, but as a disabled button.
  const widerViewButton = (label: string, wanted: CalendarView | undefined) => (
    <LabelButton
      kind={BUTTON_KINDS.SECONDARY_TEXT}
      type="button"
      disabled={!wanted}
      onClick={() => wanted && onChangeView(wanted)}
    >
      <Body2 color="graphite" component="span">
        {label}
      </Body2>
    </LabelButton>
  );
  // Luxon shortens a day that the target month lacks, so one month back from March 31, 2024 is
  // February 29 and no month is skipped.
  const arrowButton = (label: Message, date: DateTime, isEnd: boolean) => (
    <ArrowButton
      type="button"
      aria-label={formatMessage(label)}
      disabled={isEnd}
      onClick={() => onChangeDate(date)}
    >
      <Icon IconComponent={<Icons.ChevRight />} width={12} height={12} />
    </ArrowButton>
  );
  // The period excludes its end, hence `<=` on one side and `>` on the other: March ends at April
  // 1, 00:00, so a `maxDate` of exactly that moment still lets the user go on to April. The month
  // label opens the next wider view; the year label goes straight to the decade view, or from
  // there to the century. In the century view both are disabled.
  return (
    <Bar data-testid="calendar-navigation-bar">
      {widerViewButton(shownDate.toFormat('MMM'), wider)}
      <Arrows>
        {arrowButton(messages.previous, shownDate.minus(length), minDate !== undefined && start <= minDate)}
        {arrowButton(messages.next, shownDate.plus(length), maxDate !== undefined && end > maxDate)}
      </Arrows>
      {widerViewButton(shownDate.toFormat('yyyy'), view === 'decade' ? wider : wider && 'decade')}
    </Bar>
  );
}
