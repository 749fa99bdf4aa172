import { useSelector } from 'react-redux';
import { FORM_NAMES } from '~/core/constants/forms';
import { withErrorBoundary } from '~/frame/errors/withErrorBoundary';
import { isFeatureOn } from '~/state/app';
import { userIsPreCruise } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { lazyComponent } from '~/widgets/lazyComponent';
import { loadPurchaseConfirmation } from '../confirmation/loadPurchaseConfirmation';
import { isPaymentOutcomeUnknown } from '../requests';

const Cart = withErrorBoundary(lazyComponent(() => import('./Cart'), 'Cart', null, loadPurchaseConfirmation));

const hasCart = (state: RootState) => isFeatureOn('PROMOTIONS')(state) && userIsPreCruise(state);

/** Losing the network hides the cart, except while it has to say that its checkout got no answer. */
const showsCart = (state: RootState) =>
  hasCart(state) || isPaymentOutcomeUnknown(FORM_NAMES.CART_TERMS)(state);

/** The app renders this on every screen. The cart's code loads only for a guest who has a cart. */
export const CartDrawer = () => useSelector(showsCart) && <Cart />;
