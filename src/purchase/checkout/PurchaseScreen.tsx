/*
 * Runs the checkout: it shows what is being bought, collects card and billing data and starts the
 * payment. CheckoutRoute takes the purchase from the route's state and wraps the screen in a
 * payment session. The screen then derives the purchase at today's prices, has those prices read
 * again, and hands the same derived purchase to both the summary and payByCard. The pay button
 * stays disabled while a payment is under way or unresolved, while prices are being read and while
 * the card is being checked.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { cartActions } from '~/core/actions/cart';
import { changeFormField } from '~/core/actions/forms';
import { logEvent } from '~/core/analytics/report';
import { ANALYTICS_EVENTS } from '~/core/constants/analytics';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { useRouteState } from '~/frame/routes/useRouteState';
import { messages } from '~/messages/messages';
import { userContactInfo } from '~/state/account/account';
import { isFeatureOn } from '~/state/app';
import type { ContactInfo } from '~/state/types/account';
import type { BillingValues, PurchaseRouteState } from '~/state/types/purchase';
import type { RootState } from '~/state/types/root';
import { appWaitingV2 } from '~/state/waiting';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { ContentColumn } from '~/widgets/page/ContentColumn';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { H3 } from '~/widgets/typography/Typography';
import { GoBack } from '../GoBack';
import { HostedCardFields, validateCard } from '../payment/HostedCardFields';
import { PaymentSessionProvider, usePaymentSession } from '../payment/PaymentSession';
import { billingStateOf } from '../payment/usStateOptions';
import { isPaymentOutcomeUnknown } from '../requests';
import { useFreshPrices } from '../useFreshPrices';
import { BillingInfoFields } from './BillingInfoFields';
import { PurchaseSummary } from './PurchaseSummary';
import { payByCard } from './purchaseActions';
import { TermsOfUseField } from './TermsOfUseField';
import { atTodaysPrices, PRICE_READS, rereadPrices } from './todaysPrices';
import { UnknownOutcomeNotice } from './UnknownOutcomeNotice';
import { type PurchaseValues, validatePurchaseForm } from './validation';

const FORM = FORM_NAMES.MASTERCARD_PAYMENT;
/**
 * A payment can be waiting under either key, at the card gateway or at the cart's checkout, so
 * both must be watched. The form gets the same pair as isSubmittingAction.
 */
const PAYMENTS = [WAITING_KEYS.MASTERCARD_GATEWAY_PURCHASE, cartActions.purchaseCartItems.type] as const;

const Column = styled(ContentColumn)({ width: '100%', padding: `1.5rem 1rem ${PAGE_END}` });
const PayButton = styled(SubmitButton)({ '&&': { marginTop: '1rem' } });

/**
 * The country is put in lower case because the form uses such codes: its initial value is 'us',
 * and the list of states appears only for exactly that value.
 */
const toBillingValues = (contact: ContactInfo): Partial<BillingValues> => ({
  fName: contact.firstName,
  lName: contact.lastName,
  addressLine1: contact.addressLine1,
  addressLine2: contact.addressLine2,
  city: contact.city,
  country: contact.country?.toLowerCase(),
  state: billingStateOf(contact.state, contact.country),
  zip: contact.zip,
  phoneNumber: contact.phoneNumber,
  email: contact.emailAddress,
});

function PurchaseScreen({ opened }: { opened: PurchaseRouteState }) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const session = usePaymentSession();
  const { currentSessionInfo, readyToPurchase, isStarting, isUpdating } = session;
  const promoFlagEnabled = useSelector(isFeatureOn('PROMOTIONS'));
  const isSending = useSelector((state: RootState) => appWaitingV2(state, PAYMENTS));
  const isOutcomeUnknown = useSelector(isPaymentOutcomeUnknown(FORM));
  const values = useFormValues<PurchaseValues>(FORM);
  // An unknown outcome counts as paying even after the request has ended, so the button stays
  // disabled and a second charge cannot be started from here.
  const isPaying = Boolean(isSending) || isOutcomeUnknown;
  // Once the session is ready, a further update no longer blocks the button. Being merely not
  // ready sets only aria-disabled, which does not by itself stop a click, so validateCard can
  // still report what is missing.
  const isCheckingCard = isUpdating && !readyToPurchase;

  // The route's state keeps the prices of the moment when the checkout was opened; this selector
  // recomputes the purchase whenever the store changes.
  const purchase = useSelector((state: RootState) => atTodaysPrices(state, opened));
  // The state is fetched inside the callback, so a later call works with the store as it is then
  // and not as it was at this render.
  const isReadingPrices = useFreshPrices(
    () => dispatch(rereadPrices(opened, store.getState())),
    ...PRICE_READS,
  );

  usePageTitle(messages.purchase);
  // Depends on the opened purchase, not on the repriced one, so a change of prices does not log
  // the checkout again.
  useEffect(() => {
    if (opened.type === 'cart') logEvent(ANALYTICS_EVENTS.APP_CART_CHECKOUT);
  }, [opened]);

  const copyFromHomeAddress = () => {
    const home = Object.entries(toBillingValues(userContactInfo(store.getState()) ?? {}));
    // Until the contact info has loaded, all its fields are empty strings.
    if (!home.some(([, value]) => value)) return;
    // A missing value is written as an empty string, so a second address line typed earlier
    // disappears when the home address has none.
    for (const [field, value] of home) dispatch(changeFormField(FORM, field, value ?? ''));
  };

  // Receives the form's values and sends them with the current session info. It pays for the
  // repriced purchase, the one that the summary shows.
  const pay = (billingInfoValues: PurchaseValues) => {
    dispatch(payByCard(purchase, { data: currentSessionInfo, billingInfoValues }, store.getState()));
  };

  return (
    <PageBody>
      <LoadingOverlay display={isStarting} />
      <Column>
        <PurchaseSummary purchase={purchase} isPaying={isPaying} />
        <Form<PurchaseValues>
          form={FORM}
          initialValues={{ country: 'us', promoFlagEnabled }}
          isSubmittingAction={[WAITING_KEYS.MASTERCARD_GATEWAY_PURCHASE, cartActions.purchaseCartItems]}
          validate={values => ({ ...validatePurchaseForm(values), ...validateCard(session) })}
          onSubmit={pay}
        >
          <UnknownOutcomeNotice form={FORM} />
          <H3 component="h2" margin="2rem 0 1rem">
            <Text message={messages.creditCardInfo} />
          </H3>
          <HostedCardFields />
          <BillingInfoFields
            form={FORM}
            showStates={values.country === 'us'}
            copyFromHomeAddress={copyFromHomeAddress}
          />
          {!values.promoFlagEnabled && <TermsOfUseField form={FORM} />}
          <PayButton
            buttonWidth="100%"
            disabled={isPaying || isReadingPrices || isCheckingCard}
            aria-disabled={!readyToPurchase}
          >
            <Text message={messages.completeTransaction} />
          </PayButton>
        </Form>
      </Column>
    </PageBody>
  );
}

/** The screen of "/purchase". Back, Forward and a reload bring no state, so no purchase is offered twice. */
export function CheckoutRoute() {
  const purchase = useRouteState('/purchase');
  // Without a payload the provider is never mounted. With one, it has to enclose PurchaseScreen,
  // which calls usePaymentSession itself.
  if (!purchase?.payload) return <GoBack fallback="/" />;
  return (
    <PaymentSessionProvider>
      <PurchaseScreen opened={purchase} />
    </PaymentSessionProvider>
  );
}
