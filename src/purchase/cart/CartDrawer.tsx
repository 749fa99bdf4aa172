import { useSelector } from 'react-redux';
import { withErrorBoundary } from '~/frame/errors/withErrorBoundary';
import { isFeatureOn } from '~/state/app';
import { userIsPreCruise, withSettledNetwork } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { lazyComponent } from '~/widgets/lazyComponent';

const Cart = withErrorBoundary(lazyComponent(() => import('./Cart'), 'Cart'));

const hasCart = (state: RootState) =>
  isFeatureOn('PROMOTIONS')(state) && userIsPreCruise(withSettledNetwork(state));

/** Stands on every screen. The cart's code loads only for a guest who has a cart. */
export const CartDrawer = () => useSelector(hasCart) && <Cart />;
