/*
 * Drives the wrapper from createAppHistory over a new memory history in each test. A test
 * navigates through the wrapper, then checks its location or the update that a listener got.
 */
import { createMemoryHistory } from 'history';
import { expect, test, vi } from 'vitest';
import { createAppHistory } from './history';

test('a relative path leads to the neighbour of the current one', () => {
  const history = createAppHistory(createMemoryHistory({ initialEntries: ['/checkin/guest'] }));
  // Resolved as a URL against app:/checkin/guest, this gives app:/checkin/contact, from which the
  // prefix is cut.
  history.push('./contact');
  expect(history.location.pathname).toBe('/checkin/contact');
});

test('the state of a navigation is gone when the guest comes back to it', () => {
  const history = createAppHistory(createMemoryHistory());
  const listener = vi.fn();
  history.listen(listener);
  history.push('/confirmation', { booked: true });
  expect(history.location.state).toEqual({ booked: true });
  history.push('/home');
  history.back();
  // Going back is a Pop, for which the wrapper shows null, although the entry in the memory
  // history still holds the state.
  expect(history.location).toMatchObject({ pathname: '/confirmation', state: null });
  expect(listener).toHaveBeenLastCalledWith(
    expect.objectContaining({ location: expect.objectContaining({ state: null }) }),
  );
});

test('from the first page the way back leads home', () => {
  const history = createAppHistory(createMemoryHistory({ initialEntries: ['/checkin'] }));
  history.push('/spa');
  history.back();
  expect(history.location.pathname).toBe('/checkin');
  // The index is 0 again, so this call replaces the entry with "/" instead of moving.
  history.back();
  expect(history.location.pathname).toBe('/');
});

test('a path without its first slash still leads to its page', () => {
  const history = createAppHistory(createMemoryHistory());
  const listener = vi.fn();
  history.listen(listener);
  history.push('spa');
  expect(history.location.pathname).toBe('/spa');
  expect(listener.mock.calls[0]?.[0].location.pathname).toBe('/spa');
});
