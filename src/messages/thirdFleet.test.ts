/*
 * Checks the texts of a JEX build by loading the real catalogue under a mocked fleet code, then
 * looking at the units in its weights and at what becomes of texts that JEX does not supply.
 */
import { expect, test, vi } from 'vitest';
import { formatMessage } from './format';
import { messages } from './messages';
import { unlessPlaceholder } from './unlessPlaceholder';

// Vitest hoists this call above the imports. That order is needed because messages.ts picks the
// fleet's texts from FLEET_CODE while it loads, so a later mock would come too late. The factory
// replaces the whole settings module, which leaves FLEET_CODE as its one export here.
vi.mock('~/settings', () => ({ FLEET_CODE: 'JEX' }));

test('gives every weight in kilograms', () => {
  const { weight, excursionWeightLimit, excursionWeightSurcharge } = messages;
  // The arrow function passes the text alone; handing formatMessage straight to map would also
  // give it the index and the array.
  const shown = [weight, excursionWeightLimit, excursionWeightSurcharge].map(text => formatMessage(text));

  // The filter keeps the offenders, so a failure prints the wrong texts themselves. A text must
  // name kg as a word of its own and must not name lbs: "50 kg" passes, "110 lbs (50 kg)" is
  // reported, and so is "50kg", which has no word boundary before the k. An empty text is reported
  // as well, so a weight that is absent cannot slip through.
  expect(shown.filter(text => !/\bkg\b/.test(text) || /\blbs\b/.test(text))).toEqual([]);
});

// Covers two ways in which a text can be lacking: the key is absent from the catalogue altogether,
// or the key is there but still holds the common placeholder.
test('shows nothing in place of texts that only another fleet has, or that nobody has written', () => {
  const { venueHours, onboardBillingEmail, anonymousFeedbackParagraph, cancellationPolicyPreCruise1 } =
    messages;

  // Both keys come from qelTexts and are not in voqTexts, so their type allows undefined.
  // formatMessage has to turn that into an empty string rather than throw.
  expect([venueHours, onboardBillingEmail].map(text => formatMessage(text))).toEqual(['', '']);
  // QEL and VOQ both override these two keys. In this build their ids still begin with "common.",
  // which is how unlessPlaceholder recognises them; an override by JEX would change the id, and
  // this expectation would then have to change with it.
  expect([anonymousFeedbackParagraph, cancellationPolicyPreCruise1].map(unlessPlaceholder)).toEqual([
    undefined,
    undefined,
  ]);
});
