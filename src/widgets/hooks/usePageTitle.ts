import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { pageTitleActions } from '~/core/actions/app';
import { titleCase } from '~/core/helpers/text';
import { formatMessage, isMessage } from '~/messages/format';
import type { Message } from '~/messages/types';

/** Sets the screen's title for the browser and for screen readers. Empty parts are left out. */
export const usePageTitle = (...parts: readonly (Message | string | null | undefined)[]): void => {
  const dispatch = useDispatch();
  const title = parts
    .map(part => titleCase((isMessage(part) ? formatMessage(part) : part) ?? ''))
    .filter(Boolean)
    .join(', ');

  useEffect(() => {
    dispatch(pageTitleActions.setPageTitle(title));
  }, [dispatch, title]);
};
