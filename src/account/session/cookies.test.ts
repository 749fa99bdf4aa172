/*
 * Checks the crew cookies against a stubbed `document` whose cookie setter records each assigned
 * string in `written`, which is emptied after each test. No cookie is really stored, so the tests
 * judge the assigned text and its order.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { deleteCrewCookies, writeCrewCookies } from './cookies';

const written: string[] = [];

beforeEach(() => {
  vi.stubGlobal('location', { protocol: 'https:' });
  vi.stubGlobal('document', {
    set cookie(text: string) {
      written.push(text);
    },
  });
});
afterEach(() => {
  written.length = 0;
});

const namesOf = (cookies: readonly string[]) => cookies.map(cookie => cookie.split('=')[0]);

test('writes a crew member’s cookies intact, whatever characters their name has', () => {
  const user = {
    roles: ['CREW'],
    principal: '1001',
    details: { firstName: 'Ann; path=/x', lastName: 'Lee' },
  };
  writeCrewCookies(user);
  // The third string is the cookie with the whole user. Splitting at `; ` leaves its JSON in one
  // piece only because the semicolon in `Ann; path=/x` is written as an escape.
  const [json = '', ...attributes] = (written[2] ?? '').split('; ');
  expect(JSON.parse(json.slice(json.indexOf('=') + 1))).toEqual(user);
  expect(attributes).toEqual(expect.arrayContaining(['path=/', 'SameSite=Strict', 'Secure']));
});

test('deletes what it has written', () => {
  writeCrewCookies({ roles: ['CREW'], principal: '1001' });
  // `splice(0)` also empties the record, so that it holds the deletions alone afterwards.
  const names = namesOf(written.splice(0));
  deleteCrewCookies();
  expect(new Set(names).size).toBe(3);
  expect(namesOf(written)).toEqual(names);
  expect(written.every(cookie => cookie.includes('max-age=0'))).toBe(true);
});
