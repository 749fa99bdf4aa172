/*
 * Offers the ways to pay for a guest who has nothing on file: under another guest's payer, by
 * card, or with cash or a prepaid card. Picking a payer is saved at once through an action. Card
 * and cash are just reported to the parent, which holds the choice and opens the matching form.
 * The deposit shown beside the choice follows from the length of the trip.
 */
import { useDispatch, useSelector } from 'react-redux';
import { setCoveredPassengerAction } from '~/core/actions/checkin';
import { navigatePush } from '~/core/actions/navigation';
import { formatFullName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { olciCheckin, olciCheckinPayers } from '~/state/checkin/checkin';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { ButtonGroup } from '~/widgets/button/ButtonGroup';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Select } from '~/widgets/fields/Select';
import { Icons } from '~/widgets/icons/Icons';
import { Price } from '~/widgets/info/Price';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { stepPath } from '../paths';
import { depositAmount } from './values';

/**
 * These values are also the keys of CHOSEN_FORMS in PaymentMethodStep. A further kind needs an
 * entry there and in CHOICES, and a form to open.
 */
export type PaymentForm = 'creditcard' | 'prepaid';

const PickerBox = styled('div')({
  padding: '0.5rem 1rem',
  border: `1px solid ${theme.primary}`,
  borderRadius: '4px',
});

/** Lets another guest's payer cover this guest. It shows once somebody has a card, and then lists every payer. */
export const CopyPaymentMethodPicker = ({ guestIndex }: { guestIndex: number }) => {
  const dispatch = useDispatch();
  const payers = useSelector(olciCheckinPayers);
  // Payers who all pay cash do not bring up the picker, and neither does an empty list. The hooks
  // stand above this return because React needs the same hooks on each render.
  if (!payers.some(payer => payer.creditCardLastFour)) return null;
  const options = payers.map(({ firstName, lastName, idCheckinPayer = '' }) => ({
    value: idCheckinPayer,
    title: formatFullName({ firstName, lastName }),
  }));
  // The value stays empty, so the select keeps showing its disabled prompt. The pick itself lives
  // in the store, and once it is there the step shows the summary instead. A select returns text,
  // so '42' is turned into 42 before it is dispatched.
  return (
    <div>
      <PickerBox>
        <Body2 aria-hidden align="center" color="secondary" margin="0.5rem 0 0">
          <Text message={messages.copyPaymentMethod} />
        </Body2>
        <Select
          showLabel={false}
          label={formatMessage(messages.copyPaymentMethod)}
          value=""
          options={[{ value: '', title: formatMessage(messages.select), disabled: true }, ...options]}
          onChange={({ target }) => dispatch(setCoveredPassengerAction(guestIndex, Number(target.value)))}
        />
      </PickerBox>
      <Body2 align="center" margin="1.25rem 0 0">
        <Text message={messages.preferredPaymentMethod} />
      </Body2>
    </div>
  );
};

/**
 * Makes the two buttons look like one control. The second drops its left border, so the shared
 * edge is 1px wide and not 2px. The white background depends on the aria-pressed attribute that
 * PaymentChoice sets.
 */
const ChoiceButtons = styled(ButtonGroup)({
  '& button': {
    minHeight: '48px',
    padding: '4px 8px',
    border: `1px solid ${theme.primary}`,
    boxShadow: 'none',
  },
  // In VOQ a secondary button is filled too, which would hide the choice.
  '& button[aria-pressed=false]': { background: theme.white, color: theme.primary },
  '& button:first-of-type': { borderRadius: '4px 0 0 4px' },
  '& button:last-of-type': { borderLeft: 0, borderRadius: '0 4px 4px 0' },
});

const DepositLine = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginTop: '1.25rem',
});

/**
 * The negative margin equals the padding, so the icon lines up with the right edge of the line
 * while the area to tap stays 45px wide.
 */
const InfoButton = styled('button')({
  ...bareButton,
  flex: '0 0 45px',
  height: '45px',
  marginRight: '-10px',
  padding: '10px',
  color: theme.primary,
});

const CHOICES = [
  ['creditcard', messages.creditCard],
  ['prepaid', messages.cashPrepaidCard],
] as const;

interface PaymentChoiceProps {
  guestIndex: number;
  /**
   * Undefined until the guest taps a button, and then neither button is pressed.
   */
  choice?: PaymentForm;
  onChoose(choice: PaymentForm): void;
}

/** The choice between card and cash, and the deposit that goes with it. */
export const PaymentChoice = ({ guestIndex, choice, onChoose }: PaymentChoiceProps) => {
  const dispatch = useDispatch();
  // An element and not a string, so that the price keeps its own markup inside the sentence.
  const totalCost = <Price price={depositAmount(useSelector(olciCheckin).tripDays)} />;
  // Before a choice is made, the prepaid wording is shown.
  const deposit =
    choice === 'creditcard'
      ? messages.preauthorizedCardPaymentCredit
      : messages.preauthorizedCardPaymentPrepaid;
  // The step renders this inside its own form, so the buttons need type="button". As submit
  // buttons, the default, they would send that form and take the guest to the list.
  return (
    <div>
      <ChoiceButtons>
        {CHOICES.map(([value, label]) => (
          <Button
            key={value}
            type="button"
            kind={choice === value ? BUTTON_KINDS.PRIMARY_CTA : BUTTON_KINDS.SECONDARY_CTA}
            buttonWidth="100%"
            aria-pressed={choice === value}
            onClick={() => onChoose(value)}
          >
            <Text message={label} />
          </Button>
        ))}
      </ChoiceButtons>
      <DepositLine>
        <Body2>
          <Text message={deposit} values={{ totalCost }} />
        </Body2>
        <InfoButton
          type="button"
          aria-label={formatMessage(messages.onboardAccountsInfoIcon)}
          onClick={() => dispatch(navigatePush(stepPath(guestIndex, 'onboardAccounts')))}
        >
          <Icons.About />
        </InfoButton>
      </DepositLine>
    </div>
  );
};
