/*
 * Runs the payment step for the guest in the route. The store decides between two views: a summary
 * when a payment is on file, or the choices when there is none. A choice opens a card or cash form
 * below, and its save puts a payment in the store, which closes the form and brings up the
 * summary. The bottom button is tied to whichever form is current by its name.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  removeCoveredPassengerAction,
  removePaymentMethodAction,
  setCoveredPassengerAction,
  setPrepaidCashPaymentMethodAction,
} from '~/core/actions/checkin';
import { navigateReplace } from '~/core/actions/navigation';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { Form } from '~/widgets/forms/Form';
import { coveredEntryOf, ownPayerOf } from '../data/selectors';
import { GUEST_LIST_PATH } from '../paths';
import { CheckinStepLayout } from '../shell/CheckinPageLayout';
import { useRouteGuest } from '../shell/useRouteGuest';
import { CARD_FORM, CardPaymentForm } from './CardPaymentForm';
import { CheckinTerms } from './CheckinTerms';
import { CopyPaymentMethodPicker, PaymentChoice, type PaymentForm } from './PaymentChoice';
import { PaymentMethodSummary } from './PaymentMethodSummary';

const STEP_FORM = FORM_NAMES.OLCI_PAYMENT_METHOD;
const CASH_FORM = FORM_NAMES.OLCI_CASH_PREPAID;
/**
 * Maps a choice to the form that the bottom button submits.
 */
const CHOSEN_FORMS = { creditcard: CARD_FORM, prepaid: CASH_FORM };

const Choices = styled('div')({ display: 'grid', gap: '1.25rem' });

/** The saves that a tap starts without a form. */
const isSavingChoice = (state: RootState) =>
  appWaitingV2(state, [
    setCoveredPassengerAction.type,
    removeCoveredPassengerAction.type,
    removePaymentMethodAction.type,
  ]);

/**
 * Has no fields to fill in. It is a form so that the bottom button can submit cash in the same way
 * as a card, with the terms in view first.
 */
const PrepaidCashForm = ({ guestIndex }: { guestIndex: number }) => {
  const dispatch = useDispatch();
  return (
    <Form
      form={CASH_FORM}
      isSubmittingAction={setPrepaidCashPaymentMethodAction}
      onSubmit={() => dispatch(setPrepaidCashPaymentMethodAction(guestIndex))}
    >
      <CheckinTerms terms={messages.prepaidOnboardTermsAndConditions} />
    </Form>
  );
};

/** While the card or the cash form is open, the bottom button submits it. Otherwise it leads to the guest list. */
export const PaymentMethodStep = () => {
  const dispatch = useDispatch();
  const { guestIndex } = useRouteGuest();
  // Either kind counts: a payment of the guest's own, or cover by another guest's payer.
  const hasPayment = useSelector((state: RootState) =>
    Boolean(ownPayerOf(state, guestIndex) ?? coveredEntryOf(state, guestIndex)),
  );
  const [choice, setChoice] = useState<PaymentForm>();
  // Closes the form as soon as a payment arrives. Setting state while rendering makes React render
  // again at once, and the check on choice stops that from looping. Without this line the form
  // would stay open under the summary.
  if (hasPayment && choice) setChoice(undefined);

  // The card and cash forms stand beside the step's form, because HTML does not allow one form
  // inside another. Leaving replaces the history entry, so Back does not return to this step.
  return (
    <CheckinStepLayout
      current={6}
      title={messages.OLCIPaymentMethod}
      isLoading={useSelector(isSavingChoice)}
      // The gateway holds the card, and copying the home address makes the form count as unchanged.
      hasUnsentChoice={choice !== undefined}
      action={{
        label: formatMessage(messages.saveAndContinueAmpersand),
        form: choice ? CHOSEN_FORMS[choice] : STEP_FORM,
        staysEnabled: true,
      }}
    >
      <Form
        form={STEP_FORM}
        showErrorElement={false}
        onSubmit={() => dispatch(navigateReplace(GUEST_LIST_PATH))}
      >
        {hasPayment ? (
          <PaymentMethodSummary guestIndex={guestIndex} />
        ) : (
          <Choices>
            <CopyPaymentMethodPicker guestIndex={guestIndex} />
            <PaymentChoice guestIndex={guestIndex} choice={choice} onChoose={setChoice} />
          </Choices>
        )}
      </Form>
      {choice === 'creditcard' && <CardPaymentForm guestIndex={guestIndex} />}
      {choice === 'prepaid' && <PrepaidCashForm guestIndex={guestIndex} />}
    </CheckinStepLayout>
  );
};
