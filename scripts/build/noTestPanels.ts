import type { Plugin } from 'vite';
import type { Settings } from '../../settings.defaults.ts';

const PANELS_FOLDER = '/src/devtools/panels/';

/** Fails every build but a test build when the test-hooks screen or one of its panels is in the bundle. */
export const noTestPanels = (settings: Settings): Plugin => ({
  name: 'no-test-panels',
  apply: (_config, { command }) => command === 'build' && settings.ENABLE_TEST_HOOKS !== 'true',
  generateBundle(_options, bundle) {
    const panels = Object.values(bundle)
      .flatMap(output => (output.type === 'chunk' ? output.moduleIds : []))
      .filter(id => id.includes(PANELS_FOLDER));
    if (panels.length > 0) this.error(`Only a test build may hold these files:\n${panels.join('\n')}`);
  },
});
