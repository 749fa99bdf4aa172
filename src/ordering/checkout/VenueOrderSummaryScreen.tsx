/*
 * Shows the added entries of one venue's basket with their total, and sends them as an order. The
 * entries are turned into order details once they are known to exist, and the rows, advisories,
 * total and request all read that one object. Submitting hands it to createVenueOrder, whose epic
 * opens the confirmation on success. A failure comes back through the store, either as the form's
 * error or as a refusal explained by OrderErrorDialog.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { createVenueOrder, fetchGuestOrders } from '~/core/actions/ordering';
import { FORM_NAMES } from '~/core/constants/forms';
import { hrefOf } from '~/core/helpers/links';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { addedEntries, venueRestaurant } from '~/state/ordering/ordering';
import type { OrderDetails } from '~/state/types/ordering';
import type { RootState } from '~/state/types/root';
import { isWaitingFor } from '~/state/waiting';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Form } from '~/widgets/forms/Form';
import { FormError } from '~/widgets/forms/FormError';
import { useFormError } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Divider } from '~/widgets/layout/Divider';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { Text } from '~/widgets/Text';
import { Body2, H1, H2, H3 } from '~/widgets/typography/Typography';
import { toOrderDetails } from '../basket/entries';
import { OrderItemCard } from '../basket/OrderItemCard';
import { AdvisoryTexts, HealthAdvisoryBanner, ItemPrice, SubmitPage } from '../orderParts';
import { useVenueRoute } from '../paths';
import { useRequiredAtOpening } from '../useRequiredAtOpening';
import { OrderErrorDialog } from './OrderErrorDialog';

const FORM = FORM_NAMES.VENUE_ORDER_DETAILS;

const Row = styled('div')({ display: 'grid', gridTemplateColumns: '1fr auto', gap: '0.5rem' });

const EditLink = styled(AccessibleLink)({ display: 'block', padding: '12px 8px', color: theme.textLink });

/**
 * Shows one entry with its quantity and a link for changing it. The link replaces the summary in
 * the history, so that going back from the item does not lead to this page again. The item's name
 * in the label tells the edit links of several rows apart for screen readers.
 */
const OrderSummaryRow = ({ item }: { item: OrderDetails['items'][number] }) => {
  const dispatch = useDispatch();
  const to = useVenueRoute().itemPath(item.id);
  return (
    <>
      <Row>
        <OrderItemCard item={item} />
        <div>
          <H2 component="p" align="center" margin="0">
            {item.quantity}
          </H2>
          <EditLink
            href={hrefOf(to)}
            aria-label={`${formatMessage(messages.edit)} ${item.name ?? ''}`}
            callback={() => dispatch(navigateReplace(to))}
          >
            <Body2 component="span" color="inherit" textTransform="capitalize">
              <Text message={messages.edit} />
            </Body2>
          </EditLink>
        </div>
      </Row>
      <Divider />
    </>
  );
};

/** Shows the order as it was at the opening, and sends exactly that. */
export const VenueOrderSummaryScreen = () => {
  const dispatch = useDispatch();
  const { venueId, menuPath } = useVenueRoute();
  // This list follows the store and becomes empty as soon as a successful order resets the basket.
  const entries = useSelector((state: RootState) => addedEntries(state, venueId));
  // An empty basket gives undefined, which counts as missing and makes the menu the fallback path.
  // Keeping the value of the opening matters because the reset after a successful order would
  // otherwise take the rows away from a page that is still shown.
  const order = useRequiredAtOpening(entries.length > 0 ? toOrderDetails(entries) : undefined, menuPath);
  const deptName = useSelector((state: RootState) => venueRestaurant(state, venueId).name);
  // While the order is being sent the button is disabled, so that a second press cannot order the
  // same items twice.
  const isSending = useSelector(isWaitingFor(createVenueOrder.type));
  const error = useFormError(FORM);
  usePageTitle(messages.orderSummary, messages.venues);
  if (!order) return null;

  // The confirmation's path travels with the action because the epic, not this screen, navigates
  // there once the server has replied. The venue's id and name go along as deptId and deptName,
  // which end up in the request's body beside the order.
  const submit = () => {
    dispatch(createVenueOrder({ deptId: venueId, deptName }, order, `${menuPath}/order/confirmation`));
    dispatch(fetchGuestOrders());
  };

  // The form's own error element is turned off because the page places a FormError itself, above
  // the heading.
  return (
    <Form form={FORM} isSubmittingAction={createVenueOrder} showErrorElement={false} onSubmit={submit}>
      <OrderErrorDialog entries={order.items} />
      <SubmitPage
        banner={<HealthAdvisoryBanner items={order.items} />}
        submitButton={
          <SubmitButton disabled={isSending}>
            <Text message={messages.submitOrder} />
          </SubmitButton>
        }
      >
        <FormError error={error} formName={FORM} />
        <H1 margin="0 0 0.5rem">
          <Text message={messages.orderSummary} />
        </H1>
        {order.items.map(item => (
          <OrderSummaryRow key={item.id} item={item} />
        ))}
        <AdvisoryTexts items={order.items} />
        <H3 component="h2" align="right" margin="0.5rem 0 60px">
          <Text message={messages.orderTotal} />: <ItemPrice price={order.totalPrice} />
        </H3>
      </SubmitPage>
    </Form>
  );
};
