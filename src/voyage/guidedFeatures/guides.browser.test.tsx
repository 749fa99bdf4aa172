/*
 * Renders the guide modal and the loading page through showInApp, with the actions in `past`
 * setting up the state, and then clicks, presses Back or dispatches as each test needs. The guide
 * fixture has the raw form of a content reply, so it passes through the reducers before a screen
 * shows it. Outcomes are read from the page, from the state through `read`, and from the recorded
 * `actions`.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { pressBack } from '~/app/testing/pressBack';
import { showInApp } from '~/app/testing/showInApp';
import { analyticsLogEvent } from '~/core/actions/analytics';
import { guidedFeatureActions } from '~/core/actions/guidedFeatures';
import { navigateBack, navigatePush } from '~/core/actions/navigation';
import { RouteTable } from '~/frame/routes/RouteTable';
import { activeGuidedFeature, appGuidedFeatures } from '~/state/app';
import { GuidedFeatureModal } from './GuidedFeatureModal';
import { GuideLoadingPage } from './GuideLoadingPage';

const { guidedFeatureSetActive } = guidedFeatureActions.activeActions;

/**
 * The link text contains the id, so a test can tell by the link's name which step is on screen.
 */
const step = (id: string, url: string) => ({
  id,
  name: id,
  root: 'main',
  data: { headline: id, link: { text: `Open ${id}`, url } },
});

/**
 * Stored under 'main-tour', the root and the id joined, which is why the tests activate that key
 * and not 'tour'. The two links differ on purpose: one holds a script, the other a path inside the
 * app.
 */
const guide = {
  id: 'tour',
  name: 'Tour',
  root: 'main',
  data: { features: ['first', 'second'].map(pathRef => ({ guidedPage: { pathRef } })) },
  references: { first: step('first', 'javascript:alert(1)'), second: step('second', '/spa') },
};
const loaded = guidedFeatureActions.featureActions.fetchGuidedPagesSuccess([guide]);

test('a link in a guide opens no script, and one to a screen dismisses the guide for good', async () => {
  // The pathRef 'guide' finds the fixture in `references`, so the entry 'noon' points at
  // 'main-tour'. The same 'noon' goes to guidedFeatureSetActive, which ties the open guide to its
  // entry.
  const scheduled = guidedFeatureActions.scheduleActions.fetchGuidedFeatureScheduleSuccess([
    { id: 'noon', name: 'Noon', data: { guidedFeature: { pathRef: 'guide' } }, references: { guide } },
  ]);
  const { actions, history, read } = showInApp(<GuidedFeatureModal />, {
    past: [loaded, scheduled, guidedFeatureSetActive('main-tour', 'noon')],
  });
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  await page.getByRole('link', { name: 'Open first' }).click();
  expect(openWindow).not.toHaveBeenCalled();

  await page.getByRole('button', { name: 'next' }).click();
  await page.getByRole('link', { name: 'Open second' }).click();
  expect(history.location.pathname).toBe('/spa');
  // Clearing `active` alone would not be enough: guidesDueToday skips an entry only once it is
  // DISMISSED or COMPLETED, so the status keeps later runs from opening it again.
  expect(read(appGuidedFeatures)).toMatchObject({
    active: null,
    schedule: { noon: { status: 'DISMISSED' } },
  });
  // toEqual compares the whole list, so a second opening or dismissal event would fail here too.
  expect(actions.filter(analyticsLogEvent.match).map(({ properties }) => properties)).toEqual([
    { interaction: 'GUIDED_FEATURE', feature: 'main-tour' },
    { interaction: 'GUIDED_FEATURE', dismiss: 'main-tour' },
  ]);
});

test('the phone’s Back button leads to the page before, and from the first page out of the guide', async () => {
  const { read } = showInApp(<GuidedFeatureModal />, { past: [loaded, guidedFeatureSetActive('main-tour')] });
  await page.getByRole('button', { name: 'next' }).click();
  await expect.element(page.getByRole('img', { name: '2 of 2' })).toBeVisible();
  expect(pressBack()).toBe(false);
  await expect.element(page.getByRole('img', { name: '1 of 2' })).toBeVisible();
  expect(pressBack()).toBe(false);
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  expect(read(activeGuidedFeature)).toBeNull();
});

test('a guide covers the app only while it has pages', async () => {
  const { dispatch, read } = showInApp(<GuidedFeatureModal />, {
    past: [guidedFeatureSetActive('main-tour')],
  });
  const dialog = page.getByRole('dialog');
  expect(dialog.query()).toBeNull();
  dispatch(loaded);
  await expect.element(dialog).toBeVisible();

  // With 'second' gone from `references`, pagesOfGuide skips it, and 'first' is left without
  // headline, body or image. The guide still exists but has nothing to show.
  const blank = { first: { ...step('first', ''), data: {} } };
  dispatch(guidedFeatureActions.featureActions.fetchGuidedPagesSuccess([{ ...guide, references: blank }]));
  await expect.element(dialog).not.toBeInTheDocument();

  // Activating a guide without pages must not leave it active unseen. The check polls because the
  // state may be cleared only after a render.
  dispatch(guidedFeatureSetActive('main-tour', 'noon'));
  await expect.poll(() => read(activeGuidedFeature)).toBeNull();
});

/**
 * Compares the serialized form because two separately created actions are not the same object.
 */
const isStepBack = (action: unknown) => JSON.stringify(action) === JSON.stringify(navigateBack());

test('a link waits for its guide, and steps back once however often the guides arrive', async () => {
  const routes = [{ path: '/content/:root/guide/:id', screen: GuideLoadingPage }];
  const { dispatch, actions, read } = showInApp(<RouteTable routes={routes} />, {
    past: [navigatePush('/spa'), navigatePush('/content/main/guide/tour')],
    // A browser's history moves a moment later, so the page is still there when the guides arrive again.
    middleware: [() => next => action => (isStepBack(action) ? action : next(action))],
  });
  await expect.element(page.getByRole('button', { name: 'reload' })).toBeVisible();
  dispatch(loaded);
  // The empty reply takes 'main-tour' out of the features and the next one brings it back, so the
  // page sees its guide arrive twice.
  dispatch(guidedFeatureActions.featureActions.fetchGuidedPagesSuccess([]));
  dispatch(loaded);
  expect(read(activeGuidedFeature)).toEqual({ featureId: 'main-tour' });
  expect(actions.filter(isStepBack)).toHaveLength(1);
});
