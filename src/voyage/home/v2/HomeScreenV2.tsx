/*
 * Draws the home page of a voyage and starts the requests it needs. Ship, day, port and deals are
 * read from the Redux store, so the page redraws as each answer arrives. While a listed request
 * holds the page back, the overlay shows and the whole content grid is unmounted. The two dialogs
 * stand outside that grid, and their open flags live in the screen itself, so a reload neither
 * closes nor resets them. The day's entry feeds the itinerary card, the Cruise 101 content and the
 * port search alike.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchHomepageConfig } from '~/core/actions/content';
import { homepageActions } from '~/core/actions/home';
import { fetchPorts } from '~/core/actions/ports';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { titleCase } from '~/core/helpers/text';
import { BACKGROUND_IMAGES } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoDetails } from '~/state/account/account';
import { shipCode } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { cruisePortInfo } from '~/state/voyage/itinerary';
import { isCoveredWhileWaiting } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BottomDrawer } from '~/widgets/dialogs/BottomDrawer';
import { FullScreenDialog } from '~/widgets/dialogs/FullScreenDialog';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { lazyComponent } from '~/widgets/lazyComponent';
import { backgroundImage } from '~/widgets/media/backgroundImage';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { H1 } from '~/widgets/typography/Typography';
import { usePortSearch } from '../../ports/usePortSearch';
import { ContentCarouselList } from './ContentCarouselList';
import { Cruise101Button } from './cruise101/Cruise101Button';
import { DealCarousel } from './DealCarousel';
import { HomeCopyBlock } from './HomeCopyBlock';
import { OneDayItinerary } from './OneDayItinerary';
import { QuickTileRow } from './QuickTileRow';
import { ShipTimeWeatherRow } from './ShipTimeWeatherRow';
import { greeting, homeDayInfo, todaysDeals } from './selectors';

/**
 * The dialog bodies come from dynamic imports instead of the static imports above. The second
 * argument repeats the name of the module's export, so renaming that export means changing the
 * string too.
 */
const Cruise101Content = lazyComponent(() => import('./cruise101/Cruise101Content'), 'Cruise101Content');
const DigitalIdPanel = lazyComponent(() => import('~/account/wallet/DigitalIdPanel'), 'DigitalIdPanel');

const { getHomePageV2Content } = homepageActions;
const { getCruise101 } = homepageActions.cruise101Actions;
const { getOffersCarousel } = homepageActions.offerCarouselActions;

/**
 * Requests that may hold back the content, as a mix of action types and waiting keys. A new
 * request that the grid depends on belongs here as well, because dispatching it below does not by
 * itself bring up the overlay.
 */
const LOADS = [
  getOffersCarousel.type,
  getCruise101.type,
  getHomePageV2Content.type,
  fetchPorts.type,
  WAITING_KEYS.GET_USER_ITINERARY,
  WAITING_KEYS.GET_USER_SCHEDULE,
  WAITING_KEYS.UPDATE_SHIP_CRUISE_ITINERARY,
];

/**
 * The last argument tells whether today's entry is already known. The comparison is with undefined
 * alone, so an entry whose fields are still mostly empty counts as known.
 */
const isFetching = (state: RootState) =>
  isCoveredWhileWaiting(state, LOADS, homeDayInfo(state) !== undefined);

/** The fleet's picture behind the greeting, which the brand colour tints. Laptops get the plain colour. */
const Backdrop = styled('div')({
  position: 'absolute',
  inset: '0 0 auto',
  zIndex: -1,
  height: '300px',
  background: theme.primary,
  '&::before': {
    content: '""',
    position: 'absolute',
    inset: 0,
    background: `${backgroundImage(BACKGROUND_IMAGES.header ?? '')} center / cover`,
    maskImage: 'linear-gradient(transparent, black)',
    opacity: 0.7,
  },
  [`@media ${theme.devices.mobileL}`]: { height: '320px' },
  [`@media ${theme.devices.tablet}`]: { height: '360px' },
  [`@media ${theme.devices.laptop}`]: {
    height: 'calc(var(--page-height, 100dvh) / 2)',
    '&::before': { display: 'none' },
  },
});

