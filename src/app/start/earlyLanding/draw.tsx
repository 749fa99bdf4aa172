/** Runs in the build, where there is no browser. */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import { renderToStaticMarkup } from 'react-dom/server';
import { rootReducer } from '../../reducers/root';
import { createReduxHistory, routerMiddleware } from '../../store/history';
import { Root } from '../Root';
import { openStartRoute } from '../startRoute';

/** The style engine writes each style beside its element, and would take these for its own in the browser. */
const STYLE = /<style data-emotion[^>]*>(.*?)<\/style>/gs;

const WAITING_BUTTON = 'button[aria-busy]{opacity:.6;cursor:progress}';

/** The page as the app draws it for a new guest, with its styles. */
export const drawLanding = (): string => {
  const store = configureStore({ reducer: rootReducer, middleware: () => new Tuple(routerMiddleware) });
  const history = createReduxHistory(store);
  openStartRoute(history);
  const page = renderToStaticMarkup(<Root store={store} history={history} />);
  const styles = new Set([...page.matchAll(STYLE)].map(([, rules]) => rules));
  return `<style>${[...styles, WAITING_BUTTON].join('')}</style>${page.replace(STYLE, '')}`;
};
