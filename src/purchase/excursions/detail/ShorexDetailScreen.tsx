import { DateTime } from 'luxon';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { shorexImagesActions } from '~/core/actions/shorex';
import { PURCHASE_TYPE_SHOREX } from '~/core/constants/purchase';
import { formatUiTextTime } from '~/core/helpers/shorexTexts';
import { BRAND_LOGOS } from '~/data/images';
import { useRouteState } from '~/frame/routes/useRouteState';
import { useScreenRoute } from '~/frame/routes/useScreenRoute';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shorexTourImage } from '~/state/purchase/shorex';
import { userShorexBooked } from '~/state/purchase/shorexTours';
import type { RootState } from '~/state/types/root';
import type { DatedShorex } from '~/state/types/shorex';
import { isWaitingFor } from '~/state/waiting';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Flex } from '~/widgets/layout/Flex';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PhoneActionBar } from '~/widgets/page/pageParts';
import { TabSelector } from '~/widgets/tabs/TabSelector';
import { Body3 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';
import { PromotionalCreditBanner } from '../../credits/PromotionalCreditBanner';
import { MissingDataPage } from '../../MissingDataPage';
import { isBookingOffered } from '../catalog/selectors';
import { closedDay, departsOn } from '../departures';
import { useExcursion } from '../useExcursion';
import { ShorexHeaderContent } from './ShorexHeaderContent';
import { ShorexCancellationTab, ShorexOverviewTab } from './tabs';

const tabLabel = (title: string) => (
  <Body3 component="span" color="secondary" textTransform="capitalize">
    {title}
  </Body3>
);

function BookButton({ excursion: { nameExcursion, departure } }: { excursion: DatedShorex }) {
  const dispatch = useDispatch();
  const state = useRouteState('/shorex/:departureID');
  const pathname = `/shorex/${departure.idTourDprt}/book` as const;
  const label = formatMessage(messages.bookNow);
  return (
    <Button
      type="button"
      kind={BUTTON_KINDS.PRIMARY_CTA}
      aria-label={`${label}: ${nameExcursion}: ${formatUiTextTime(departure)}`}
      onClick={() => dispatch(navigatePush(state ? { pathname, state } : pathname))}
    >
      {label}
    </Button>
  );
}

function ShorexDetailContent({ excursion }: { excursion: DatedShorex }) {
  const route = useScreenRoute();
  const { src, fallbackSource } = useSelector((state: RootState) =>
    shorexTourImage(state, excursion.nbrTour),
  );
  const canBook = useSelector(
    (state: RootState) =>
      excursion.excursionDepartures.some(({ okToBook }) => okToBook) &&
      !userShorexBooked(state, route) &&
      !departsOn(excursion, closedDay(state)) &&
      isBookingOffered(state),
  );
  const button = canBook && <BookButton excursion={excursion} />;
  const tabs = [
    {
      id: 'overview',
      label: tabLabel(formatMessage(messages.detailsOverviewTabTitle)),
      content: <ShorexOverviewTab excursion={excursion} />,
    },
    {
      id: 'cancellation',
      label: tabLabel(formatMessage(messages.detailsCancellationTabTitle)),
      content: <ShorexCancellationTab />,
    },
  ];

  return (
    <VenueLayout
      height="45vh"
      pictures={[src, fallbackSource]}
      logo={BRAND_LOGOS.white}
      banner={<PromotionalCreditBanner type={PURCHASE_TYPE_SHOREX} />}
      footer={button && <PhoneActionBar>{button}</PhoneActionBar>}
    >
      <VenueSheet>
        <ShorexHeaderContent excursion={excursion} />
        <TabSelector tabOptions={tabs} selectionFollowsFocus />
        <ShowAtBreakpoint breakpoint="TABLET">
          <Flex justifyContent="center">{button}</Flex>
        </ShowAtBreakpoint>
      </VenueSheet>
    </VenueLayout>
  );
}

export function ShorexDetailScreen() {
  const { excursion, ...lookup } = useExcursion();
  const isLoadingPictures = useSelector(isWaitingFor(shorexImagesActions.fetchShorexImageUrls.type));
  usePageTitle(
    excursion?.nameExcursion,
    excursion?.departure.dateDprt.toLocaleString(DateTime.DATE_MED),
    messages.shoreExcursion,
  );

  if (!excursion) return <MissingDataPage {...lookup} />;
  return (
    <>
      <LoadingOverlay display={lookup.isLoading || isLoadingPictures} />
      <ShorexDetailContent excursion={excursion} />
    </>
  );
}
