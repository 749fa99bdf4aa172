/*
 * Shows the result of a finished excursion refund: the amount, the guests cancelled and a way to
 * book more. Everything comes from the route state left by the cancellation, so nothing is loaded
 * or calculated again. Without that state the screen leaves at once.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { formatPrice } from '~/core/helpers/numbers';
import { useRouteState } from '~/frame/routes/useRouteState';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { Button } from '~/widgets/button/Button';
import { ButtonGrid } from '~/widgets/button/ButtonGrid';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { ConfirmationLayout } from '~/widgets/confirmation/ConfirmationLayout';
import { ExcursionSummary } from '~/widgets/confirmation/ExcursionSummary';
import { InfoBanner } from '~/widgets/confirmation/InfoBanner';
import { RefundConfirmationCard } from '~/widgets/confirmation/RefundConfirmationCard';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PagePadding } from '~/widgets/page/PagePadding';
import { GoBack } from '../../GoBack';

const { Content, Header, Info, Details, Action } = ConfirmationLayout;

export function ShorexRefundConfirmation() {
  // The state setter is left out on purpose of use here: the value of the first render holds for
  // as long as the screen is mounted.
  const dispatch = useDispatch();
  // The state is kept, because it is gone a moment before the screen is when the guest moves on.
  const [refund] = useState(useRouteState('/shorex/:departureID/cancel/confirmation'));
  // The title is set before the early return, because hooks must run on every render.
  usePageTitle(messages.refundPaymentComplete);

  // The guest list decides whether the state is usable, since the summary below maps over it.
  if (!refund?.cancelledGuests) return <GoBack fallback="/shorex" />;
  // The total is taken as handed over and not summed from the rows, then formatted once for both
  // the card and the summary. Refunds of 100 and 40 appear as two rows beside a total that should
  // arrive as 140.
  const total = formatPrice(refund.totalRefund);
  // The button replaces the route, so Back does not return to this confirmation.
  return (
    <ConfirmationLayout>
      <Content>
        <Header>
          <RefundConfirmationCard
            label={formatMessage(messages.refundPaymentComplete)}
            refundAmount={total}
          />
        </Header>
        <Info>
          <InfoBanner info={formatMessage(messages.refundInfo)} />
        </Info>
        <Details>
          <ExcursionSummary
            excursionHeader={formatMessage(messages.shoreExcursion)}
            excursionTitle={refund.excursion.nameExcursion}
            confirmedGuestsLabel={formatMessage(messages.cancelledGuests)}
            confirmedGuests={refund.cancelledGuests.map(guest => ({
              name: guest.name,
              price: formatPrice(guest.refund),
            }))}
            total={total}
            totalLabel={formatMessage(messages.totalUSD)}
          />
        </Details>
      </Content>
      <Action>
        <PagePadding>
          <ButtonGrid>
            <Button
              type="button"
              kind={BUTTON_KINDS.PRIMARY_CTA}
              onClick={() => dispatch(navigateReplace('/shorex'))}
            >
              {formatMessage(messages.bookMore)}
            </Button>
          </ButtonGrid>
        </PagePadding>
      </Action>
    </ConfirmationLayout>
  );
}
