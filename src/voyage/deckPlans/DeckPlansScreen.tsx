/*
 * Lets a guest pick a ship and one of its decks, and offers the ship's plans as PDF links. The
 * picked ship is local state, while the deck index lives in the store. Opening the screen requests
 * what is missing; once plans are there, an effect sets the index from the link or the default,
 * and later choices in the viewer overwrite it.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  deckplanDeckSelection,
  deckplanDeckSetDefaultSelection,
  fetchDeckplans,
  fetchFleetShipData,
} from '~/core/actions/decks';
import { CRUISE_STATUS, type CruiseStatus } from '~/core/constants/states';
import { getAnchorFileUrl } from '~/core/helpers/contentUrls';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { appCurrentDeck } from '~/state/app';
import { appCruiseStatus } from '~/state/featureState';
import { shipCode, shipCodeName } from '~/state/ship';
import type { RootState } from '~/state/types/root';
import { shipData } from '~/state/voyage/fleet';
import { appWaitingV2 } from '~/state/waiting';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { usePullRefresh } from '~/widgets/hooks/usePullRefresh';
import { useSearchParams } from '~/widgets/hooks/useSearchParams';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { FileLink } from '~/widgets/links/FileLink';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1, Body2, H1 } from '~/widgets/typography/Typography';
import { DeckPlanViewer } from './DeckPlanViewer';
import { indexOfDeck } from './indexOfDeck';
import { OptionalSelect } from './OptionalSelect';

/**
 * Other cruise statuses have no entry, so the header then passes no message for the hint.
 */
const STAR_HINTS: Partial<Record<CruiseStatus, Message>> = {
  [CRUISE_STATUS.PRE_CRUISE]: messages.selectDeckPlanShipStarUpcoming,
  [CRUISE_STATUS.ON_CRUISE]: messages.selectDeckPlanShipStarCurrent,
};

const DeckPlansHeader = () => (
  <>
    <H1 align="center" margin="0">
      <Text message={messages.deckPlans} />
    </H1>
    <Body2 align="center" margin="0.5rem 0 1rem">
      <Text message={messages.selectDeckPlanDescription} />{' '}
      <Text message={STAR_HINTS[useSelector(appCruiseStatus)]} />
    </Body2>
  </>
);

/**
 * Renders nothing for a plan that has no such file.
 */
const PdfLink = ({ path, text, label }: { path?: string; text: Message; label: Message }) =>
  path && (
    <FileLink fileName={getAnchorFileUrl(path)} aria-label={formatMessage(label)}>
      <Text message={text} />
    </FileLink>
  );

const isSearching = (state: RootState) => appWaitingV2(state, [fetchDeckplans.type, fetchFleetShipData.type]);

export const DeckPlansScreen = () => {
  const dispatch = useDispatch();
  const ships = useSelector(shipData);
  const namedShips = useSelector(shipCodeName);
  const ownShipCode = useSelector(shipCode);
  const deckIndex = useSelector(appCurrentDeck) ?? 0;
  const isLoading = useSelector(isSearching);
  const linkedDeck = useSearchParams()[0].get('deck');

  const [pickedCode, pickShip] = useState<string>();
  // The guest's pick comes first, then the guest's own ship, then the first ship stored. The empty
  // string finds no ship, so the lines below fall back to no plans and no decks.
  const code = pickedCode ?? ownShipCode ?? Object.keys(ships ?? {})[0] ?? '';
  const { displayName, deckplans: plans } = ships?.[code] ?? {};
  const decks = plans?.decks ?? [];
  // Tells two kinds of emptiness apart: no ship has plans, which offers a retry, or just this ship
  // has none, which is only stated.
  const hasAnyPlans = Object.values(ships ?? {}).some(ship => ship.deckplans);

  // Used by both the pull gesture and the retry button, and requests both sets of data whatever is
  // stored.
  const reload = () => {
    dispatch(fetchDeckplans(true));
    dispatch(fetchFleetShipData(true));
  };
  usePullRefresh('onRefresh', reload);
  useOnOpen(() => {
    // The argument is true only when no ship has plans at all. If others have them and just this
    // ship lacks them, it is false.
    if (!plans) dispatch(fetchDeckplans(!hasAnyPlans));
    if (namedShips.length === 0) dispatch(fetchFleetShipData(true));
  });

  // A string compares by value, so a reload with the same names leaves the effect below alone. A
  // new deck in the list changes the string and runs it again.
  const deckNames = decks.map(({ name }) => name).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: Every load brings the plans as new objects. Only another list of decks may replace the deck that the guest has chosen.
  useLayoutEffect(() => {
    // Until the plans arrive there is nothing to look up. Their arrival changes `deckNames`, which
    // brings the effect back.
    if (!plans) return;
    // A deck in the link takes precedence over the default. If the ship has no such deck, -1 is
    // stored and the viewer shows the first deck without a selection. As a layout effect this runs
    // before the browser paints, so the index of the previous list or ship does not flash up.
    dispatch(
      linkedDeck
        ? deckplanDeckSelection(indexOfDeck(plans, linkedDeck))
        : deckplanDeckSetDefaultSelection(plans),
    );
  }, [dispatch, code, linkedDeck, deckNames]);

  // Gives for example "Averyn, Deck 3". An index of -1 finds no deck, so only the ship's name
  // remains, and with neither the plain title is used.
  const planName = [displayName, decks[deckIndex]?.name].filter(Boolean).join(', ');
  usePageTitle(planName ? formatMessage(messages.deckPlansFor, { plans: planName }) : messages.deckPlans);

  const star = formatMessage(messages.deckPlansActiveShipIndicator);
  // The overlay needs an empty list of decks, so a refresh keeps the current plan in view. The
  // failure notice and the text about missing plans both wait for loading to end, or they would
  // appear before the first reply.
  return (
    <PageBody>
      <LoadingOverlay display={isLoading && decks.length === 0} />
      <PagePadding>
        <ContentColumn>
          <DeckPlansHeader />
          {hasAnyPlans && namedShips.length > 0 && (
            <OptionalSelect
              name="ship"
              aria-label={formatMessage(messages.ship)}
              options={namedShips.map(ship => ({
                value: ship.shipCode,
                title: ship.shipCode === ownShipCode ? `${star} ${ship.shipName}` : ship.shipName,
              }))}
              value={code}
              onChange={event => pickShip(event.target.value)}
            />
          )}
          {!hasAnyPlans && !isLoading && <LoadFailedNotice onRetry={reload} />}
          {hasAnyPlans && decks.length === 0 && !isLoading && (
            <Body1 align="center" margin="3rem 0">
              <Text message={messages.noDeckPlans} />
            </Body1>
          )}
          {decks.length > 0 && (
            <DeckPlanViewer
              decks={decks}
              currentDeckIndex={deckIndex}
              onChangeDeck={index => dispatch(deckplanDeckSelection(index))}
            />
          )}
          <PdfLink path={plans?.deckplan} text={messages.pdfAllDecks} label={messages.pdfAllDecksLabel} />
          <PdfLink
            path={plans?.accessibleRoutes}
            text={messages.pdfAccessibleRoutes}
            label={messages.pdfAccessibleRoutesLabel}
          />
        </ContentColumn>
      </PagePadding>
    </PageBody>
  );
};
