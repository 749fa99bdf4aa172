/*
 * Pins down where the booking and the token land in addresses with a query, an anchor or a route.
 */
import { expect, test } from 'vitest';
import { questionnaireLink } from './questionnaireLink';

// In "/?line=q#/start/" the query stands before the route and does not count for it, so the route
// gets its own "?".
test.each([
  ['https://health.example/form', 'https://health.example/form?booking=QX1&id=r/1'],
  ['https://health.example/form?line=q', 'https://health.example/form?line=q&booking=QX1&id=r/1'],
  ['https://health.example/form#top', 'https://health.example/form?booking=QX1&id=r/1#top'],
  ['https://health.example/?line=q#top', 'https://health.example/?line=q&booking=QX1&id=r/1#top'],
  ['https://health.example/?line=q#/start/', 'https://health.example/?line=q#/start/?booking=QX1&id=r/1'],
  ['https://health.example/#/start?line=q', 'https://health.example/#/start?line=q&booking=QX1&id=r/1'],
])('adds the guest to %s', (address, link) => {
  expect(questionnaireLink(address, 'QX1', 'r/1')).toBe(link);
});
