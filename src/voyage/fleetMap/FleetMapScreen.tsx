/*
 * Shows the fleet on a map with a sheet of details over it, or a loading overlay or a network
 * message while the store holds no positions. The screen asks for data only by dispatching
 * actions, and reads the results back through selectors. A tap on a ship goes from the map to
 * `toggleDisplays`, whose local state feeds both the sheet and the text for screen readers.
 * Polling lasts as long as the screen is mounted.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchFleetShipData } from '~/core/actions/decks';
import { refreshMapAction, startMapRefreshPolling, stopMapRefreshPolling } from '~/core/actions/fleetMap';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { fleet } from '~/data/fleet';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { shipCode, shipCodeName } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { fleetData, selectedVoyageEntries, shipData } from '~/state/voyage/fleet';
import { appWaitingV2 } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { H3, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { FleetMap } from './FleetMap';
import { MapSheet } from './MapSheet';
import { type MapItem, MapItemPanel } from './panels/MapItemPanel';

/** Clipped where the web view can, because focus would scroll a box whose overflow is only hidden. */
const FleetMapArea = styled('div')({
  position: 'relative',
  isolation: 'isolate',
  height: 'var(--page-height, 100dvh)',
  overflow: 'hidden',
  '@supports (overflow: clip)': { overflow: 'clip' },
});

/**
 * Each tap wraps the ship in a new object, so items are compared by this key and not by identity.
 * The type is part of it, so a ship and another item with the same code stay distinct.
 */
const keyOf = (item: MapItem) => `${item.type} ${item.type === 'ship' ? item.shipCode : item.id}`;

const isFetching = (state: RootState) =>
  appWaitingV2(state, [WAITING_KEYS.REFRESH_MAP, fetchFleetShipData.type]);

export const FleetMapScreen = () => {
  const dispatch = useDispatch();
  const positions = useSelector(fleetData);
  const ships = useSelector(shipData);
  const hasShipData = useSelector(shipCodeName).length > 0;
  // The default applies only when the code is null or undefined.
  const currentShipCode = useSelector(shipCode) ?? fleet.defaultShipCode;
  const entries = useSelector(selectedVoyageEntries);
  const isLoading = useSelector(isFetching);

  // The item stays while the sheet slides away.
  const [{ item, isShown }, setSelection] = useState<{ item?: MapItem; isShown: boolean }>({
    isShown: false,
  });
  // A tap on the item that is shown hides it, and any other tap shows the tapped item. Tapping AV
  // three times shows it, hides it and shows it again, because the hidden item is still held but
  // `isShown` is false.
  const toggleDisplays = (tapped: MapItem) =>
    setSelection({ item: tapped, isShown: !(isShown && item && keyOf(item) === keyOf(tapped)) });

  usePageTitle(messages.map);
  // Ship data that is already in the store is not fetched again.
  useOnOpen(() => hasShipData || dispatch(fetchFleetShipData()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another ship or new ship data asks for fresh positions
  useLayoutEffect(() => {
    // Asked for directly, because the first turn of the polling comes only after a full interval.
    dispatch(refreshMapAction());
    dispatch(startMapRefreshPolling());
    // Runs before each new run of the effect as well as on unmount, so every start is paired with
    // a stop. `void` drops the result of the dispatch, as a cleanup returns nothing.
    return () => void dispatch(stopMapRefreshPolling());
  }, [dispatch, currentShipCode, ships]);

  // Only an empty list leads here. A failed refresh leaves the stored positions alone, so a map
  // that is already drawn stays on screen. The return has to follow all hooks, which must run in
  // the same order on each render.
  if (positions.length === 0) {
    return (
      <PageBody>
        <LoadingOverlay display={isLoading} />
        <PagePadding>
          {!isLoading && (
            <H3 component="h1" align="center">
              <Text message={messages.connectToNetworkGeneral} />
            </H3>
          )}
        </PagePadding>
      </PageBody>
    );
  }
  // The status element is rendered even without text, because screen readers announce changes
  // inside a live region that already exists.
  return (
    <FleetMapArea data-no-pull-refresh>
      <ScreenReaderOnly role="status">
        {isShown && item?.type === 'ship' && formatMessage(messages.itemDetails, { item: item.shipName })}
      </ScreenReaderOnly>
      <FleetMap
        fleetData={positions}
        currentShipCode={currentShipCode}
        selectedEntries={entries}
        onSelectShip={ship => toggleDisplays({ ...ship, type: 'ship' })}
      />
      <MapSheet isShown={isShown} onHide={() => setSelection({ item, isShown: false })}>
        {item && <MapItemPanel item={item} fleetData={positions} shipData={ships} />}
      </MapSheet>
    </FleetMapArea>
  );
};
