import type { History } from 'history';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { setLocale } from '~/core/actions/app';
import { messages } from '~/messages/messages';
import { GlobalStyle } from '~/theme/GlobalStyle';
import { ThemeRoot } from '~/theme/ThemeRoot';
import { ToastContainerMount } from '~/widgets/toasts/AppToastContainer';
import { App } from '../App';
import type { AppStore } from '../store/createAppStore';

export const renderRoot = ({ store, history }: { store: AppStore; history: History }) => {
  const element = document.getElementById('root');
  if (!element) throw new Error('The page has no element to render into');
  store.dispatch(setLocale({ locale: 'en-US', messages }));
  createRoot(element).render(
    <Provider store={store}>
      <ThemeRoot>
        <GlobalStyle />
        <App history={history} />
        <ToastContainerMount />
      </ThemeRoot>
    </Provider>,
  );
};
