/*
 * Mounts content in a real DOM element, inside the store, theme, router and network wrappers, and
 * returns handles to drive and inspect it. Rendering and dispatching are flushed synchronously, so
 * a test can read the page right after either call.
 */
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
import { SettledNetwork } from '../SettledNetwork';
import { createRecordedStore, type StoreSetup } from './recordedStore';

/** Renders a part of the app in the test's browser, with the real reducers but without epics or servers. */
export const showInApp = (content: ReactNode | ((history: History) => ReactNode), setup: StoreSetup = {}) => {
  // The list is emptied after setup.past has been replayed but before the render, so it also holds
  // what the content dispatches while mounting.
  const { store, history, actions } = createRecordedStore(setup);
  const element = document.body.appendChild(document.createElement('div'));
  const root = createRoot(element);
  flushSync(() =>
    root.render(
      <Provider store={store}>
        <ThemeRoot>
          <GlobalStyle />
          <AppRouter>
            <SettledNetwork>
              {typeof content === 'function' ? content(history as unknown as History) : content}
            </SettledNetwork>
          </AppRouter>
        </ThemeRoot>
      </Provider>,
    ),
  );
  // This may run twice, once by the test and once at its end. The second run finds the root
  // unmounted and the element detached, and changes nothing.
  const leave = () => {
    flushSync(() => root.unmount());
    element.remove();
  };
  // Finish callbacks run in reverse order, so the content unmounts before the shared clean-up
  // resets the globals that it may use.
  onTestFinished(leave);

  return {
    /** The actions dispatched since the render. */
    actions,
    // Without flushSync, React could still be about to render when the test looks at the page.
    dispatch: (action: AppAction) => flushSync(() => store.dispatch(action as UnknownAction)),
    history,
    /** Unmounts the content before the test ends. */
    leave,
    read: <Result,>(select: Selector<Result>) => select(store.getState() as RootState),
  };
};
