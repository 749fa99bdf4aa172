import { useDispatch, useSelector } from 'react-redux';
import { getParty } from '~/core/actions/bookings';
import { cartActions } from '~/core/actions/cart';
import { fetchPurchasesAction } from '~/core/actions/purchase';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import { currentUser } from '~/state/account/guest';
import { isFeatureOn } from '~/state/app';
import { userIsPreCruise } from '~/state/featureState';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { GoBack } from '../../GoBack';
import { spaPath } from '../addresses';
import { useRouteTreatment, useTreatmentsLoad } from '../hooks';
import { SpaNotFound } from '../parts';
import { SpaBookingForm } from './SpaBookingForm';

/** Loads what is missing of the party, and before sailing the cart and the appointments for the overlap test. */
function useGuestLoads(isPreCruise: boolean) {
  const dispatch = useDispatch();
  const hasUser = Boolean(useSelector(currentUser));
  const hasPrincipal = Boolean(useSelector(userInfoPrincipal));
  useOnOpen(() => {
    // A guest with a principal is looked up in the ship's party, also before sailing.
    if (!hasUser && (!isPreCruise || hasPrincipal)) dispatch(getParty());
    if (!isPreCruise) return;
    dispatch(cartActions.getCart());
    // The booking's party comes with the purchases.
    dispatch(fetchPurchasesAction());
  });
}

function SpaBookingScreen() {
  const { treatment, ...lookup } = useRouteTreatment();
  const { category, isPreCruise } = lookup;
  useGuestLoads(isPreCruise);
  usePageTitle(
    treatment && formatMessage(messages.bookItem, { item: treatment.name }),
    category?.title,
    messages.browseSpaCatalog,
  );

  // Slots are requested by the treatment's ship code, which only the API's treatments have.
  useTreatmentsLoad(lookup, !treatment?.shipCodeSF);

  return treatment ? <SpaBookingForm {...lookup} treatment={treatment} /> : <SpaNotFound {...lookup} />;
}

/** Treatments are booked before sailing, and on board only with OSW_SPA_UI. Anybody else is sent back. */
export function SpaBookingRoute() {
  const { params } = useScreenRoute();
  const isPreCruise = useSelector(userIsPreCruise);
  const mayBook = useSelector(isFeatureOn('OSW_SPA_UI')) || isPreCruise;
  if (!mayBook) return <GoBack fallback={spaPath()} />;

  // A link to another treatment starts a new form, without the slots and choices of this one.
  return <SpaBookingScreen key={[isPreCruise, params?.serviceGroup, params?.treatmentID].join('/')} />;
}
