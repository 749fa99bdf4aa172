/*
 * These hooks find the category and treatment that a route names and start the loads that the
 * store still lacks. The lookups are stacked: the treatment hook spreads the result of the
 * category hook, which builds on the catalog hook, so loading, failure and retry reach a screen in
 * one object. That object is also what the treatments load takes as its argument. Data comes back
 * through the store, never through the return value of a load.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshSpaData, spaActions } from '~/core/actions/spa';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { NO_ITEMS } from '~/state/empty';
import { userIsPreCruise } from '~/state/featureState';
import { cruiseGetTreatment, spaServices } from '~/state/purchase/spa';
import type { RootState } from '~/state/types/root';
import { nextBookingNumber } from '../requests';
import { spaPicture } from './addresses';
import { haveTreatmentsFailed, isLoadingCatalog, isLoadingTreatments } from './selectors';

/** The categories, and their load: from the API before sailing, otherwise from the content server. */
export function useCatalog() {
  const dispatch = useDispatch();
  const categories = useSelector(spaServices) ?? NO_ITEMS;
  const isPreCruise = useSelector(userIsPreCruise);
  const isLoading = useSelector(isLoadingCatalog);
  // With no stored categories the refresh aboard is forced, with one or more it is not. Before
  // sailing the count plays no part.
  const load = () =>
    dispatch(
      isPreCruise
        ? spaActions.getPreCruiseSpaCategories()
        : refreshSpaData({ force: categories.length === 0 }),
    );
  return { categories, isPreCruise, isLoading, load };
}

/** The category that the route names. A link may name one that is not stored; the catalog is then loaded. */
export function useRouteCategory() {
  const dispatch = useDispatch();
  const serviceGroup = useScreenRoute().params?.serviceGroup ?? '';
  const { categories, isPreCruise, load, ...catalog } = useCatalog();
  const category = categories.find(service => service.serviceGroup === serviceGroup);
  const isLoading = useSelector(isLoadingTreatments);
  const treatmentsFailed = useSelector(haveTreatmentsFailed);
  const isMissing = !category;

  // The effect event sees the latest `load` without being a dependency. Otherwise the new function
  // of each render would run the effect, and so the load, again.
  const loadCatalog = useEffectEvent(load);
  useLayoutEffect(() => {
    if (isMissing) loadCatalog();
  }, [isMissing]);

  const reloadTreatments = () => dispatch(spaActions.getPreCruiseSpaTreatments(serviceGroup));
  return {
    serviceGroup,
    category,
    isPreCruise,
    isLoading,
    isLoadingCatalog: catalog.isLoading,
    hasFailed: isMissing ? categories.length === 0 : isPreCruise && treatmentsFailed,
    retry: isMissing ? load : reloadTreatments,
  };
}

/** Loads the ship's treatments before sailing, once their category is known, and again for another booking. */
export function useTreatmentsLoad(
  { category, isPreCruise }: ReturnType<typeof useRouteCategory>,
  isNeeded = true,
) {
  const dispatch = useDispatch();
  const booking = useSelector(nextBookingNumber);
  const serviceGroup = category?.serviceGroup;
  useLayoutEffect(() => {
    // The action does not carry the booking number. It stands here as a condition and as a
    // dependency, so that another booking repeats the load for the same category.
    if (isNeeded && isPreCruise && booking && serviceGroup)
      dispatch(spaActions.getPreCruiseSpaTreatments(serviceGroup));
  }, [dispatch, isNeeded, isPreCruise, booking, serviceGroup]);
}

/** The treatment that the route names. */
export function useRouteTreatment() {
  const route = useScreenRoute();
  const lookup = useRouteCategory();
  const treatment = useSelector((state: RootState) => cruiseGetTreatment(state, route));
  return { ...lookup, treatment, image: spaPicture(treatment?.treatmentImageUrl, lookup.serviceGroup) };
}
