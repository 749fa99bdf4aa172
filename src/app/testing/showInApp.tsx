import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { createMemoryHistory, type History } from 'history';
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
import { rootReducer } from '../reducers/root';
import { createRouterContext } from '../store/history';

interface Beginnings {
  /** Where the guest is. */
  path?: string;
  /** What has happened before: it shapes the state. */
  past?: readonly AppAction[];
}

/** Shows a part of the app in the test's browser, over the real state tree; epics and servers are missing. */
export const showInApp = (
  content: ReactNode | ((history: History) => ReactNode),
  { path = '/', past = [] }: Beginnings = {},
) => {
  const router = createRouterContext(createMemoryHistory({ initialEntries: [path] }));
  const actions: AppAction[] = [];
  const recorder: Middleware = () => next => action => {
    actions.push(action as AppAction);
    return next(action);
  };
  const store = configureStore({
    reducer: rootReducer,
    middleware: defaults =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(recorder, router.routerMiddleware),
  });
  const history = router.createReduxHistory(store);
  for (const action of past) store.dispatch(action as UnknownAction);
  actions.length = 0;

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
  onTestFinished(() => {
    root.unmount();
    element.remove();
  });

  return {
    /** All that was dispatched since the part is shown. */
    actions,
    dispatch: (action: AppAction) => flushSync(() => store.dispatch(action as UnknownAction)),
    history,
    read: <Result,>(select: Selector<Result>) => select(store.getState() as RootState),
  };
};
