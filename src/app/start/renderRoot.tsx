import { createRoot } from 'react-dom/client';
import { setLocale } from '~/core/actions/app';
import { initPasskeyProvider } from '~/core/passkeyProvider';
import { messages } from '~/messages/messages';
import { Root, type RootProps } from './Root';

export const renderRoot = ({ store, history }: RootProps) => {
  const element = document.getElementById('root');
  if (!element) throw new Error('The page has no element to render into');
  store.dispatch(setLocale({ locale: 'en-US', messages }));
  initPasskeyProvider();
  createRoot(element).render(<Root store={store} history={history} />);
};
