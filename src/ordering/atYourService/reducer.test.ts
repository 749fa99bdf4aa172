/*
 * Checks that the layout reducer drops objects from the fields meant for text or links, because
 * React throws when it is given a plain object as a child.
 */
import { expect, it } from 'vitest';
import { fetchAtYourServiceConfigSuccess } from '~/core/actions/content';
import { atYourServiceConfig } from './reducer';

it('stores no object where the hub draws a text or follows a link', () => {
  const wrong = { en: 'wrong' };
  const section = {
    name: wrong,
    actionLabel: wrong,
    actionLink: wrong,
    sectionItems: [{ label: wrong, link: wrong, status: wrong }],
  };
  const data = { active: true, header: { text: wrong }, sectionContent: [section] };
  const layout = atYourServiceConfig({}, fetchAtYourServiceConfigSuccess([{ id: 'hub', name: 'Hub', data }]));
  // The item itself must survive, or the next check would also pass on an empty layout.
  expect(layout.content?.[0]?.items).toHaveLength(1);
  expect(JSON.stringify(layout)).not.toContain('wrong');
});
