/*
 * Shows how a guest's onboard account is paid for and lets the guest undo it. A guest's own
 * payment and cover by somebody else are looked up separately, and each gets a line with a link
 * that dispatches its removal. Once the store no longer holds either, PaymentMethodStep swaps this
 * summary for the choices. The summary is rendered inside the step's form, which its wide-screen
 * button submits.
 */
import { useDispatch, useSelector } from 'react-redux';
import { removeCoveredPassengerAction, removePaymentMethodAction } from '~/core/actions/checkin';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CheckInPayer } from '~/state/types/checkIn';
import type { RootState } from '~/state/types/root';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { coveredEntryOf, coveringPayerOf, ownPayerOf } from '../data/selectors';
import { InlineLink } from '../shell/InlineLink';
import { CheckinTerms } from './CheckinTerms';

/**
 * The theme's outline is spread last, so it wins over a property of the same name above it.
 */
const Entry = styled('div')({
  display: 'flex',
  alignItems: 'baseline',
  justifyContent: 'space-between',
  gap: '1rem',
  marginBottom: '0.75rem',
  padding: '16px',
  borderWidth: '1px',
  borderStyle: 'solid',
  ...theme.outlined,
});

/**
 * A submit button without a handler of its own: the form around the summary does the work and
 * leads to the guest list.
 */
const WideScreenButton = styled(SubmitButton)({ display: 'block', margin: '1.5rem auto 0' });

const PaymentLine = ({ text, action, onRemove }: { text: string; action: Message; onRemove(): void }) => (
  <Entry>
    <Body2 color="black">{text}</Body2>
    <Body2>
      <InlineLink message={action} onClick={onRemove} />
    </Body2>
  </Entry>
);

/**
 * The last four digits decide between card and cash. The expiry date is joined as stored, so month
 * 4 and year 2027 give 4/2027, with no zero added. A missing part leaves its side of the slash
 * empty.
 */
const ownPayerText = (payer: CheckInPayer) =>
  payer.creditCardLastFour
    ? formatMessage(messages.cardOnFile, {
        paymentDataCreditCardType: payer.creditCardType,
        paymentDataCreditCardLastFour: payer.creditCardLastFour,
        formattedExpirationDate: [payer.creditCardExpireMonth, payer.creditCardExpireYear].join('/'),
      })
    : formatMessage(messages.payingCash);

/** A payer who pays cash can cover others too, and has no card to name. */
const coveringPayerText = (payer: CheckInPayer = {}) =>
  formatMessage(payer.creditCardLastFour ? messages.alreadyCovered : messages.alreadyCoveredInCash, {
    firstName: titleCase(payer.firstName ?? ''),
    lastName: titleCase(payer.lastName ?? ''),
    payerDataCreditCardType: payer.creditCardType,
    payerDataCreditCardLastFour: payer.creditCardLastFour,
  });

/** What is on file for the guest, with the links that remove it. */
export const PaymentMethodSummary = ({ guestIndex }: { guestIndex: number }) => {
  const dispatch = useDispatch();
  const ownPayer = useSelector((state: RootState) => ownPayerOf(state, guestIndex));
  // The entry has the id that a removal needs, and the payer below has the name and card to show,
  // so both are read.
  const coveredEntry = useSelector((state: RootState) => coveredEntryOf(state, guestIndex));
  // May be undefined while the entry exists. The line then falls back to the cash wording with
  // empty names, and can still be removed.
  const coveringPayer = useSelector((state: RootState) => coveringPayerOf(state, guestIndex));
  // An own card is deleted and a cash choice is undone, but both links dispatch the same action
  // with the payer's id. Cover by another guest has its own action, which takes the id of the
  // covered entry and leaves the payer alone.
  return (
    <>
      {ownPayer && (
        <PaymentLine
          text={ownPayerText(ownPayer)}
          action={ownPayer.creditCardLastFour ? messages.delete : messages.undo}
          onRemove={() => dispatch(removePaymentMethodAction(guestIndex, ownPayer.idCheckinPayer))}
        />
      )}
      {coveredEntry && (
        <PaymentLine
          text={coveringPayerText(coveringPayer)}
          action={messages.delete}
          onRemove={() => dispatch(removeCoveredPassengerAction(guestIndex, coveredEntry.idCheckinCovered))}
        />
      )}
      <CheckinTerms terms={messages.prepaidOnboardTermsAndConditions} />
      <ShowAtBreakpoint breakpoint="TABLET">
        <WideScreenButton>
          <Text message={messages.saveAndContinue} />
        </WideScreenButton>
      </ShowAtBreakpoint>
    </>
  );
};
