/*
 * Checks which messages `getEventChangeMessages` gives when the ship's copy of an event differs
 * from the guest's planned copy.
 */
import { expect, test } from 'vitest';
import { parseIsoUtc } from '~/core/helpers/dates';
import { messages } from '~/messages/messages';
import { getEventChangeMessages } from './eventChanges';

const facts = { title: 'Trivia', description: 'Guess', location: 'Lounge', deck: '3' };
/**
 * 10:00 in UTC and 12:00 at +02:00 are one instant, so the case "nothing" also proves that times
 * are compared as moments, not as written.
 */
const planned = { type: 'EVENT' as const, ...facts, startTime: parseIsoUtc('2024-03-01T10:00') };
const event = { active: true, ...facts, startTime: parseIsoUtc('2024-03-01T12:00+02:00') };

// The expected messages are compared in order. In "all at once" the new title is not reported, as
// a cancellation outweighs it.
test.each([
  ['nothing', event, []],
  ['nothing known', undefined, []],
  ['all at once', { ...event, active: false, title: 'Quiz' }, [messages.eventCancelledOrMoved]],
  [
    'name and deck',
    { ...event, title: 'Quiz', deck: '4' },
    [messages.eventNameChanged, messages.eventLocationChanged],
  ],
  [
    'text and time',
    { ...event, description: 'Guess!', startTime: parseIsoUtc('2024-03-01T11:00') },
    [messages.eventDescriptionChanged, messages.eventTimeChanged],
  ],
])('tells that the ship changed %s', (_, current, changes) => {
  expect(getEventChangeMessages({ ...planned, event: current })).toEqual(changes);
});
