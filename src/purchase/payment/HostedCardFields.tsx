import type { ReactNode } from 'react';
import { cardYearOptions, monthOptions } from '~/core/helpers/dateOptions';
import type { SelectOption } from '~/core/helpers/options';
import { formatMessage } from '~/messages/format';
import { labels } from '~/messages/labels';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { CardField } from '~/state/types/purchase';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { formField } from '~/widgets/fields/formField';
import { inputBoxStyle, selectBoxStyle } from '~/widgets/fields/paymentFieldStyles';
import { Icons } from '~/widgets/icons/Icons';
import { CardFieldPairGrid } from '~/widgets/layout/CardFieldPairGrid';
import { CardFieldsGrid } from '~/widgets/layout/CardFieldsGrid';
import { Text } from '~/widgets/Text';
import { Body2, Body3, CTA, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { Wording } from '~/widgets/Wording';
import { usePaymentSession } from './PaymentSession';
import { CARD_FIELD_IDS } from './sessionScript';
import type { SessionState } from './sessionState';

const FIELDS: Readonly<Record<CardField, { label: Message; errorId: string; autoComplete: string }>> = {
  cardNumber: { label: messages.cardNumber, errorId: 'cardNumberError', autoComplete: 'cc-number' },
  securityCode: { label: messages.cvv, errorId: 'cvvError', autoComplete: 'cc-csc' },
  expiryMonth: { label: messages.expiryMonth, errorId: 'expMonthError', autoComplete: 'cc-exp-month' },
  expiryYear: { label: messages.expiryYear, errorId: 'expYearError', autoComplete: 'cc-exp-year' },
};

const Block = styled('div')({
  position: 'relative',
  minWidth: 0,
  marginBottom: '0.5rem',
  'input, select': { fontFamily: theme.typography.defaultFontFamily },
});

const HelpButton = styled('button')({
  ...bareButton,
  position: 'absolute',
  top: '-13px',
  right: '-10px',
  width: '44px',
  height: '44px',
  padding: '11px',
  color: theme.primary,
});

/**
 * The controls have no name and no value: nothing in the app reads what the guest types into them. All of them, the
 * selects too, are read-only, because the gateway's script may refuse others.
 */
const controlProps = (field: CardField) => ({
  id: CARD_FIELD_IDS[field],
  readOnly: true,
  autoComplete: FIELDS[field].autoComplete,
  'aria-describedby': FIELDS[field].errorId,
});

const CardSelect = ({ field, options }: { field: CardField; options: readonly SelectOption[] }) => (
  <select {...controlProps(field)} defaultValue="" style={selectBoxStyle}>
    {options.map(({ label, value, disabled }) => (
      <option key={value} value={value} disabled={disabled}>
        {label}
      </option>
    ))}
  </select>
);

function Labeled({
  field,
  className,
  children,
}: {
  field: CardField;
  className?: string;
  children: ReactNode;
}) {
  const error = usePaymentSession().fieldErrors[field];
  return (
    <Block className={className}>
      <CTA component="label" htmlFor={CARD_FIELD_IDS[field]} display="block" fontSize="15px">
        <Text message={FIELDS[field].label} />
      </CTA>
      {children}
      {error && (
        <Body3 aria-hidden color="error" margin="0">
          {error}
        </Body3>
      )}
    </Block>
  );
}

const MessageLine = styled(Body2)({ '&&': { margin: '0 0 1rem', outline: 'none' } });

/**
 * The gateway may hear of the last card field only when the tap on the button leaves it. Then the card was complete, and
 * the page returns to the button once the gateway has said so.
 */
const returnToButton = (line: HTMLElement) => {
  const button = line.closest('form')?.querySelector('[type=submit]');
  return () => {
    if (line === document.activeElement) button?.scrollIntoView({ block: 'center' });
  };
};

/** A field of the form without a control, which shows what `validateCard` finds. */
const CardMessage = formField(
  ({ meta }) =>
    meta.touched &&
    meta.error && (
      <MessageLine ref={returnToButton} data-list-error tabIndex={-1} align="center" color="error">
        <Wording text={meta.error} />
      </MessageLine>
    ),
);

/**
 * The form's rule for the card. The gateway doesn't tell which of its fields are still empty, so one message stands for
 * all of them.
 */
export const validateCard = ({ readyToPurchase }: SessionState) =>
  readyToPurchase ? {} : { card: messages.cardDetailsIncomplete };

/** The four card fields, which the gateway of the surrounding payment session takes over. */
export function HostedCardFields() {
  const { fieldErrors, toggleCVVModal } = usePaymentSession();
  return (
    <div>
      <CardMessage<ReturnType<typeof validateCard>> name="card" />
      <div aria-live="assertive">
        {Object.entries(fieldErrors).map(([field, error]) => (
          <ScreenReaderOnly key={field} id={FIELDS[field as CardField].errorId}>
            {error}
          </ScreenReaderOnly>
        ))}
      </div>
      <CardFieldsGrid>
        <Labeled field="cardNumber" className="cardNumber">
          <input {...controlProps('cardNumber')} type="text" style={inputBoxStyle} />
        </Labeled>
        <Labeled field="securityCode" className="cvv">
          <input {...controlProps('securityCode')} type="password" style={inputBoxStyle} />
          <HelpButton type="button" aria-label={formatMessage(labels.cvvHelp)} onClick={toggleCVVModal}>
            <Icons.Faq />
          </HelpButton>
        </Labeled>
      </CardFieldsGrid>
      <CardFieldPairGrid>
        <Labeled field="expiryMonth">
          <CardSelect field="expiryMonth" options={monthOptions()} />
        </Labeled>
        <Labeled field="expiryYear">
          <CardSelect field="expiryYear" options={cardYearOptions()} />
        </Labeled>
      </CardFieldPairGrid>
    </div>
  );
}
