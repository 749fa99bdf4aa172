/** This module runs during the build, without a browser. */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import { renderToStaticMarkup } from 'react-dom/server';
import { rootReducer } from '../../reducers/root';
import { createReduxHistory, routerMiddleware } from '../../store/history';
import { Root } from '../Root';
import { openStartRoute } from '../startRoute';

/**
 * Emotion renders each style tag beside its element. In the browser it would adopt these tags, so they are
 * moved.
 */
const STYLE = /<style data-emotion[^>]*>(.*?)<\/style>/gs;

const WAITING_BUTTON = 'button[aria-busy]{opacity:.6;cursor:progress}';

/** Renders the landing page of a new guest to HTML, with its styles. */
export const drawLanding = (): string => {
  const store = configureStore({ reducer: rootReducer, middleware: () => new Tuple(routerMiddleware) });
  const history = createReduxHistory(store);
  openStartRoute(history);
  const page = renderToStaticMarkup(<Root store={store} history={history} />);
  const styles = new Set([...page.matchAll(STYLE)].map(([, rules]) => rules));
  return `<style>${[...styles, WAITING_BUTTON].join('')}</style>${page.replace(STYLE, '')}`;
};
