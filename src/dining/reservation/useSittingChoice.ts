import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { clearFormError } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { type OfferedDay, slotKey } from '~/state/dining/diningForm';

export type Sitting = OfferedDay['timeSlots'][number];

interface Choice {
  date: string | null;
  time: string | undefined;
}

const choiceOf = (day: OfferedDay, slot = day.timeSlots[0]): Choice => ({
  date: day.date.toISODate(),
  time: slot && slotKey(slot),
});

/**
 * The chosen day and sitting. They are kept by value, because the offered lists shift with the guests, a reload and
 * the clock: a sitting that is no longer offered leaves none chosen. The first enabled day and its first sitting
 * are chosen once there is such a day and `isReady` holds.
 */
export const useSittingChoice = (days: readonly OfferedDay[], isReady: boolean) => {
  const dispatch = useDispatch();
  const [choice, setChoice] = useState<Choice>();
  const enabledDays = days.filter(({ isDisabled }) => !isDisabled);
  if (!choice && isReady && enabledDays[0]) setChoice(choiceOf(enabledDays[0]));

  const day = enabledDays.find(({ date }) => date.toISODate() === choice?.date);
  const slot = day?.timeSlots.find(offered => slotKey(offered) === choice?.time);

  /** Choosing another day takes its first sitting. Choosing the same day again keeps the sitting. */
  const choose = (newDay: OfferedDay, newSlot?: Sitting) => {
    if (newDay === day && !newSlot) return;
    setChoice(choiceOf(newDay, newSlot));
    dispatch(clearFormError(FORM_NAMES.RESERVE_DINING));
  };

  return { days, day, slot, choose };
};

export type SittingChoice = ReturnType<typeof useSittingChoice>;
