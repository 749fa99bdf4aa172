import { memo } from 'react';
import { formatPrice } from '~/core/helpers/numbers';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { TreatmentSlot } from '~/state/purchase/spa';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import type { ChosenSlot } from './bookingForm';

const { appointmentSelectButton, selectedCheck } = theme.spa;

const FIRST_HOUR = 8;
const LAST_HOUR = 23;

/** The quarter hours of the grid as HHmm numbers: 800, 815, … 2345. */
const QUARTERS = Array.from(
  { length: (LAST_HOUR - FIRST_HOUR + 1) * 4 },
  (_, row) => (FIRST_HOUR + Math.floor(row / 4)) * 100 + (row % 4) * 15,
);

const clock = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: 'numeric', timeZone: 'UTC' });

/** 930 becomes "9:30 am". */
const timeText = (time: number) =>
  clock.format(Date.UTC(1970, 0, 1, Math.floor(time / 100), time % 100)).toLowerCase();

const colors = ({
  background,
  borderColor,
  textColorTime,
  textColorPrice,
}: typeof appointmentSelectButton.default) => ({
  background,
  borderColor,
  color: textColorTime,
  '& .price': { color: [textColorTime, textColorPrice] },
});

/** The rows and buttons are plain elements styled from here, because a day can have sixty slots. */
const Grid = styled('div')({
  maxWidth: 'calc(6rem + 216px)',
  margin: '1.5rem auto 0',
  color: theme.textColorBody,
  fontSize: theme.typography.mobile.body3.size,
  // A row grows with its slots, so that those a quarter of an hour apart do not cover each other.
  '& > div': {
    display: 'grid',
    gridTemplateColumns: 'minmax(4rem, 5.5rem) minmax(192px, 1fr)',
    columnGap: '0.5rem',
    minHeight: '20px',
  },
  '& .hour': { marginTop: '-0.5rem', lineHeight: '1rem', textAlign: 'right' },
  '& .hour + div, & .quarter': { borderTop: `1px solid ${theme.borderColor}` },
  '& .quarter': { justifySelf: 'end', width: '1rem' },
  '& button': {
    ...colors(appointmentSelectButton.default),
    position: 'relative',
    display: 'flex',
    alignItems: 'center',
    gap: '0.375rem',
    width: 'calc(100% - 1rem)',
    height: '40px',
    margin: '4px 0.5rem',
    padding: '0 0.875rem',
    borderStyle: 'solid',
    borderWidth: '1px',
    borderRadius: '5px',
    font: 'inherit',
    cursor: 'pointer',
    '@media (hover: hover)': { '&:hover': colors(appointmentSelectButton.hovered) },
    // The theme's price colour is faint on one fleet's blue, and this is the price that the guest will pay.
    '&[aria-pressed=true]': { ...colors(appointmentSelectButton.hovered), '& .price': { color: 'inherit' } },
    '& strong': { flexGrow: 1, textAlign: 'left' },
  },
});

const Check = styled(Icons.Checkmark)({
  position: 'absolute',
  right: '-8px',
  bottom: '-6px',
  width: '20px',
  height: '20px',
  padding: '3px',
  borderRadius: '50%',
  background: selectedCheck.background,
  color: selectedCheck.checkMark,
});

/** The outline takes the text colour, because `yellow` alone is too pale on white in two fleets. */
export const BestPriceIcon = styled(Icons.Price)({
  width: '15px',
  height: '15px',
  '& path': { fill: theme.yellow },
});

interface SlotButtonProps {
  slot: TreatmentSlot;
  isSelected: boolean;
  onChange(slot: ChosenSlot): void;
}

const SpaTimeSlotButton = memo(({ slot, isSelected, onChange }: SlotButtonProps) => {
  const [time, price] = [timeText(Number(slot.startTime)), formatPrice(slot.price)];
  const bestPrice = slot.bestPrice ? formatMessage(messages.bestPrice) : undefined;
  return (
    <button
      type="button"
      title={bestPrice}
      aria-label={[time, price, bestPrice].filter(Boolean).join(', ')}
      aria-pressed={isSelected}
      onClick={() => onChange(isSelected ? null : slot)}
    >
      <strong>{time}</strong>
      {bestPrice && <BestPriceIcon />}
      <span className="price">{price}</span>
      {isSelected && <Check />}
    </button>
  );
});

/** A slot between two quarter hours goes into the row of the earlier one. */
const startsIn = (quarter: number, { startTime }: TreatmentSlot) =>
  quarter < LAST_HOUR * 100 && quarter <= Number(startTime) && Number(startTime) < quarter + 15;

interface SpaTimeSlotGridProps {
  timeSlots: readonly TreatmentSlot[];
  selectedSlot?: TreatmentSlot;
  onChange(slot: ChosenSlot): void;
}

/** A day's slots on a time line. Those before 8 am and from 11 pm on are not shown. */
export const SpaTimeSlotGrid = ({ timeSlots, selectedSlot, onChange }: SpaTimeSlotGridProps) => (
  <Grid>
    {QUARTERS.map(quarter => (
      <div key={quarter}>
        <span aria-hidden className={quarter % 100 ? 'quarter' : 'hour'}>
          {quarter % 100 === 0 && timeText(quarter)}
        </span>
        <div>
          {timeSlots
            .filter(slot => startsIn(quarter, slot))
            .sort((one, other) => Number(one.startTime) - Number(other.startTime))
            .map(slot => (
              <SpaTimeSlotButton
                key={slot.resHoldId}
                slot={slot}
                isSelected={slot === selectedSlot}
                onChange={onChange}
              />
            ))}
        </div>
      </div>
    ))}
  </Grid>
);
