/*
 * Shows the guest's wallet and starts the requests that fill it. The user's feature state picks
 * the content: the wallet itself, a dialog to add a booking, a redirect or an anchor page. The
 * wallet sends its requests from layout effects, and selectors over the stored state then decide
 * which tiles, placeholders and failure notices appear as replies arrive. One pass loader serves
 * the mount, the retry button and the callback given to useFreshAnchorPage.
 */
import { type ComponentType, useCallback, useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getBoardingPassAction } from '~/core/actions/bookings';
import { startRefreshEvents } from '~/core/actions/events';
import { getShorexTicket } from '~/core/actions/shorex';
import { pageRoot } from '~/core/constants/content';
import type { FeatureState } from '~/core/constants/states';
import { focusPageTitle } from '~/core/helpers/page';
import { AnchorPageScreen } from '~/frame/contentPages/AnchorPageScreen';
import { useFreshAnchorPage } from '~/frame/contentPages/useFreshAnchorPage';
import { AddBookingModal } from '~/frame/dialogs/AddBookingModal';
import { RedirectModal } from '~/frame/dialogs/RedirectModal';
import { messages } from '~/messages/messages';
import { boardingPasses } from '~/state/account/account';
import { nextUpcomingBookingWallet, userIsOnNextBooking } from '~/state/account/bookings';
import { areBoardingPassesUnknown, walletContents } from '~/state/account/wallet';
import { userFeatureState } from '~/state/featureState';
import type { RootState } from '~/state/types/root';
import { userXDiningEvent } from '~/state/voyage/schedule';
import { isWaitingFor } from '~/state/waiting';
import { NotLoaded } from '~/voyage/itinerary/NotLoaded';
import { isProgrammeMissing, isScheduleMissing, useVoyageDayLoad } from '~/voyage/itinerary/useVoyageDayLoad';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { Text } from '~/widgets/Text';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { AccountPage } from '../AccountPage';
import { BoardingPassTile, CruisePassTile, TicketTile, TilePlaceholder } from './walletTiles';

/**
 * Names the page both for the anchor screen and for useFreshAnchorPage, so the two must keep using
 * the same value.
 */
const PAGE_ID = 'account_wallet';

/** Event tickets come from the schedule, and show only while the programme holds their event. */
const mayLackEventTickets = (state: RootState) =>
  userIsOnNextBooking(state) &&
  (isScheduleMissing(state) || (isProgrammeMissing(state) && userXDiningEvent(state).length > 0));

/** The tickets of the guest's tours are on their way. The stored ones may lack a tour that was just booked. */
const isAwaitingTourTickets = (state: RootState) =>
  userIsOnNextBooking(state) && isWaitingFor(getShorexTicket.type)(state);

/** Stored passes show at once. While there are none, nobody is told to check in before the request has ended. */
const BoardingPasses = ({ onRetry }: { onRetry(): void }) => {
  const hasPasses = useSelector(boardingPasses).length > 0;
  const isLoading = useSelector(isWaitingFor(getBoardingPassAction.type));
  const isUnknown = useSelector(areBoardingPassesUnknown);
  if (isLoading && !hasPasses) return <TilePlaceholder />;
  // BoardingPassTile also covers an empty list, with a text on how to get a pass. The unknown
  // state has to be caught first, or a failed load would read as having no pass.
  return isUnknown ? <LoadFailedNotice onRetry={onRetry} /> : <BoardingPassTile />;
};

/**
 * The returned loader changes with the booking number, so an effect that depends on it runs again
 * when the next upcoming booking changes. Without a booking number the loader does nothing.
 */
const usePassesLoad = () => {
  const dispatch = useDispatch();
  const bookingNumber = useSelector(nextUpcomingBookingWallet)?.bookingNumber;
  return useCallback(() => {
    if (bookingNumber) dispatch(getBoardingPassAction(bookingNumber));
  }, [dispatch, bookingNumber]);
};

const Wallet = () => {
  const dispatch = useDispatch();
  const { hasBoardingPass, hasCruisePass, tickets } = useSelector(walletContents);
  const awaitsTourTickets = useSelector(isAwaitingTourTickets);
  const mayLackTickets = useSelector(mayLackEventTickets);
  const loadVoyageDay = useVoyageDayLoad();
  const loadPasses = usePassesLoad();

  // Runs on mount and again when loadPasses changes. If the booking number arrives after the first
  // render, the passes are requested then, and the tickets and events are asked for once more
  // along with them. A layout effect runs before the browser paints, so a placeholder can already
  // stand in the first frame.
  useLayoutEffect(() => {
    loadPasses();
    dispatch(getShorexTicket());
    // An event ticket shows only while the ship's programme holds its event.
    dispatch(startRefreshEvents({ force: false }));
  }, [dispatch, loadPasses]);

  // The flag is a dependency, so a change from false to true after the mount starts the load as
  // well.
  useLayoutEffect(() => {
    if (mayLackTickets) loadVoyageDay();
  }, [mayLackTickets, loadVoyageDay]);

  // The empty dependency list moves the focus once per mount. On every render it would pull the
  // focus away from a tile or button in use.
  useEffect(focusPageTitle, []);

  return (
    <AccountPage>
      <H1 align="center">
        <Text message={messages.myWallet} />
      </H1>
      <Body2 align="center" margin="0 0 1.5rem">
        <Text message={messages.accessYourWallet} />
      </Body2>
      {hasBoardingPass && <BoardingPasses onRetry={loadPasses} />}
      {hasCruisePass && <CruisePassTile />}
      {tickets.map(ticket => (
        <TicketTile key={ticket.destination} ticket={ticket} />
      ))}
      {awaitsTourTickets && <TilePlaceholder />}
      {mayLackTickets && (
        // One placeholder stands for all tickets that are on their way.
        <NotLoaded whileLoading={!awaitsTourTickets && <TilePlaceholder />} />
      )}
    </AccountPage>
  );
};

/**
 * The Record type makes the compiler ask for an entry for each feature state. A change between two
 * states that both map to Wallet keeps the component mounted, so its effects do not start over.
 */
const CONTENT: Record<FeatureState, ComponentType> = {
  AUTHENTICATED: Wallet,
  NO_NETWORK_AUTH: Wallet,
  OFF_SHIP_AUTH: Wallet,
  ON_SHIP_AUTH: Wallet,
  PRE_BOARDING: Wallet,
  ON_SHIP_NO_MATCH: AddBookingModal,
  ON_SHIP_UNAUTH: RedirectModal,
  UNAUTHENTICATED: () => <AnchorPageScreen pageRoot={pageRoot} pageId={PAGE_ID} />,
};

export const WalletScreen = () => {
  const dispatch = useDispatch();
  const loadPasses = usePassesLoad();
  const loadVoyageDay = useVoyageDayLoad();
  usePageTitle(messages.myWallet, messages.myAccount);
  // This reload differs from the effects in Wallet: it loads the voyage day without looking at
  // mayLackTickets, and it does not dispatch startRefreshEvents. It is set up here and not in
  // Wallet, so it is in place for the other contents too.
  useFreshAnchorPage(pageRoot, PAGE_ID, () => {
    loadPasses();
    dispatch(getShorexTicket());
    loadVoyageDay();
  });
  const Content = CONTENT[useSelector(userFeatureState)];
  return <Content />;
};
