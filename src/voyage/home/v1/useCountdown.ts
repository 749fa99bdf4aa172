import { useEffect, useState } from 'react';
import { getCountdown } from '~/core/helpers/dates';
import { useOnResume } from '~/widgets/hooks/useOnResume';

export const COUNTDOWN_UNITS = ['days', 'hours', 'minutes'] as const;

/** Undefined once the time has passed, or when `target` is not a date. */
const timeLeftUntil = (target = '') => {
  const { days = -1, hours = -1, minutes = -1 } = getCountdown(target, COUNTDOWN_UNITS);
  return Math.min(days, hours, minutes) < 0 ? undefined : { days, hours, minutes };
};

/** The time left until an ISO date or date-time by the phone's clock, recomputed every `intervalMs`. */
export const useCountdown = (target: string | undefined, intervalMs: number) => {
  const [timeLeft, setTimeLeft] = useState(() => timeLeftUntil(target));
  useOnResume(() => setTimeLeft(timeLeftUntil(target)));

  useEffect(() => {
    const update = () => setTimeLeft(timeLeftUntil(target));
    update();
    const timer = setInterval(update, intervalMs);
    return () => clearInterval(timer);
  }, [target, intervalMs]);

  return timeLeft;
};
