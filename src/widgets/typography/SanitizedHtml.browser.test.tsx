import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { messages } from '~/messages/messages';
import { SanitizedHtml } from './SanitizedHtml';

test("keeps the links of our texts, which open in the phone's own browser", async () => {
  showInApp(<SanitizedHtml html={messages.noBoardingPass.defaultMessage} />);

  await expect.element(page.getByRole('link')).toHaveAttribute('target', '_system');
});

test('removes scripts and event handlers', async () => {
  showInApp(<SanitizedHtml html={`<b onclick="alert(1)">Bold</b><img src="x" onerror="alert(1)" alt="">`} />);

  await expect.element(page.getByText('Bold')).not.toHaveAttribute('onclick');
  expect(document.querySelector('[onerror]')).toBeNull();
});

test('does not turn text inside a style element into markup', async () => {
  showInApp(
    <SanitizedHtml html={`<svg><style>&lt;img src=x onerror="alert(1)"&gt;</style></svg><p>Welcome</p>`} />,
  );

  await expect.element(page.getByText('Welcome')).toBeVisible();
  expect(document.querySelector('img')).toBeNull();
});

test.each([
  { href: '/dining', route: '/dining' },
  { href: 'https://tours.example/', address: 'https://tours.example/' },
  { href: 'page.html' },
  { href: '#rules' },
  { href: '#/dining', isLeftToTheWebView: true },
  { href: 'mailto:desk@ship.example', isLeftToTheWebView: true },
])(
  'follows a link to $href without leaving the app',
  async ({ href, route, address, isLeftToTheWebView }) => {
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    const { history } = showInApp(<SanitizedHtml html={`<a href="${href}">Read <b>more</b></a>`} />);
    const pages: string[] = [];
    history.listen(({ location }) => pages.push(location.pathname));
    const links: boolean[] = [];
    const noteLink = (event: MouseEvent) => {
      links.push(!event.defaultPrevented);
      event.preventDefault();
    };
    window.addEventListener('click', noteLink);

    await page.getByText('more').click();

    window.removeEventListener('click', noteLink);
    expect(links).toEqual([Boolean(isLeftToTheWebView)]);
    expect(pages).toEqual(route ? [route] : []);
    expect(open.mock.calls.map(([opened]) => opened)).toEqual(address ? [address] : []);
  },
);