/**
 * The single column is fixed at 100%, since an automatic column would grow with its widest child
 * and a carousel could then push the page sideways.
 */
const Content = styled('div')({
  display: 'grid',
  gridTemplateColumns: '100%',
  gap: '1.25rem',
  width: '100%',
  maxWidth: '1080px',
  margin: '0 auto',
  padding: `1.5rem 20px ${PAGE_END}`,
});

/**
 * Both selectors are called inside the markup but without a condition, so the order of hooks stays
 * the same on every render. A missing user or first name becomes an empty string before titleCase
 * gets it.
 */
const Greeting = () => (
  <H1 color="white" margin="0">
    <Text message={useSelector(greeting)} />
    {', '}
    <br />
    {titleCase(useSelector(userInfoDetails)?.firstName ?? '')}
  </H1>
);

/** Home V2, which shows during the voyage. */
export const HomeScreenV2 = () => {
  const dispatch = useDispatch();
  const isLoading = useSelector(isFetching);
  const code = useSelector(shipCode);
  const day = useSelector(homeDayInfo);
  // Without an entry for today the port code is an empty string, so the hook still runs on every
  // render, as React requires. The selector's result is a list, of which the first element is
  // taken.
  const [portInfo] = useSelector((state: RootState) => cruisePortInfo(state, day?.portCode ?? ''));
  const dealCarousels = useSelector(todaysDeals);
  // Kept here and not in the button or the tile, which unmount with the grid during a load and
  // would lose the flag.
  const [isCruise101Open, setIsCruise101Open] = useState(false);
  const [isDigitalIdOpen, setIsDigitalIdOpen] = useState(false);

  // The deals belong to the ship, whose code may arrive after the screen has opened.
  useLayoutEffect(() => {
    // Runs on opening and again whenever the code changes; with no code yet it requests nothing.
    // As a layout effect it dispatches before the browser paints the render that brought the code.
    if (code) dispatch(getOffersCarousel());
  }, [dispatch, code]);
  useOnOpen(() => {
    dispatch(getHomePageV2Content());
    dispatch(getCruise101());
    // The day's tiles follow this search, and a sign-out has dropped those of the app's start.
    dispatch(fetchHomepageConfig());
  });
  // The screen requests the port, because the card unmounts during every load and would request it again each time.
  usePortSearch(day ? [day] : []);

  // The drawer's id must stay "drawer", because the digital ID tile names it in aria-controls. The
  // tile and the Cruise 101 button toggle their flags, while the dialogs' own close handlers set
  // them to false, so a repeated close does not reopen anything.
  return (
    <PageBody>
      <LoadingOverlay display={isLoading} />
      <Backdrop />
      {!isLoading && (
        <Content>
          <div>
            <Greeting />
            <ShipTimeWeatherRow />
          </div>
          <OneDayItinerary dayItinerary={day} portInfo={portInfo} />
          <QuickTileRow
            isDigitalIdOpen={isDigitalIdOpen}
            onToggleDigitalId={() => setIsDigitalIdOpen(!isDigitalIdOpen)}
          />
          <Cruise101Button clickHandler={() => setIsCruise101Open(!isCruise101Open)} />
          {dealCarousels.map(({ name, deals }) => (
            <DealCarousel key={name} carouselItems={deals} />
          ))}
          <ContentCarouselList />
          <HomeCopyBlock />
        </Content>
      )}
      <FullScreenDialog
        noPadding
        open={isCruise101Open}
        contentLabel={formatMessage(messages.cruise101)}
        onClose={() => setIsCruise101Open(false)}
      >
        <Cruise101Content dayInfo={day} portInfo={portInfo} />
      </FullScreenDialog>
      <BottomDrawer
        id="drawer"
        drawerTitle={formatMessage(messages.digitalId)}
        isOpen={isDigitalIdOpen}
        onCloseHandler={() => setIsDigitalIdOpen(false)}
        padding={0}
      >
        <DigitalIdPanel />
      </BottomDrawer>
    </PageBody>
  );
};
