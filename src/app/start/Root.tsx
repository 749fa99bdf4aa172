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

/** All that the page shows. */
export const Root = ({ store, history }: RootProps) => {
  // Runs after every effect below it, so the app hears of a tap on the early landing as of any other.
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
