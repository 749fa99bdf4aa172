import type { UnknownAction } from '@reduxjs/toolkit';
import type { History } from 'history';
import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { onTestFinished } from 'vitest';
import type { AppAction } from '~/core/epics/types';
import { AppRouter } from '~/frame/routes/AppRouter';
import type { RootState, Selector } from '~/state/types/root';
import { GlobalStyle } from '~/theme/GlobalStyle';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { type Beginnings, createRecordedStore } from './recordedStore';

/** Shows a part of the app in the test's browser, over the real state tree; epics and servers are missing. */
export const showInApp = (
  content: ReactNode | ((history: History) => ReactNode),
  beginnings: Beginnings = {},
) => {
  const { store, history, actions } = createRecordedStore(beginnings);
  const element = document.body.appendChild(document.createElement('div'));
  const root = createRoot(element);
  flushSync(() =>
    root.render(
      <Provider store={store}>
        <ThemeRoot>
          <GlobalStyle />
          <AppRouter>
            {typeof content === 'function' ? content(history as unknown as History) : content}
          </AppRouter>
        </ThemeRoot>
      </Provider>,
    ),
  );
  const leave = () => {
    flushSync(() => root.unmount());
    element.remove();
  };
  onTestFinished(leave);

  return {
    /** All that was dispatched since the part is shown. */
    actions,
    dispatch: (action: AppAction) => flushSync(() => store.dispatch(action as UnknownAction)),
    history,
    /** Closes the part before the test is over. */
    leave,
    read: <Result,>(select: Selector<Result>) => select(store.getState() as RootState),
  };
};
