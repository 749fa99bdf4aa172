import { lazyScreen } from '~/frame/routes/lazyScreen';
import type { RouteEntry } from '~/frame/routes/routeEntry';

declare const __SETTINGS__: { ENABLE_TEST_HOOKS: string };

/**
 * The bundler drops a lazy import only when the condition around it is constant within the same file. So the
 * setting is read here directly, and not through `~/settings`.
 */
export const DEVTOOLS_ROUTES: readonly RouteEntry[] = [
  __SETTINGS__.ENABLE_TEST_HOOKS === 'true'
    ? { path: '/testhooks', screen: lazyScreen(() => import('./panels/TestHooksScreen'), 'TestHooksScreen') }
    : { path: '/testhooks', redirectTo: '/' },
];
