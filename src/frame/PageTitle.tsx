import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { pageTitle } from '~/state/app';
import { ScreenReaderOnly } from '~/widgets/typography/Typography';

/** Sets the document title, and renders the element that takes the focus on each new page. */
export const PageTitle = () => {
  const title = [useSelector(pageTitle), formatMessage(messages.appName), formatMessage(messages.brand)]
    .filter(Boolean)
    .join(' - ');

  useEffect(() => {
    document.title = title;
  }, [title]);

  return (
    <ScreenReaderOnly id="pagetitle" aria-hidden tabIndex={-1}>
      {title}
    </ScreenReaderOnly>
  );
};
