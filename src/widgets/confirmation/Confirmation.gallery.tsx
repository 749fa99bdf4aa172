/*
 * Composes whole confirmation screens from fixed sample data: a refund, a cancellation and an
 * order. The first two fill the slots of `ConfirmationLayout` with the cards and sections of this
 * folder, while the order uses a component that brings its own page.
 */
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { BUTTON_KINDS } from '../button/kinds';
import { Body2 } from '../typography/Typography';
import { CancellationCard } from './CancellationCard';
import { ConfirmationLayout } from './ConfirmationLayout';
import { ConfirmDeclineActions } from './ConfirmDeclineActions';
import { ExcursionSummary } from './ExcursionSummary';
import { InfoBanner } from './InfoBanner';
import { LabeledSection } from './LabeledSection';
import { OrderConfirmation } from './OrderConfirmation';
import { RefundConfirmationCard } from './RefundConfirmationCard';
import { RefundDetails } from './RefundDetails';

/**
 * Unpacked so that the screens below read as a plain tree of slots.
 */
const { Content, Header, Info, Details, Action } = ConfirmationLayout;

/**
 * The total is the sum of both prices, 2 × $129.95 = $259.90. All amounts are ready-made strings,
 * so a changed price needs a changed total.
 */
const booking = {
  excursionHeader: 'Tour',
  excursionTitle: 'Geiranger by e-bike with a tasting of local cider',
  confirmedGuestsLabel: 'Guests',
  confirmedGuests: [
    { name: 'Ann Winter', price: '$129.95' },
    { name: 'Bartholomew Featherstonehaugh-Lindqvist', price: '$129.95' },
  ],
  totalLabel: 'Total',
  total: '$259.90',
};

/**
 * The surcharge and the discount are only displayed next to the total, which stays at $259.90.
 */
export const Refund = () => (
  <ConfirmationLayout>
    <Content>
      <Header>
        <RefundConfirmationCard
          refundAmount="$259.90"
          label="Refund"
          confirmationNote="It takes up to five days to reach your account."
        />
        <RefundDetails
          dateLabel="Date"
          date="Sep 14, 2026"
          refundLabel="Refunded to"
          refund="Onboard account"
        />
      </Header>
      <Info>
        <InfoBanner info={formatMessage(messages.refundInfo)} />
      </Info>
      <Details>
        <ExcursionSummary {...booking} surchargeAmount="$5.00" discount="$10.00" />
      </Details>
    </Content>
  </ConfirmationLayout>
);

/**
 * Has buttons at the bottom, unlike the refund, and leaves out `Info`, whose grid row then takes
 * no height.
 */
export const Cancellation = () => (
  <ConfirmationLayout backgroundColor="white">
    <Content>
      <Header>
        <CancellationCard label="You are cancelling" title="Geiranger by e-bike" />
      </Header>
      <Details>
        <LabeledSection label={formatMessage(messages.selectedGuests)}>
          <Body2 margin="1rem 0">Ann Winter</Body2>
        </LabeledSection>
      </Details>
    </Content>
    <Action>
      <ConfirmDeclineActions
        formName="cancel"
        confirmLabel={formatMessage(messages.confirmCancellation)}
        declineLabel={formatMessage(messages.noCancel)}
      />
    </Action>
  </ConfirmationLayout>
);

/**
 * `PRIMARY_CTA` is drawn as `SECONDARY_CTA` in the QEL fleet, whereas `LOGIN` is never swapped.
 */
export const Order = () => (
  <OrderConfirmation
    title="Order Confirmed!"
    secondaryMessage="We bring it to your stateroom within half an hour."
    buttonProps={[
      { text: 'View my order', kind: BUTTON_KINDS.PRIMARY_CTA },
      { text: 'Order more', kind: BUTTON_KINDS.LOGIN },
    ]}
  />
);
