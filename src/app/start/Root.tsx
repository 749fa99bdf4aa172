import type { Store } from '@reduxjs/toolkit';
import type { History } from 'history';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { withErrorBoundary } from '~/frame/errors/withErrorBoundary';
import { GlobalStyle } from '~/theme/GlobalStyle';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { lazyComponent } from '~/widgets/lazyComponent';
import { App } from '../App';

const Toasts = withErrorBoundary(
  lazyComponent(() => import('~/widgets/toasts/AppToastContainer'), 'ToastContainerMount'),
);

export interface RootProps {
  store: Store;
  history: History;
}

/** The root component: the Redux and theme providers around the app. */
export const Root = ({ store, history }: RootProps) => {
  // This effect runs after those of all children, so the app is ready to handle a tap made on the early
  // landing.
  useEffect(() => window.earlyLanding?.handOver(), []);
  return (
    <Provider store={store}>
      <ThemeRoot>
        <GlobalStyle />
        <App history={history} />
        <Toasts />
      </ThemeRoot>
    </Provider>
  );
};
