/*
 * Offers accessible seating as a checkbox and, once that is ticked, a stepper for the number of
 * seats. Both answers live in the reservation form in the store; the component itself keeps just
 * the flag for the warning. A step goes through askFor, which sets the flag from the number asked
 * for and writes the number that accessibleSeatsOf grants back to the form.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { changeFormField } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { ProgrammeEvent } from '~/state/types/events';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { useFormValues } from '~/widgets/forms/formState';
import { Icons } from '~/widgets/icons/Icons';
import { SeatStepper } from '~/widgets/stepper/SeatStepper';
import { Body2, Body3 } from '~/widgets/typography/Typography';
import {
  accessibleSeatsOf,
  freeAccessibleSeats,
  partySizeOf,
  type ReservationValues,
} from './reservationForm';

const Section = styled('div')({
  display: 'grid',
  justifyItems: 'start',
  gap: '0.5rem',
  '& label svg[aria-hidden]:not([focusable])': {
    marginRight: '0.4rem',
    verticalAlign: 'middle',
    color: theme.primary,
  },
  '& p::first-letter': { textTransform: 'uppercase' },
});

/** Asks whether, and how many, accessible seats are needed. An event that has none left shows nothing. */
export const AccessibleSeats = ({ event }: { event: ProgrammeEvent }) => {
  const dispatch = useDispatch();
  const values = useFormValues<ReservationValues>(FORM_NAMES.RESERVE_EVENT);
  const [wantsTooMany, setWantsTooMany] = useState(false);
  const free = freeAccessibleSeats(event);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (free <= 0) return null;

  const seats = accessibleSeatsOf(values, event);
  const askFor = (accessibleSeats: number) => {
    // Compares the number asked for, not the granted one. With 2 seats free and 2 chosen, a step
    // to 3 raises the warning, and a step down to 1 clears it.
    setWantsTooMany(accessibleSeats > free);
    // The new number is laid over the current form values and goes through the function that also
    // gives the stepper its value, so the stored and the shown number follow one rule.
    const granted = accessibleSeatsOf({ ...values, accessibleSeats }, event);
    dispatch(changeFormField(FORM_NAMES.RESERVE_EVENT, 'accessibleSeats', granted));
  };
  const label = formatMessage(messages.accessibleSeating);
  return (
    <Section>
      <CheckboxField<ReservationValues>
        name="isAccessible"
        noMargin
        label={
          <>
            <Icons.Wheelchair width={22} height={22} />
            {label}
          </>
        }
      />
      {values.isAccessible && (
        <>
          <Body2>{formatMessage(messages.accessibleSeatingPrompt)}</Body2>
          <SeatStepper
            label={label}
            value={seats}
            maxSeats={partySizeOf(values)}
            onDecrement={() => askFor(seats - 1)}
            onIncrement={() => askFor(seats + 1)}
          />
          {wantsTooMany && (
            <Body3 role="alert" color="error">
              {formatMessage(messages.accessibleSeatsAvailable, { number: free })}
            </Body3>
          )}
        </>
      )}
    </Section>
  );
};
