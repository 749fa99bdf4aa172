/*
 * Checks the content search against six small records. The table of queries runs through `find`,
 * which reduces the results to their ids, so a case states both which records match and in what
 * order. The last test looks at a whole result instead, to see the files and references that come
 * with it. The tests share the records, which the search only reads, so no test depends on
 * another.
 */
import { describe, expect, test } from 'vitest';
import { linkTo, picture, record } from './records';
import { search } from './search';

const grill = record(
  'dining',
  'grill',
  { active: true, price: 20, food: picture('dish', 'Ribs') },
  { order: 2 },
);
const cafe = record('dining', 'cafe', { active: true, price: 5 }, { order: 1 });
/**
 * Without an `order`, this record shows that a missing value sorts last.
 */
const closed = record('dining', 'closed', { active: false });
const today = record('dresscode', 'today', { date: '2031-05-04' }, { root: 'av' });
const tomorrow = record('dresscode', 'tomorrow', { date: '2031-05-05' }, { root: 'av' });
/**
 * The name is in upper case so that `name:av` finds nothing: values are compared exactly.
 */
const ship = record('location', 'av', { restaurants: [{ restaurant: linkTo(grill) }] }, { name: 'AV' });
/**
 * Grill stands before cafe here, although its name and its `order` both put it after, so a search
 * that did not sort would fail. Records with equal sort values keep this order, which is why
 * "data.active DESC" gives grill, then cafe.
 */
const all = [grill, cafe, closed, today, tomorrow, ship];

/**
 * Results are typed as plain objects, hence the cast to read the id.
 */
const find = (query: Parameters<typeof search>[1]) =>
  search(all, query).results.map(result => (result as { id: string }).id);

describe('the content search', () => {
  test.each([
    { asks: 'a type', search: { t: 'dining' }, finds: ['cafe', 'closed', 'grill'] },
    { asks: 'an id', search: { t: 'dining', q: 'id:grill' }, finds: ['grill'] },
    { asks: 'a field', search: { t: 'dining', q: 'data.active:true' }, finds: ['cafe', 'grill'] },
    { asks: 'all of several', search: { t: 'dining', q: 'id:closed,data.active:true' }, finds: [] },
    {
      asks: 'any of several',
      search: { t: 'dining', q: '(name:cafe,name:grill)' },
      finds: ['cafe', 'grill'],
    },
    {
      asks: 'what refers to a record',
      search: { t: 'location', q: '(references(content/main/dining/grill))' },
      finds: ['av'],
    },
    {
      asks: 'what refers to another record',
      search: { t: 'location', q: '(references(content/main/dining/cafe))' },
      finds: [],
    },
    { asks: 'a date', search: { t: 'dresscode', q: 'data.date:date(2031-05-04)' }, finds: ['today'] },
    {
      asks: 'a span of dates',
      search: { t: 'dresscode', q: 'data.date:between(date(2031-05-01),date(2031-05-04))' },
      finds: ['today'],
    },
    { asks: 'a ship code in the wrong case', search: { t: 'location', q: 'name:av' }, finds: [] },
    { asks: 'the fleet only', search: { r: 'main', t: 'dresscode' }, finds: [] },
    { asks: 'fleet and ship', search: { r: 'main,av', t: 'dresscode' }, finds: ['today', 'tomorrow'] },
    { asks: 'an order', search: { t: 'dining', orderby: 'order' }, finds: ['cafe', 'grill', 'closed'] },
    {
      asks: 'the active first',
      search: { t: 'dining', orderby: 'data.active DESC' },
      finds: ['grill', 'cafe', 'closed'],
    },
    { asks: 'the second page', search: { t: 'dining', o: '1', p: '1' }, finds: ['closed'] },
  ])('finds $asks', ({ search: query, finds }) => {
    expect(find(query)).toEqual(finds);
  });

  test('names the files and the records that a result points to', () => {
    // `toMatchObject` ignores further fields, but the array must hold exactly one result. The
    // query leaves out `hydrate`, and the references are then included.
    expect(search(all, { t: 'location' }).results).toMatchObject([
      {
        references: {
          'content/main/dining/grill': {
            id: 'grill',
            files: { 'dish_ribs.svg': { path: 'content/main/files/dish_ribs.svg', name: 'Ribs' } },
          },
        },
      },
    ]);
  });
});
