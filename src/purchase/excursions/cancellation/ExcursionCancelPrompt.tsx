/*
 * Shows one of two texts for a guest who wants to cancel an excursion: a question with yes and no,
 * or advice that it cannot be done here. The store decides which, and the prompt itself cancels
 * nothing but calls back to its owner.
 */
import { useSelector } from 'react-redux';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { userIsSailing } from '~/state/featureState';
import { userIsInPreBookingWindow } from '~/state/purchase/purchaseWindows';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { ButtonGrid } from '~/widgets/button/ButtonGrid';
import { BUTTON_KINDS, type ButtonKind } from '~/widgets/button/kinds';
import { Body2, H3 } from '~/widgets/typography/Typography';

const Column = styled('div')({ display: 'grid', gap: '1rem', textAlign: 'center' });

/**
 * The explicit type keeps a click from submitting a form that might surround the prompt.
 */
const button = (kind: ButtonKind, label: Message, onClick: () => void) => (
  <Button type="button" kind={kind} onClick={onClick}>
    {formatMessage(label)}
  </Button>
);

interface ExcursionCancelPromptProps {
  excursionName?: string;
  /** The guest wants to cancel the excursion. */
  actionOnClick(): void;
  /** The guest keeps it. */
  actionOnCancel(): void;
}

/** Asks before a cancellation, or sends the guest to the desk. Its drawer needs a close button of its own. */
export function ExcursionCancelPrompt({
  excursionName,
  actionOnClick,
  actionOnCancel,
}: ExcursionCancelPromptProps) {
  // Both selectors run before the first return, so the order of hooks is the same in either
  // branch.
  const isSailing = useSelector(userIsSailing);
  // The window is tested before sailing, so the question wins if both hold. This is the only
  // branch that can call actionOnClick.
  if (useSelector(userIsInPreBookingWindow)) {
    return (
      <Column>
        <H3 component="h1">{formatMessage(messages.confirmCancellation)}</H3>
        <Body2>{formatMessage(messages.cruiseCancellationMessage, { shorexName: excursionName })}</Body2>
        <ButtonGrid>
          {button(BUTTON_KINDS.PRIMARY_CTA, messages.yesCancel, actionOnClick)}
          {button(BUTTON_KINDS.SECONDARY_CTA, messages.noCancel, actionOnCancel)}
        </ButtonGrid>
      </Column>
    );
  }
  const advice = isSailing ? messages.shorexEventCantBeCancelled : messages.preCruiseThreeDayCancellation;
  // While sailing, Close calls the same callback as keeping the excursion. Otherwise this branch
  // offers no button.
  return (
    <Column>
      <H3 component="h1">{formatMessage(messages.alert)}</H3>
      <Body2>{formatMessage(advice, { title: excursionName })}</Body2>
      {isSailing && (
        <ButtonGrid>{button(BUTTON_KINDS.SECONDARY_CTA, messages.close, actionOnCancel)}</ButtonGrid>
      )}
    </Column>
  );
}
