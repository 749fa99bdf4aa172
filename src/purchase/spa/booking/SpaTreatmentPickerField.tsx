/*
 * Draws the week pager, the day buttons and the time grid as one form field. Only the slot is the
 * field's value: week and day belong to the caller, which spreads the result of `useTreatmentDays`
 * into the props. A press on an arrow or a day therefore does two things, moving the selection
 * through `selectWeek` or `selectDay` and setting the value to null. On each render `currentSlot`
 * looks the value up among the day's slots to mark the right button.
 */
import { useSelector } from 'react-redux';
import { formatTime } from '~/core/helpers/dates';
import { arrivalOf } from '~/core/helpers/portTimes';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { TreatmentDay } from '~/state/purchase/spa';
import { styled } from '~/theme/styled';
import { DayButton, PageArrow } from '~/widgets/button/DayPagerButtons';
import { formField } from '~/widgets/fields/formField';
import { Flex } from '~/widgets/layout/Flex';
import { HorizontalScroll } from '~/widgets/scroll/HorizontalScroll';
import { Body2, Body3 } from '~/widgets/typography/Typography';
import { Wording } from '~/widgets/Wording';
import { isLoadingAvailability } from '../selectors';
import { type ChosenSlot, currentSlot } from './bookingForm';
import { FullBleed, SectionHeading, useButtonSpacing } from './formParts';
import { BestPriceIcon, SpaTimeSlotGrid } from './SpaTimeSlotGrid';
import type { TreatmentDays } from './useTreatmentDays';

const Legend = styled(Body3)({ display: 'flex', alignItems: 'center', gap: '0.25rem', whiteSpace: 'nowrap' });

const WeekArrow = ({ step, ...props }: { step: -1 | 1; disabled: boolean; onClick(): void }) => {
  const label = formatMessage(step < 0 ? messages.selectPreviousWeek : messages.selectNextWeek);
  return <PageArrow step={step} aria-label={label} title={label} {...props} />;
};

/**
 * Joins the day, its number of slots and, for the chosen day, a note that it is selected. The
 * spread adds nothing for other days, so their label does not end in a stray comma.
 */
const dayButtonLabel = ({ cruiseDay, timeSlots }: TreatmentDay, isChosen: boolean) =>
  [
    formatMessage(messages.selectCruiseDay, { day: cruiseDay }),
    formatMessage(messages.treatmentsAvailable, { count: timeSlots.length }),
    ...(isChosen ? [formatMessage(messages.currentSelection)] : []),
  ].join(', ');

/**
 * A time that is missing drops out before the join, so a port with only a departure gets no loose
 * dash, and one with neither gets an empty line.
 */
const portLine = (day: TreatmentDay) => {
  const [arrival, departure] = [arrivalOf(day), day.departureTime];
  return [
    arrival && `${formatMessage(messages.arrival)}: ${formatTime(arrival)}`,
    departure && `${formatMessage(messages.departure)}: ${formatTime(departure)}`,
  ]
    .filter(Boolean)
    .join(' - ');
};

/**
 * The live region lets a screen reader announce the new day after a button changes it, without
 * moving the focus. A day at sea has no port times to show.
 */
const DayLines = ({ day }: { day: TreatmentDay }) => (
  <div aria-live="polite">
    <Body2 align="center" color="secondary" bold margin="0.75rem 0 0">
      {formatMessage(messages.day)} {day.cruiseDay}, {day.date.toFormat('MMM d')} - {day.dayDescription}
    </Body2>
    {!day.atSea && <Body3 align="center">{portLine(day)}</Body3>}
  </div>
);

/** The week, the day and the time. The field's value is the chosen slot, which a change of day or week clears. */
export const SpaTreatmentPickerField = formField<TreatmentDays & { day: TreatmentDay }, ChosenSlot>(
  ({ input, meta, day, week, weekIndex, weekCount, selectDay, selectWeek }) => {
    // While slots are loading the grid is drawn even if it is empty, so that the message about no
    // treatments waits until loading has ended.
    const isLoading = useSelector(isLoadingAvailability);
    const spacing = useButtonSpacing();
    // `weekIndex` counts from 0 and is shown plus one. With a single week it equals both 0 and
    // `weekCount - 1`, which disables both arrows.
    const arrow = (step: -1 | 1, disabled: boolean) => (
      <WeekArrow
        step={step}
        disabled={disabled}
        onClick={() => {
          // Takes the direction, -1 or 1, and not the number of a week.
          selectWeek(step);
          input.onChange(null);
        }}
      />
    );
    // The list's key is the week, so another week mounts a new list instead of reusing the old one
    // and its scroll position. The chosen day is found by identity: `day` has to be the very
    // object that `week` holds, as a copy would leave no button marked.
    return (
      <section>
        {meta.touched && meta.error && (
          <Body2
            id={`${input.name}-error`}
            data-testid="error"
            data-list-error
            tabIndex={-1}
            align="center"
            color="error"
            margin="0 0 1rem"
          >
            <Wording text={meta.error} />
          </Body2>
        )}
        <Flex alignItems="center" justifyContent="space-between" gap="0.5rem">
          <SectionHeading>{formatMessage(messages.selectTheDayAndTime)}</SectionHeading>
          <Legend>
            <BestPriceIcon /> {formatMessage(messages.bestPrice)}
          </Legend>
        </Flex>
        <Flex alignItems="center" justifyContent="center" gap="1.5rem">
          {arrow(-1, weekIndex === 0)}
          <Body2 color="secondary" margin="0.75rem 0">
            {formatMessage(messages.week)} {weekIndex + 1}
          </Body2>
          {arrow(1, weekIndex === weekCount - 1)}
        </Flex>
        <FullBleed>
          <HorizontalScroll
            key={weekIndex}
            data={week}
            uniqueProp="cruiseDay"
            spaceBetweenItems={spacing}
            renderItem={({ item }) => (
              <DayButton
                cruiseDay={item.cruiseDay}
                isChosen={item === day}
                aria-label={dayButtonLabel(item, item === day)}
                onClick={() => {
                  selectDay(item.cruiseDay);
                  // Needed because `currentSlot` matches by time of day and falls back to any id
                  // at that time. Without it, a choice of 10:00 would silently carry over to 10:00
                  // on the new day.
                  input.onChange(null);
                }}
              />
            )}
          />
        </FullBleed>
        <DayLines day={day} />
        {isLoading || day.timeSlots.length > 0 ? (
          <SpaTimeSlotGrid
            timeSlots={day.timeSlots}
            selectedSlot={currentSlot(day, input.value)}
            onChange={input.onChange}
          />
        ) : (
          <Body2 data-testid="error" align="center" color="error" margin="1.5rem 0 0">
            {formatMessage(messages.noTreatmentsAvailable)}
          </Body2>
        )}
      </section>
    );
  },
);
