/*
 * Compares whole paths, because the order of the parameters counts. The rows cover the defaults, a
 * root in capitals, and an offset of 0, which must be sent and not left blank.
 */
import { expect, test } from 'vitest';
import { anchorSearch } from './anchorSearch';

test.each([
  [undefined, 'r=main&t=&q=&orderby=name&o=&p=&hydrate=true'],
  [
    { root: 'MAIN,AV', type: 'pages', query: 'data.preload:true', hydrate: false },
    'r=main,av&t=pages&q=data.preload:true&orderby=name&o=&p=&hydrate=false',
  ],
  [
    { root: '', query: 'name:R&B #1 100%+', orderby: '', offset: 0, pagesize: 25 },
    'r=&t=&q=name:R%26B %231 100%25%2B&orderby=&o=0&p=25&hydrate=true',
  ],
])('searches for %o', (search, query) => {
  expect(anchorSearch(search)).toBe(`/anchor/api/search?${query}`);
});
