/*
 * Checks where the focus lands when an element disappears because it was pressed. Each test
 * renders a small component with keepFocusNearby as a ref, clicks the element that will go, and
 * then reads the document's active element.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { keepFocusNearby } from './keepFocusNearby';

/** Each item has a button that removes it. */
const Plans = ({ hidden }: { hidden?: string }) => {
  const [plans, setPlans] = useState(['Bingo', 'Yoga', 'Trivia', 'Jazz']);
  return (
    // biome-ignore lint/a11y/useSemanticElements: Some of the app's lists have no `li` elements.
    <div role="list">
      {plans.map(plan => (
        // biome-ignore lint/a11y/useSemanticElements: As above.
        <div key={plan} role="listitem" hidden={plan === hidden}>
          <button
            ref={keepFocusNearby}
            type="button"
            onClick={() => setPlans(plans.filter(other => other !== plan))}
          >
            {plan}
          </button>
        </div>
      ))}
    </div>
  );
};

// Yoga passes the focus on to the next item, Trivia. Jazz is last, so the closest item before it
// gets the focus. A hidden Trivia refuses it, and Jazz is not tried instead: the list itself takes
// over, and its text joins all remaining names, the hidden one included.
test.each([
  { removed: 'Yoga', focused: 'Trivia' },
  { removed: 'Jazz', focused: 'Trivia' },
  { removed: 'Yoga', hidden: 'Trivia', focused: 'BingoTriviaJazz' },
])('after $removed, the focus is on $focused', async ({ removed, hidden, focused }) => {
  showInApp(<Plans hidden={hidden} />);
  await userEvent.click(page.getByRole('button', { name: removed }));
  expect(document.activeElement?.textContent).toBe(focused);
});

/**
 * The ref sits on the badge inside the button, so the button is the closest element that remains
 * when the badge goes.
 */
const DeckPlan = () => {
  const [isNew, setIsNew] = useState(true);
  return (
    <button type="button" onClick={() => setIsNew(false)}>
      Deck plan {isNew && <b ref={keepFocusNearby}>New</b>}
    </button>
  );
};

test('a button that takes the focus over stays within reach of the Tab key', async () => {
  showInApp(<DeckPlan />);
  await userEvent.click(page.getByText('New'));
  const button = page.getByRole('button', { name: 'Deck plan' }).element() as HTMLElement;
  // A button can take the focus by itself, so its tabIndex must stay 0; the -1 meant for plain
  // elements would drop it from the Tab order.
  expect([document.activeElement, button.tabIndex]).toEqual([button, 0]);
});
