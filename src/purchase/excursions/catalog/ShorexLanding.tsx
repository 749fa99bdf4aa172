/*
 * Chooses between the bookable catalog and a general content page, and requests the data either
 * one needs. The user's feature state, the current date and whether that day's tours are loaded
 * decide which actions go out. The same choice of actions serves the effects, the retry button and
 * the pull gesture.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getPreCruiseItineraryAction } from '~/core/actions/bookings';
import { fetchAnchorPage } from '~/core/actions/content';
import { refreshCruiseItinerary } from '~/core/actions/ship';
import { refreshShorexByDate } from '~/core/actions/shorex';
import { pageRoot } from '~/core/constants/content';
import { type FeatureState, ON_CRUISE_STATES } from '~/core/constants/states';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { FLEET_CODE } from '~/settings';
import { userFeatureState, userIsPreCruise } from '~/state/featureState';
import { areCurrentExcursionsFetched, shorexCurrentDate } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { ShorexCatalogPage } from './ShorexCatalogPage';

const PAGE_ID = 'shorex';

/**
 * A signed-in guest away from the voyage needs an upcoming cruise, in a fleet other than 'VOQ'. In
 * the remaining states just 'UNAUTHENTICATED' is kept out.
 */
const showsCatalog = (state: RootState) =>
  userFeatureState(state) === 'AUTHENTICATED'
    ? userIsPreCruise(state) && FLEET_CODE !== 'VOQ'
    : userFeatureState(state) !== 'UNAUTHENTICATED';

/**
 * Without a date there is no day to ask for, so a signed-in guest's itinerary is requested
 * instead; once it yields a date, the effect below runs again and loads the day. The load is
 * forced just while the day is not loaded. States not named here get an empty list.
 */
const refreshActions = (featureState: FeatureState, date: string | null, isLoaded: boolean) => {
  const day = date ? [refreshShorexByDate({ date, force: !isLoaded })] : [];
  const page = fetchAnchorPage(pageRoot, PAGE_ID);
  if (featureState === 'PRE_BOARDING' || ON_CRUISE_STATES.includes(featureState)) {
    return [refreshCruiseItinerary(), ...day];
  }
  if (featureState === 'AUTHENTICATED') return [...(date ? day : [getPreCruiseItineraryAction()]), page];
  return featureState === 'UNAUTHENTICATED' ? [page] : [];
};

/** The catalog of the chosen day, or the general page about excursions for a guest who cannot book here. */
export function ShorexLanding() {
  const dispatch = useDispatch();
  const featureState = useSelector(userFeatureState);
  const date = useSelector(shorexCurrentDate);
  const isLoaded = useSelector(areCurrentExcursionsFetched);

  const refresh = (...situation: Parameters<typeof refreshActions>) => {
    for (const action of refreshActions(...situation)) dispatch(action);
  };
  // The effect event lets the effect call `refresh`, which is new on each render, without listing
  // it as a dependency and running every time.
  const onChange = useEffectEvent(refresh);
  // These run before the paint, so that a day that is not loaded never reads as a day without tours.
  useLayoutEffect(() => onChange(featureState, date, isLoaded), [featureState, date, isLoaded]);
  useLayoutEffect(() => {
    if (date) dispatch(refreshShorexByDate({ date }));
  }, [dispatch, date]);
  // After a failed load `isLoaded` is false, so a retry forces the request.
  const reload = () => refresh(featureState, date, isLoaded);
  usePullRefresh('onRefresh', reload);

  return useSelector(showsCatalog) ? (
    <ShorexCatalogPage onRetry={reload} />
  ) : (
    <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} title={formatMessage(messages.kvtToursTitle)} />
  );
}
