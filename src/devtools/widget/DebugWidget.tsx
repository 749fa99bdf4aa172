import { useSelector } from 'react-redux';
import { isDebugWidgetEnabled } from '~/state/debug';
import { lazyComponent } from '~/widgets/lazyComponent';

const DebugOverlay = lazyComponent(() => import('./DebugOverlay'), 'DebugOverlay');

/** The hidden widget for support. Its code loads only once it is switched on. */
export const DebugWidget = () => useSelector(isDebugWidgetEnabled) && <DebugOverlay />;
