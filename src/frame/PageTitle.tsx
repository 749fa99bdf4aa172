import { useLayoutEffect, useReducer } from 'react';
import { useSelector } from 'react-redux';
import { focusPageTitle } from '~/core/helpers/page';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { pageTitle } from '~/state/app';
import { ScreenReaderOnly } from '~/widgets/typography/Typography';

/**
 * Sets the document title, and renders the element that takes the focus on each new page. At that time the new screen
 * has not set its title yet, and a screen reader does not announce a change of text. It also misses a focus that
 * leaves an element and returns at once. So when the title changes, a new element takes over the focus.
 */
export const PageTitle = () => {
  const title = [useSelector(pageTitle), formatMessage(messages.appName), formatMessage(messages.brand)]
    .filter(Boolean)
    .join(' - ');
  const [renewals, renew] = useReducer((count: number) => count + 1, 0);

  useLayoutEffect(() => {
    document.title = title;
    if (document.activeElement?.id === 'pagetitle') renew();
  }, [title]);

  useLayoutEffect(() => {
    // The old element has left the focus to the body, unless the guest has moved on.
    if (renewals > 0 && document.activeElement === document.body) focusPageTitle();
  }, [renewals]);

  return (
    <ScreenReaderOnly key={renewals} id="pagetitle" aria-hidden tabIndex={-1}>
      {title}
    </ScreenReaderOnly>
  );
};
