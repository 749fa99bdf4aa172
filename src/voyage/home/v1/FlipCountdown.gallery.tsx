/*
 * Two samples of the flip cards: one still counting down, one long past its date.
 */
import { DateTime } from 'luxon';
import { FlipCountdown } from './FlipCountdown';

const soon = DateTime.now().plus({ days: 1, hours: 1, minutes: 6 }).toISO();

export const BeforeSailing = () => <FlipCountdown value={soon} />;

export const AfterSailing = () => <FlipCountdown value="2020-01-01" />;
