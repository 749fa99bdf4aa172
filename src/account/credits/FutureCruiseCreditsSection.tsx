/*
 * Shows the guest's cruise credits, deposits and onboard credits in a collapsible section that
 * opens only after a verification. Toggling it dispatches a fetch, whose reply reaches the store
 * through the epic and the reducer; the summary and the three groups then read it through
 * selectors. Credits decides between failure notice, skeleton and lists from two facts: whether
 * credits are stored and whether a request is running.
 */
import { useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchFcc } from '~/core/actions/account';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { FLEET_CODE } from '~/settings';
import {
  areCreditsLoaded,
  futureCruiseCredits,
  futureCruiseDeposits,
  onboardCredits,
} from '~/state/account/credits';
import { isWaitingFor } from '~/state/waiting';
import { CollapsibleListItem } from '~/widgets/collapsibles/CollapsibleListItem';
import { LoadFailedNotice } from '~/widgets/info/LoadFailedNotice';
import { Text } from '~/widgets/Text';
import { TabSelector } from '~/widgets/tabs/TabSelector';
import { Body3, H3 } from '~/widgets/typography/Typography';
import type { MyCruiseVerification } from '../tokenRenewal/useMyCruiseVerification';
import { withMyCruiseVerification } from '../tokenRenewal/withMyCruiseVerification';
import { CreditsSummaryPanel } from './CreditsSummaryPanel';
import { FccList, FccListSkeleton } from './FccList';

/**
 * One entry per list, in the order of display. "as const" keeps each kind a literal; widened to
 * string, it would no longer fit the FccKind that FccList expects.
 */
const GROUPS = [
  {
    kind: 'CREDIT',
    select: futureCruiseCredits,
    title: messages.cruiseCreditsHeaderTitle,
    text: messages.cruiseCreditsHeaderText,
    noData: messages.noCruiseCredits,
    history: 'Cruise Credits History Content',
  },
  {
    kind: 'DEPOSIT',
    select: futureCruiseDeposits,
    title: messages.cruiseDepositsHeaderTitle,
    text: messages.cruiseDepositsHeaderText,
    noData: messages.noCruiseDeposits,
    history: 'Cruise Deposits History Content',
  },
  {
    kind: 'ONBOARD_CREDITS',
    select: onboardCredits,
    title: messages.onboardCreditsHeaderTitle,
    text: messages.onboardCreditsHeaderText,
    noData: messages.noOnboardCredits,
    history: 'Onboard Credit History Content',
  },
] as const;

const SectionIntro = ({ title, text }: { title: Message; text: Message }) => (
  <>
    <H3 component="h2" margin="2rem 0 0.5rem">
      <Text message={title} />
    </H3>
    <Body3 margin="0 0 0.75rem">
      <Text message={text} />
    </Body3>
  </>
);

/**
 * Each group reads its own list with the selector from its entry, so a further kind of credit
 * needs only a new entry in GROUPS and a kind that FccList accepts. The headings stay visible
 * while the skeleton replaces the tabs.
 */
const CreditGroup = ({ group, isLoading }: { group: (typeof GROUPS)[number]; isLoading: boolean }) => {
  const credits = useSelector(group.select);
  return (
    <section>
      <SectionIntro title={group.title} text={group.text} />
      {isLoading ? (
        <FccListSkeleton />
      ) : (
        <TabSelector
          selectionFollowsFocus
          aria-label={formatMessage(group.title)}
          tabOptions={[
            {
              id: 'available',
              title: formatMessage(labels.availableCredits),
              content: <FccList credits={credits} kind={group.kind} noData={group.noData} />,
              padding: '0',
            },
            // No server reports redeemed credits, so this tab stays hidden.
            {
              id: 'history',
              title: formatMessage(labels.creditHistory),
              content: group.history,
              hidden: true,
              disabled: true,
            },
          ]}
        />
      )}
    </section>
  );
};

/** Stored credits stay on screen during a reload. */
const Credits = () => {
  const dispatch = useDispatch();
  const isLoaded = useSelector(areCreditsLoaded);
  const isFetching = useSelector(isWaitingFor(fetchFcc.type));
  // Nothing stored and no request running means that the load failed or never began, so a retry is
  // offered. With nothing stored but a request running, the skeletons show. Once credits are
  // stored, a failing reload doesn't replace them with this notice.
  if (!isLoaded && !isFetching) return <LoadFailedNotice onRetry={() => dispatch(fetchFcc())} />;
  return (
    <>
      <CreditsSummaryPanel isLoading={!isLoaded} />
      {GROUPS.map(group => (
        <CreditGroup key={group.kind} group={group} isLoading={!isLoaded} />
      ))}
      {FLEET_CODE === 'VOQ' && (
        <Body3 italic margin="1rem 0 0">
          <Text message={messages.cruiseCreditsDepositsFcdDisclaimer} />
        </Body3>
      )}
    </>
  );
};

const CreditsSection = ({ verifyMyCruise }: MyCruiseVerification) => {
  const dispatch = useDispatch();
  // Starts closed on every mount, so the verification is asked for again after the guest leaves
  // the page and returns.
  const [isOpen, setIsOpen] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: Opening or closing the section reloads the credits.
  useLayoutEffect(() => {
    // Also runs on mount, while the section is still closed. Before this dispatch the credits may
    // be neither stored nor requested, which Credits takes for a failure; a layout effect
    // dispatches before the browser paints, so that state need not flash up.
    dispatch(fetchFcc());
  }, [dispatch, isOpen]);

  // Closing is immediate. Opening is left to the callback, so the section stays shut for as long
  // as verifyMyCruise doesn't call it.
  const toggle = () =>
    isOpen
      ? setIsOpen(false)
      : verifyMyCruise({ message: messages.enterPasswordToAccessFCC, callback: () => setIsOpen(true) });

  return (
    <CollapsibleListItem
      title={<Text message={messages.cruiseCreditsAndDeposits} />}
      open={isOpen}
      onClick={toggle}
    >
      <Credits />
    </CollapsibleListItem>
  );
};

/**
 * The wrapper supplies verifyMyCruise, so the section must be used through this export.
 */
export const FutureCruiseCreditsSection = withMyCruiseVerification(CreditsSection);
