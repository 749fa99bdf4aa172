/*
 * Shows one excursion in full, with its heading, pictures, two tabs and a booking button when
 * booking is possible. The outer component looks the excursion up and handles its absence; the
 * inner one receives an excursion that surely exists and combines it with the itinerary and the
 * booking state. The booking rules shared with the catalog come from the same selectors, so the
 * two screens must be changed together.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { shorexImagesActions } from '~/core/actions/shorex';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { isSameDay, mediumDate } from '~/core/helpers/dates';
import { formatUiTextTime, getActivityLevel } from '~/core/helpers/shorexTexts';
import { BRAND_LOGOS } from '~/data/images';
import { useRouteState } from '~/frame/routes/useRouteState';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shorexTourImage } from '~/state/purchase/shorex';
import { userShorexBooked } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import type { DatedShorex } from '~/state/types/shorex';
import { cruiseItineraryFullShipOnly } from '~/state/voyage/itinerary';
import { isWaitingFor } from '~/state/waiting';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { VenueHeading } from '~/widgets/venue/VenueHeading';
import { PromotionalCreditBanner } from '../../credits/PromotionalCreditBanner';
import { DetailPage } from '../../DetailPage';
import { MissingDataPage } from '../../MissingDataPage';
import { isBookingOffered } from '../catalog/selectors';
import { closedDay, departsOn } from '../departures';
import { useExcursion } from '../useExcursion';
import { ShorexCancellationTab, ShorexOverviewTab } from './tabs';

/**
 * Kept apart from the screen so that its selectors can read the excursion's fields without
 * checking for a missing one.
 */
function ShorexDetailContent({ excursion }: { excursion: DatedShorex }) {
  const dispatch = useDispatch();
  const route = useScreenRoute();
  const routeState = useRouteState('/shorex/:departureID');
  const { nameExcursion, departure } = excursion;
  // Stays undefined when no itinerary day matches the departure date, and the heading is then
  // drawn without a port day.
  const portDay = useSelector(cruiseItineraryFullShipOnly).find(({ date }) =>
    isSameDay(date, departure.dateDprt),
  );
  const { src, fallbackSource } = useSelector((state: RootState) =>
    shorexTourImage(state, excursion.nbrTour),
  );
  // All four conditions must hold. A tour with two departures, one of them open, passes the first,
  // yet gets no button if it is already booked, if it leaves on the disembarkation day once that
  // day has come, or if booking is not offered now. Before that day `closedDay` is undefined and
  // blocks nothing.
  const canBook = useSelector(
    (state: RootState) =>
      excursion.excursionDepartures.some(({ okToBook }) => okToBook) &&
      !userShorexBooked(state, route) &&
      !departsOn(excursion, closedDay(state)) &&
      isBookingOffered(state),
  );
  const pathname = `/shorex/${departure.idTourDprt}/book` as const;
  const booking = {
    subject: [nameExcursion, formatUiTextTime(departure)],
    // State that came with this route is handed on to the booking form; without any, the plain
    // path is enough.
    onClick: () => dispatch(navigatePush(routeState ? { pathname, state: routeState } : pathname)),
  };

  return (
    <DetailPage
      pictures={[src, fallbackSource]}
      logo={BRAND_LOGOS.white}
      banner={<PromotionalCreditBanner type={PURCHASE_TYPE_SHOREX} />}
      heading={
        <VenueHeading
          title={nameExcursion}
          portDay={portDay}
          activity={formatMessage(getActivityLevel(excursion.codeActivityLevel))}
        />
      }
      tabs={[
        {
          id: 'overview',
          title: messages.detailsOverviewTabTitle,
          content: <ShorexOverviewTab excursion={excursion} />,
        },
        {
          id: 'cancellation',
          title: messages.detailsCancellationTabTitle,
          content: <ShorexCancellationTab />,
        },
      ]}
      booking={canBook ? booking : undefined}
    />
  );
}

export function ShorexDetailScreen() {
  // Whatever the lookup returns besides the excursion goes on to the page for missing data, which
  // is also where a first load without an excursion ends up.
  const { excursion, ...lookup } = useExcursion();
  const isLoadingPictures = useSelector(isWaitingFor(shorexImagesActions.fetchShorexImageUrls.type));
  // This hook has to run before the early return, as React needs the same hooks on each render.
  // That is why the excursion is read with `?.` here.
  usePageTitle(excursion?.nameExcursion, mediumDate(excursion?.departure.dateDprt), messages.shoreExcursion);

  // From here on the excursion exists, so a further load or the fetching of pictures is signalled
  // by an overlay over the content instead of replacing it.
  if (!excursion) return <MissingDataPage {...lookup} />;
  return (
    <>
      <LoadingOverlay display={lookup.isLoading || isLoadingPictures} />
      <ShorexDetailContent excursion={excursion} />
    </>
  );
}
