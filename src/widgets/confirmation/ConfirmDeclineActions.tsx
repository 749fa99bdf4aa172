/*
 * Pairs a submit button with a plain one in a white section. The `form` attribute ties the first
 * to its form by id, so the buttons need not stand inside it.
 */
import type { ReactNode } from 'react';
import { Button } from '../button/Button';
import { ButtonGrid } from '../button/ButtonGrid';
import { BUTTON_KINDS } from '../button/kinds';
import { WhiteSection } from './WhiteSection';

interface ConfirmDeclineActionsProps {
  confirmLabel: ReactNode;
  declineLabel: ReactNode;
  /** The form that confirming submits; it may stand anywhere on the screen. */
  formName: string;
  /**
   * Runs on the click, before the browser validates and submits the form, so a call does not mean
   * that a submit follows.
   */
  onConfirm?(): void;
  onDecline?(): void;
}

export const ConfirmDeclineActions = (props: ConfirmDeclineActionsProps) => (
  <WhiteSection>
    <ButtonGrid>
      <Button kind={BUTTON_KINDS.PRIMARY_CTA} type="submit" form={props.formName} onClick={props.onConfirm}>
        {props.confirmLabel}
      </Button>
      <Button kind={BUTTON_KINDS.SECONDARY_CTA} type="button" onClick={props.onDecline}>
        {props.declineLabel}
      </Button>
    </ButtonGrid>
  </WhiteSection>
);
