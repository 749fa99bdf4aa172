/*
 * Prepares everything the booking form needs and shows the form once both a tour and a party are
 * there. BookingRoute first turns away a guest in the state ON_SHIP_NO_MATCH, then BookingPage
 * looks up the excursion and the party, clears old errors and has the prices read again. While
 * either lookup has no result, its remaining fields go to MissingDataPage instead.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { getGatewayInfo } from '~/core/actions/purchase';
import { rereadShorexPrices, shorexClearErrors } from '~/core/actions/shorex';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { mediumDate } from '~/core/helpers/dates';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { LifeRingScreen } from '~/frame/errors/LifeRingScreen';
import { withErrorBoundary } from '~/frame/errors/withErrorBoundary';
import { messages } from '~/messages/messages';
import { userFeatureState } from '~/state/featureState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { PromotionalCreditBanner } from '../../credits/PromotionalCreditBanner';
import { MissingDataPage } from '../../MissingDataPage';
import { useFreshPrices } from '../../useFreshPrices';
import { useExcursion } from '../useExcursion';
import { useParty } from '../useParty';
import { ShorexBookingForm } from './ShorexBookingForm';

function BookingPage() {
  const dispatch = useDispatch();
  const { excursion, ...lookup } = useExcursion();
  const { party, isPreCruise, ...partyLoad } = useParty();
  const date = excursion?.departure.dateDprt;
  usePageTitle(messages.bookNow, excursion?.nameExcursion, mediumDate(date), messages.shoreExcursion);

  useEffect(() => {
    // Comes before the test below because old errors have to go on board as well as before the
    // cruise. The gateway and the cart are requested just before the cruise, and also when
    // `isPreCruise` turns true later.
    dispatch(shorexClearErrors());
    if (!isPreCruise) return;
    dispatch(getGatewayInfo());
    dispatch(cartActions.getCart());
  }, [dispatch, isPreCruise]);

  // A tour that is not stored is looked up, which brings today's prices too.
  const isReadingPrices = useFreshPrices(() => {
    const day = date?.toISODate();
    if (day) dispatch(rereadShorexPrices({ date: day }));
  }, rereadShorexPrices.type);

  // The two early returns stand after the hooks, which React needs to run in the same order on
  // each render.
  if (!excursion) return <MissingDataPage {...lookup} />;
  if (party.length === 0) return <MissingDataPage {...partyLoad} />;
  return (
    <PageBody>
      <PromotionalCreditBanner type={PURCHASE_TYPE_SHOREX} />
      <PagePadding>
        <ContentColumn>
          {/* Another departure of the tour keeps the form. Another tour, as after a link, begins a new one. */}
          <ShorexBookingForm
            key={`${excursion.nbrTour} ${date?.toISODate()}`}
            excursion={excursion}
            party={party}
            isPreCruise={isPreCruise}
            isReadingPrices={isReadingPrices}
          />
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
}

/**
 * The choice is made outside BookingPage so that its effects, such as the cart request, do not
 * start for a guest who has to add a booking first.
 */
const BookingRoute = () =>
  useSelector(userFeatureState) === 'ON_SHIP_NO_MATCH' ? <AddBookingModal /> : <BookingPage />;

/**
 * An error thrown while the route renders shows the LifeRingScreen in place of the page.
 */
export const ShorexBookNow = withErrorBoundary(BookingRoute, ({ error }) => (
  <LifeRingScreen error={error} offShipProtection />
));
