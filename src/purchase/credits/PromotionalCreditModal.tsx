/*
 * Shows the dining and excursion credits of a travelling party in a modal, with one block for each
 * member who was granted some. The party comes from the store, and each block subtracts that
 * member's own cart items through the helpers in creditsLeft, so the figures follow the cart while
 * the modal is open. Two optional buttons lead on to the places where credits can be spent.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { formatPrice } from '~/core/helpers/numbers';
import { formatFullName } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { userInfoPartyPrecruise } from '~/state/account/account';
import { cruiseCartGuestExcursionItems, cruiseCartItems } from '~/state/purchase/cart';
import type { PartyMember } from '~/state/types/party';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { ResponsiveModal } from '~/widgets/dialogs/ResponsiveModal';
import { IconPrimary } from '~/widgets/icons/Icon';
import { Icons } from '~/widgets/icons/Icons';
import { Stack } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body1, Body3, H3 } from '~/widgets/typography/Typography';
import { LabeledLine } from '../LabeledLine';
import { diningCreditsLeft, excursionCreditLeft } from './creditsLeft';

const Column = styled('div')({ display: 'grid', gap: '1rem', padding: '4px' });
const Heading = styled(H3)({ display: 'grid', justifyItems: 'center', gap: '0.25rem' });

/**
 * Dispatches navigateReplace, unlike the buttons of the confirmation screen, which dispatch
 * navigatePush.
 */
const PromoActionButton = ({ label, to }: { label: Message; to: string }) => {
  const dispatch = useDispatch();
  return (
    <Button
      type="button"
      kind={BUTTON_KINDS.PRIMARY_CTA}
      buttonWidth="100%"
      onClick={() => dispatch(navigateReplace(to))}
    >
      <Text message={label} />
    </Button>
  );
};

/**
 * The granted amounts decide whether a line appears, and the net amounts are what it says. A
 * member granted 2 dining credits with both in the cart therefore still sees the line, with 0
 * available.
 */
function MemberCredits({ member }: { member: PartyMember }) {
  const { firstName, lastName, diningCount, totalShxDollarAmountLeft } = member;
  // Both selectors run before any condition, because hooks must be called in the same order on
  // each render even when a line is not shown.
  const credits = diningCreditsLeft(member, useSelector(cruiseCartItems));
  const dollars = excursionCreditLeft(member, useSelector(cruiseCartGuestExcursionItems));
  return (
    <Stack $gap="0.25rem">
      <Body1 component="h2" tabIndex={0} bold>
        {formatFullName({ firstName, lastName })}
      </Body1>
      {Boolean(diningCount) && (
        <LabeledLine label={messages.complimentaryDining}>
          <Text message={messages.creditAvailable} values={{ number: credits }} />
        </LabeledLine>
      )}
      {Boolean(totalShxDollarAmountLeft) && (
        <LabeledLine label={messages.kvtToursTitle}>
          <Text message={messages.amountAvailable} values={{ number: formatPrice(dollars) }} />
        </LabeledLine>
      )}
    </Stack>
  );
}

interface PromotionalCreditModalProps {
  /** Adds the buttons that lead to dining and to the excursions. */
  actionAvailable: boolean;
  /**
   * The parent must stop rendering the modal in response, since isOpen is fixed to true and there
   * is no closed state inside.
   */
  onClose(): void;
}

/** Lists what each member of the party has left, net of the cart. It is open for as long as it is rendered. */
export function PromotionalCreditModal({ actionAvailable, onClose }: PromotionalCreditModalProps) {
  // Members are listed by diningCount and totalShxDollarAmountLeft, whereas the note marked with
  // an asterisk depends on shorexCount, a separate field.
  const party = useSelector(userInfoPartyPrecruise);
  // Serves both as the visible heading and as the label of the dialog.
  const title = formatMessage(messages.promotionalCredit);
  return (
    <ResponsiveModal isOpen className="promotions_modal" contentLabel={title} onButtonPress={onClose}>
      <Column>
        <Heading component="h1" tabIndex={0}>
          <IconPrimary IconComponent={<Icons.FutureCruiseCredit />} square />
          {title}
        </Heading>
        {party
          .filter(({ diningCount, totalShxDollarAmountLeft }) => diningCount || totalShxDollarAmountLeft)
          .map(member => (
            <MemberCredits key={member.userID} member={member} />
          ))}
        {party.some(({ shorexCount }) => shorexCount) && (
          <Body3>
            *<Text message={messages.orvellePromoApplied} />
          </Body3>
        )}
        {actionAvailable && (
          <>
            <PromoActionButton label={messages.bookDining} to="/diningAndDrinks" />
            <PromoActionButton label={messages.bookShoreExcursion} to="/shorex" />
          </>
        )}
      </Column>
    </ResponsiveModal>
  );
}
