/*
 * Checks a content page from loading to leaving: its placeholder texts, the cleaning of its HTML,
 * which templates show a button for which link, and where such a link leads. Page data is put into
 * the store by the success action, either as a past action or while the screen is open, so nothing
 * is fetched from a server.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { fetchAnchorPage, fetchAnchorPageSuccess } from '~/core/actions/content';
import { navigatePush } from '~/core/actions/navigation';
import { loginSuccess } from '~/core/actions/session';
import { AnchorPageScreen } from './AnchorPageScreen';

/**
 * The fields in `data` come last, so a test can add to the default headline or replace it.
 */
const stored = (data: Record<string, unknown>) =>
  fetchAnchorPageSuccess({ id: 'chat', name: 'Chat', root: 'main', data: { headline: 'Chat', ...data } });

const open = (...past: Parameters<typeof stored>) =>
  showInApp(<AnchorPageScreen pageRoot="main" pageId="chat" />, { past: [stored(...past)] });

test('a page replaces its loading text', async () => {
  const { dispatch } = showInApp(<AnchorPageScreen pageRoot="main" pageId="chat" />);
  await expect.element(page.getByText('unable to load this content')).toBeVisible();
  // Without a page, the waiting flag decides between the two texts: the error shows while nothing
  // is being fetched, the loading text while the fetch is marked as running.
  dispatch(startWaitingFor(fetchAnchorPage.type));
  await expect.element(page.getByText('Loading page content.')).toBeVisible();
  dispatch(stored({ body: '<p>Write to <b>friends</b>.</p><img src="x" onerror="alert()">' }));
  dispatch(doneWaitingFor(fetchAnchorPage.type));
  await expect.element(page.getByText('Write to friends.')).toBeVisible();
  // The image itself stays, and only its event handler is removed.
  await expect.element(page.getByRole('img')).not.toHaveAttribute('onerror');
});

// A button needs a target, so the link with nothing but a text has none. For the `WIFI` action the
// template decides: `HalfMast` shows no button for the same link that gives `ThirdMast` and
// `Guide` one. An unknown template still shows its link.
test.each([
  ['Promo', { text: 'Go', url: '/login' }, true],
  ['Unheard of', { text: 'Go', url: '/login' }, true],
  ['Promo', { text: 'Go' }, false],
  ['HalfMast', { text: 'Go', action: 'WIFI' }, false],
  ['ThirdMast', { text: 'Go', action: 'WIFI' }, true],
  ['Guide', { text: 'Go', action: 'WIFI' }, true],
])('the template %s with the link %o has a button: %s', (template, link, hasButton) => {
  open({ template, link });
  expect(page.getByRole('link', { name: 'Go' }).elements()).toHaveLength(hasButton ? 1 : 0);
});

test('the sign-in that a page offers returns to it, but not with a guest who was signed in before', async () => {
  const { history, dispatch } = open({ link: { text: 'Log in', url: '/login' } });
  const logIn = page.getByRole('link', { name: 'Log in' });
  // The screen is rendered directly and not by a route, so it stays in place while the location
  // changes. The new location is the one that the sign-in has to remember.
  dispatch(navigatePush('/account/wallet'));
  await logIn.click();
  expect(history.location).toMatchObject({
    pathname: '/login',
    state: { referrer: { pathname: '/account/wallet' } },
  });
  // The same link now leads to the sign-in without a referrer, because the guest already has a
  // session.
  dispatch(loginSuccess({ token: 't' }));
  await logIn.click();
  expect(history.location).toMatchObject({ pathname: '/login', state: { referrer: undefined } });
});

test('a link of the page leads to a screen or out of the app', async () => {
  // Some screens take a state of their own, which a content page cannot give them.
  const { history, dispatch } = open({ link: { text: 'Read the message', url: '/inbox/7' } });
  await page.getByRole('link', { name: 'Read the message' }).click();
  expect(history.location).toMatchObject({ pathname: '/inbox/7', state: null });

  // The mock keeps the browser from opening a real window and records the arguments.
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  dispatch(stored({ link: { text: 'Read on', url: 'https://read.example' } }));
  await page.getByRole('link', { name: 'Read on' }).click();
  expect(openWindow).toHaveBeenCalledWith('https://read.example', '_blank', 'noopener');
});
