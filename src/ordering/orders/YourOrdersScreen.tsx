/*
 * Shows the guest's current and past orders and keeps them fresh while the screen is open. Opening
 * sends both requests at once; after that each tick sends them again and copies the lists from the
 * store into local state, which is what gets drawn. The replies reach the store through the epics
 * and reducers, not through this component.
 */
import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { fetchGuestOrders, getOrderStatus } from '~/core/actions/ordering';
import { messages } from '~/messages/messages';
import { isRestaurantInfoLoading } from '~/state/ordering/ordering';
import type { RootState } from '~/state/types/root';
import { useInterval } from '~/widgets/hooks/useInterval';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body3, H1, H2 } from '~/widgets/typography/Typography';
import { OrderColumn } from '../orderParts';
import { OrderList } from './OrderList';
import { orderLists } from './orderEntries';

/**
 * The first tick comes early, so the replies to the requests sent at opening need not wait fifteen
 * seconds to be seen.
 */
const FIRST_REFRESH_SECONDS = 3;
const REFRESH_SECONDS = 15;

/** The lists change only at a tick, so the replies to one tick's requests show at the next. */
export const YourOrdersScreen = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  // This reads the store without subscribing to it, so a reply that arrives between two ticks
  // leaves the rows as they are.
  const [lists, setLists] = useState(() => orderLists(store.getState()));
  const [hasTicked, setHasTicked] = useState(false);
  const isLoading = useSelector(isRestaurantInfoLoading);
  // Keeps the value from the first render, so a load that begins later cannot bring up the
  // overlay.
  const [openedWhileLoading] = useState(isLoading);
  usePageTitle(messages.yourOrders);

  const load = () => {
    dispatch(fetchGuestOrders());
    dispatch(getOrderStatus());
  };
  const tick = () => {
    load();
    setLists(orderLists(store.getState()));
    setHasTicked(true);
  };
  useOnOpen(load);
  // The delay changes after the first tick, which puts the ticks at 3, 18 and 33 seconds, and so
  // on.
  useInterval(tick, (hasTicked ? REFRESH_SECONDS : FIRST_REFRESH_SECONDS) * 1000);

  return (
    <PageBody>
      <LoadingOverlay display={openedWhileLoading && isLoading && !hasTicked} />
      <PagePadding>
        <OrderColumn $gap="1rem">
          <H1 align="center" margin="0">
            <Text message={messages.yourOrders} />
          </H1>
          <Body3 color="tertiary" align="center" margin="0 0 0.5rem">
            <Text message={messages.viewOrdersLoading} values={{ time: REFRESH_SECONDS }} />
          </Body3>
          <OrderList orderData={lists.current} isCurrent />
          <H2 margin="1rem 0 0">
            <Text message={messages.pastOrders} />
          </H2>
          <OrderList orderData={lists.past} />
        </OrderColumn>
      </PagePadding>
    </PageBody>
  );
};
