/*
 * Shows the confirmation page after an order, with the caller's text and two buttons: one to the
 * guest's orders, one to order more. Callers choose the look of both buttons and the path of the
 * second.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { fetchGuestOrders } from '~/core/actions/ordering';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { ButtonKind } from '~/widgets/button/kinds';
import { OrderConfirmation } from '~/widgets/confirmation/OrderConfirmation';
import { useOnOpen } from '~/widgets/hooks/useOnOpen';
import { YOUR_ORDERS_PATH } from './paths';

interface OrderConfirmedProps {
  children: ReactNode;
  viewKind: ButtonKind;
  moreKind: ButtonKind;
  /** Where "Order More" leads. */
  morePath: string;
}

/** The confirmation of either kind of order. */
export const OrderConfirmed = ({ children, viewKind, moreKind, morePath }: OrderConfirmedProps) => {
  const dispatch = useDispatch();
  // Returns a handler, so the navigation waits for the click and does not happen during rendering.
  const opens = (path: string) => () => dispatch(navigatePush(path));
  // Fetches the orders when the page opens, so that the list behind the first button can include
  // the new one.
  useOnOpen(() => dispatch(fetchGuestOrders()));

  return (
    <OrderConfirmation
      title={formatMessage(messages.orderConfirmationHeader)}
      secondaryMessage={children}
      buttonProps={[
        { kind: viewKind, text: formatMessage(messages.viewMyOrder), onClick: opens(YOUR_ORDERS_PATH) },
        { kind: moreKind, text: formatMessage(messages.orderMoreButton), onClick: opens(morePath) },
      ]}
    />
  );
};
