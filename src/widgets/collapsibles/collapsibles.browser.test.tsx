/*
 * Runs the collapsible widgets in a browser and checks which items stand open before and after
 * presses. The four variants in `kinds` are built from the same three names, so one table of
 * expectations can drive them all. A second test covers the category widget, whose open state is
 * held by its caller.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { AccordionGroup } from './AccordionGroup';
import { AccordionItem } from './AccordionItem';
import { AccordionList } from './AccordionList';
import { CollapsibleCategory } from './CollapsibleCategory';

const NAMES = ['Food', 'Safety', 'Money'];

const items = NAMES.map(name => (
  <AccordionItem key={name} label={name}>
    About {name}
  </AccordionItem>
));
const members = NAMES.map(name => (
  <AccordionGroup.Accordion key={name} id={name} summary={name} details={`About ${name}`} />
));

/**
 * Reads the state from `aria-expanded`, so the result follows the order of `NAMES` and not that of
 * the presses. Each name has to match exactly one button.
 */
const openNames = () =>
  NAMES.filter(name => page.getByRole('button', { name }).element().getAttribute('aria-expanded') === 'true');

const kinds = {
  'a list': <AccordionList defaultSelectedIndex={[0, 2]}>{items}</AccordionList>,
  'a list of one at a time': (
    <AccordionList defaultSelectedIndex={0} singleSelect>
      {items}
    </AccordionList>
  ),
  'a group': <AccordionGroup defaultExpanded="Food">{members}</AccordionGroup>,
  'a group of several at a time': (
    <AccordionGroup defaultExpanded="Food" multiSelect>
      {members}
    </AccordionGroup>
  ),
};

// Each row gives the names open at first, after one press on "Safety" and after a second. Where
// one item opens at a time, the first press closes "Food" and the second leaves nothing open, as
// "Food" does not come back.
test.each([
  ['a list', ['Food', 'Money'], ['Food', 'Safety', 'Money'], ['Food', 'Money']],
  ['a list of one at a time', ['Food'], ['Safety'], []],
  ['a group', ['Food'], ['Safety'], []],
  ['a group of several at a time', ['Food'], ['Food', 'Safety'], ['Food']],
] as const)('%s opens and closes what is pressed', async (kind, first, opened, closed) => {
  showInApp(kinds[kind]);
  expect(openNames()).toEqual(first);
  await page.getByRole('button', { name: 'Safety' }).click();
  expect(openNames()).toEqual(opened);
  await expect.element(page.getByText('About Safety')).toBeVisible();
  await page.getByRole('button', { name: 'Safety' }).click();
  expect(openNames()).toEqual(closed);
});

test('a category reports its title when it is pressed, and one without content is disabled', async () => {
  const setOpen = vi.fn();
  showInApp(
    <>
      <CollapsibleCategory
        title="Pillows"
        content={[<p key="soft">Soft</p>]}
        open={false}
        setOpen={setOpen}
      />
      <CollapsibleCategory title="Flowers" content={[]} open={false} setOpen={setOpen} />
    </>,
  );
  await page.getByRole('button', { name: 'Pillows' }).click();
  await expect.element(page.getByRole('button', { name: 'Flowers' })).toBeDisabled();
  // Exactly one call, with the title as its only argument.
  expect(setOpen.mock.calls).toEqual([['Pillows']]);
});
