import { createRoot } from 'react-dom/client';
import { setLocale } from '~/core/actions/app';
import { logApp } from '~/core/log';
import { initPasskeyProvider } from '~/core/passkeyProvider';
import { Root, type RootProps } from './Root';

/** Stores all texts. The other screens share them, so they are at hand when the guest opens the next one. */
const loadTexts = async ({ dispatch }: RootProps['store']) => {
  const { allMessages } = await import('~/messages/allMessages');
  dispatch(setLocale({ locale: 'en-US', messages: allMessages }));
};

export const renderRoot = ({ store, history }: RootProps) => {
  const element = document.getElementById('root');
  if (!element) throw new Error('The page has no element to render into');
  initPasskeyProvider();
  createRoot(element).render(<Root store={store} history={history} />);
  // Without them, a screen that needs them loads them itself.
  loadTexts(store).catch(error => logApp('The texts could not be loaded', error));
};
