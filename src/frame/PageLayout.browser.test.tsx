/*
 * Checks the frame in a browser, because the results depend on real layout, scrolling and focus:
 * the height left between the bars, the pull gesture that runs registered handlers, and the focus
 * that moves from one page title to the next. The tests render through `showInApp` and then act by
 * dispatching actions or by simulated swipes.
 */
import { expect, test, vi } from 'vitest';
import { showInApp } from '~/app/testing/showInApp';
import { pageTitleActions, pullRefreshAddCallback, pullRefreshRemoveCallback } from '~/core/actions/app';
import { focusPageTitle } from '~/core/helpers/page';
import { PageBody } from '~/widgets/page/PageBody';
import { PageLayout } from './PageLayout';
import { PageTitle } from './PageTitle';
import { swipe, swipeAside } from './testing/swipe';

const bar = (height: number) => <div style={{ flexShrink: 0, height }} />;

const container = () => document.getElementById('scroll-container');

test('a screen fills the space between bars of any height, without its own scroll bar', async () => {
  showInApp(<PageLayout header={bar(150)} content={<PageBody />} footer={bar(33)} />);
  // The bars take 150 + 33 = 183 pixels. The wait is needed because the layout passes its height
  // on from a `ResizeObserver`, which reports only after the render.
  await vi.waitFor(() => expect(container()?.firstElementChild?.clientHeight).toBe(innerHeight - 183));
  expect(container()?.scrollHeight).toBe(container()?.clientHeight);
  expect(document.body.scrollHeight).toBe(innerHeight);
});

test('pulling down from the top refreshes the page while its screen has a handler', () => {
  const refresh = vi.fn();
  const { dispatch } = showInApp(
    <PageLayout header={null} content={<div style={{ height: 2000 }} />} footer={null} />,
  );
  // No handler is registered yet, so `PullToRefresh` has attached no listeners.
  swipe(100, 200);
  dispatch(pullRefreshAddCallback('refresh', refresh));
  // None of these may refresh: 30 pixels is below the threshold of 50, and a touch that starts
  // upwards or sideways ends the gesture, even if it goes down later.
  swipe(100, 130);
  swipe(100, 90, 200);
  swipeAside(20, 100, 110, 200);
  expect(refresh).not.toHaveBeenCalled();
  swipe(100, 200);
  expect(refresh).toHaveBeenCalledOnce();

  // A container that is scrolled by only 10 pixels already blocks the pull.
  container()?.scrollTo(0, 10);
  swipe(100, 200);
  container()?.scrollTo(0, 0);
  // Back at the top, only the removed handler can explain that the count stays at one.
  dispatch(pullRefreshRemoveCallback());
  swipe(100, 200);
  expect(refresh).toHaveBeenCalledOnce();
});

test('a new title takes the focus over from the last one, but not from a field', () => {
  const { dispatch } = showInApp(
    <>
      <PageTitle />
      <input />
    </>,
  );
  const nameScreen = (title: string) => {
    const before = document.activeElement;
    dispatch(pageTitleActions.setPageTitle(title));
    // Screen readers announce an element only when it did not have the focus before.
    return document.activeElement === before ? undefined : document.activeElement?.textContent;
  };
  // Nothing has focused the title yet, so a new title must leave the focus alone.
  expect(nameScreen('Home')).toBeUndefined();
  focusPageTitle();
  expect(nameScreen('Spa')).toMatch(/^Spa - /);
  expect(nameScreen('Home')).toMatch(/^Home - /);
  document.querySelector('input')?.focus();
  expect(nameScreen('Log In')).toBeUndefined();
});
