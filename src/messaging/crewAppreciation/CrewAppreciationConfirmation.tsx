/*
 * Tells the guest the outcome of a contribution, as found in the route state. That state selects
 * the text, and also the path to which Back leads. Leaving is covered in two ways: a handler for
 * the Back button, and an effect cleanup that corrects the path after the history has already
 * moved.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Contribution } from '~/core/actions/crewAppreciation';
import { navigateReplace } from '~/core/actions/navigation';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { RootState } from '~/state/types/root';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { useBackButton } from '~/widgets/hooks/useBackButton';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PaddingBox } from '~/widgets/page/PaddingBox';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { Body2, Body2Bold, H2 } from '~/widgets/typography/Typography';
import { ContributionAmounts } from './ContributionAmounts';
import { isInCrewAppreciation } from './isInCrewAppreciation';

const Column = styled('div')({
  display: 'grid',
  gap: '12px',
  width: '100%',
  maxWidth: '640px',
  margin: '0 auto',
  padding: `20px 20px calc(20px + ${PAGE_END})`,
});

const Paragraph = ({ message, status }: { message: Message; status?: Message }) => (
  <Body2>
    <Text
      message={message}
      values={{
        status: (
          <Body2Bold component="span">
            <Text message={status} />
          </Body2Bold>
        ),
      }}
    />
  </Body2>
);

/**
 * The order of the checks matters. Without route state the amount is missing too, so the option is
 * tested first, or the guest would read that they had opted out. After that an amount of 0 counts
 * as opting out whatever the option is, even 'custom'.
 */
const Outcome = ({ contribution }: { contribution: Partial<Contribution> }) => {
  const { finalAmount, selectedOption } = contribution;
  if (!selectedOption) {
    return (
      <>
        <Paragraph message={messages.thankYouSelection} />
        <Paragraph message={messages.selectionMadeDisclaimer} />
      </>
    );
  }
  if (!finalAmount) {
    return (
      <>
        <Paragraph message={messages.appreciationOptOut} status={messages.crewAppreciationAdjustedOut} />
        <Paragraph message={messages.optOutDisclaimer} />
      </>
    );
  }
  const optIn = selectedOption === 'custom' ? messages.appreciationOptInCustom : messages.appreciationOptIn;
  return (
    <>
      <Paragraph message={optIn} status={messages.crewAppreciationAdjustedIn} />
      <PaddingBox top="12px" bottom="12px">
        <ContributionAmounts contribution={contribution} gap="24px" />
      </PaddingBox>
      <Paragraph message={messages.optInDisclaimer} />
    </>
  );
};

/** The phone's Back button and the browser's lead to this path, whatever lies before the screen in the history. */
const useBackTo = (path: string) => {
  // The cleanup needs the state at the moment of leaving, which a value selected during the last
  // render would not give.
  const store = useStore<RootState>();
  // A replace is no POP, so the cleanup below doesn't navigate a second time.
  useBackButton(true, () => store.dispatch(navigateReplace(path)));
  // Only the cleanup does work, because the router shows where the guest went once the screen is
  // going away. It would also run on a change of path, so the path must stay the same while the
  // screen is open.
  useEffect(
    () => () => {
      const state = store.getState();
      // An address that the guest types is a POP too, but its entry is new and has no state yet.
      const wentBack = state.router.action === 'POP' && window.history.state !== null;
      if (wentBack && !isInCrewAppreciation(state)) store.dispatch(navigateReplace(path));
    },
    [store, path],
  );
};

export const CrewAppreciationConfirmation = () => {
  usePageTitle(messages.crewAppreciation);
  const routeState = useRouteState('/crewAppreciation/confirmation');
  // Kept from the first render, so a later change of the route state can't alter the target.
  // Without route state it is the inbox.
  const [backPath] = useState(routeState?.fromModal ? '/' : '/inbox');
  useBackTo(backPath);
  return (
    <PageBody>
      <Column>
        <H2 component="h1">
          <Text message={messages.crewAppreciation} />
        </H2>
        <Paragraph message={messages.appreciationThankYou} />
        <Outcome contribution={routeState ?? {}} />
      </Column>
    </PageBody>
  );
};
