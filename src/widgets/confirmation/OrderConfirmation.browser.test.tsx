/*
 * Draws the order screen in each of three fleets and checks that every button differs in colour
 * from what lies behind it.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { BUTTON_KINDS } from '../button/kinds';
import { OrderConfirmation } from './OrderConfirmation';

const KINDS = [BUTTON_KINDS.PRIMARY_CTA, BUTTON_KINDS.SECONDARY_CTA, BUTTON_KINDS.TERTIARY_CTA];

/**
 * Climbs to the nearest ancestor with a background, since a transparent element shows the colour
 * behind it. Gives undefined when there is none up to the root.
 */
const colorOf = (element: Element | null): string | undefined => {
  if (!element) return undefined;
  const { backgroundColor } = getComputedStyle(element);
  return backgroundColor === 'rgba(0, 0, 0, 0)' ? colorOf(element.parentElement) : backgroundColor;
};

test.each(['QEL', 'VOQ', 'JEX'] as const)('no button has the colour of the page in %s', async fleet => {
  await showInApp(
    <ThemeRoot mode={fleet}>
      <OrderConfirmation title="Done" buttonProps={KINDS.map(kind => ({ kind, text: kind }))} />
    </ThemeRoot>,
  );
  // The caption is the kind that was asked for, so a button is found by it even when drawn as
  // another kind.
  for (const name of KINDS) {
    const button = page.getByRole('button', { name });
    await expect.element(button).toBeInTheDocument();
    expect(colorOf(button.element()), name).not.toBe(colorOf(button.element().parentElement));
  }
});
