import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { refreshSpaData, spaActions } from '~/core/actions/spa';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { NO_ITEMS } from '~/state/empty';
import { userIsPreCruise } from '~/state/featureState';
import { cruiseGetTreatment, spaServices } from '~/state/purchase/spa';
import type { RootState } from '~/state/types/root';
import { spaPicture } from './addresses';
import { haveTreatmentsFailed, isLoadingCatalog, isLoadingTreatments } from './selectors';

/** The categories, and their load: from the API before sailing, otherwise from the content server. */
export function useCatalog() {
  const dispatch = useDispatch();
  const categories = useSelector(spaServices) ?? NO_ITEMS;
  const isPreCruise = useSelector(userIsPreCruise);
  const isLoading = useSelector(isLoadingCatalog);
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

  const loadCatalog = useEffectEvent(load);
  useLayoutEffect(() => {
    if (isMissing) loadCatalog();
  }, [isMissing]);

  const reloadTreatments = () =>
    dispatch(spaActions.getPreCruiseSpaTreatments(serviceGroup, { force: true }));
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

/** Loads the ship's treatments before sailing. It waits for their category, without which the reply is dropped. */
export function useTreatmentsLoad({ category, isPreCruise }: ReturnType<typeof useRouteCategory>) {
  const dispatch = useDispatch();
  const serviceGroup = category?.serviceGroup;
  useLayoutEffect(() => {
    if (isPreCruise && serviceGroup) dispatch(spaActions.getPreCruiseSpaTreatments(serviceGroup));
  }, [dispatch, isPreCruise, serviceGroup]);
}

/**
 * The treatment that the route names. When the app resumes, the content document replaces the API's treatments,
 * which alone have a ship code and terms. An open screen then keeps the one that it had.
 */
export function useRouteTreatment() {
  const route = useScreenRoute();
  const lookup = useRouteCategory();
  const stored = useSelector((state: RootState) => cruiseGetTreatment(state, route));
  const [kept, setKept] = useState<typeof stored>();
  const hasApiList = lookup.category?.treatments.some(({ shipCodeSF }) => shipCodeSF);
  if (hasApiList && stored !== kept) setKept(stored);

  const usesKept = lookup.isPreCruise && !hasApiList && kept?.id === route.params?.treatmentID;
  const treatment = usesKept ? kept : stored;
  return { ...lookup, treatment, image: spaPicture(treatment?.treatmentImageUrl, lookup.serviceGroup) };
}
