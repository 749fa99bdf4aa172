/*
 * Supplies the visible pieces around the time grid: the treatment's card, the guest picker, the
 * overlap warning, the summary, and the spacing shared by the sideways-scrolling lists. The guest
 * picker is a form field that reads the party from the store and hands the picked member to the
 * form. The warning and the summary just show what the booking form has worked out and passed down
 * as props, so they hold no state that could fall behind it.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { plainName, titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoPartyPrecruise } from '~/state/account/account';
import type { PartyMember } from '~/state/types/party';
import type { PurchaseImage } from '~/state/types/purchase';
import type { SpaTreatment } from '~/state/types/spa';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { SelectableButtonList } from '~/widgets/button/SelectableButtonList';
import { Card } from '~/widgets/cards/Card';
import { formField } from '~/widgets/fields/formField';
import { useWindowSize } from '~/widgets/hooks/useWindowSize';
import { Price } from '~/widgets/info/Price';
import { Flex } from '~/widgets/layout/Flex';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { CutText } from '~/widgets/typography/CutText';
import { Body1, Body2, Body3, H5, Link } from '~/widgets/typography/Typography';
import { spaPath } from '../addresses';
import { durationText, SpaPicture } from '../parts';

const { size, content } = theme.spa.bookingCard;

/** Lets a sideways-scrolling list run to the edges of the screen. */
export const FullBleed = styled('div')({
  margin: '0 -1.5rem',
  // A tablet's wider spacing needs the page's right margin too, or the week's last day is cut off.
  [`@media ${theme.devices.tablet}`]: { marginRight: '-6rem' },
});

/** The space between the buttons of such a list. */
export const useButtonSpacing = () =>
  useWindowSize().width > Number.parseInt(theme.breakpoints.tablet, 10) ? '3rem' : '1.5rem';

export const SectionHeading = ({ children }: { children: string }) => (
  <Body1 component="h3" color="secondary" bold>
    {children}
  </Body1>
);

/**
 * The heights are minimums, so a card with longer text can grow instead of cutting it off.
 */
const Surface = styled(Card)({
  display: 'grid',
  gridTemplateColumns: '35% 65%',
  minHeight: size.mobile,
  [`@media ${theme.devices.tablet}`]: { minHeight: size.tablet },
});

/**
 * When the card is taller than its texts, the name stays at the top and the row with the duration
 * and the link goes to the bottom.
 */
const CardTexts = styled('div')({ display: 'grid', alignContent: 'space-between', padding: content.padding });

/**
 * The change link leaves for the catalog, since `spaPath` without segments gives `/spa`.
 */
export function SpaBookingTreatmentCard({
  treatment,
  image,
}: {
  treatment: SpaTreatment;
  image: PurchaseImage;
}) {
  const dispatch = useDispatch();
  return (
    <Surface raised>
      <SpaPicture $image={image} />
      <CardTexts>
        <H5 component="h2" margin="0">
          <CutText>{treatment.name}</CutText>
        </H5>
        <Flex alignItems="baseline" justifyContent="space-between" gap="0.25rem">
          <Body3>
            {treatment.duration && `${formatMessage(messages.duration)}: ${durationText(treatment)}`}
          </Body3>
          <Link
            component={AccessibleLink}
            fontSize="0.875rem"
            callback={() => dispatch(navigatePush(spaPath()))}
          >
            {formatMessage(messages.change)}
          </Link>
        </Flex>
      </CardTexts>
    </Surface>
  );
}

interface GuestPickerProps {
  /** The guest who is chosen: the signed-in one until another is picked. */
  guest?: PartyMember | null;
}

/**
 * The field's value is the whole party member, because the purchase and the summary need more than
 * an id. The highlight follows the `guest` prop and not the field's value, which is still null
 * while the signed-in guest stands in. Members are compared by `userID`, as that guest comes from
 * another selector and need not be the same object as the one in the party.
 */
export const SpaGuestPicker = formField<GuestPickerProps, PartyMember>(({ input, guest }) => {
  // The booking number in the heading is taken from the first member. With an empty party, nothing
  // follows the number sign and the list has no buttons.
  const party = useSelector(userInfoPartyPrecruise);
  const spacing = useButtonSpacing();
  return (
    <section>
      <SectionHeading>{`${formatMessage(messages.selectGuestFromBooking)} #${party[0]?.bookingNumber ?? ''}`}</SectionHeading>
      <FullBleed>
        <SelectableButtonList
          data={party}
          uniqueProp="userID"
          spaceBetweenItems={spacing}
          buttonProps={{ buttonWidth: '150px' }}
          isSelected={({ item }) => item.userID === guest?.userID}
          onSelection={(_event, { item }) => input.onChange(item)}
          renderItem={({ item }) => titleCase(plainName(item))}
        />
      </FullBleed>
    </section>
  );
});

/**
 * The booking form mounts this only while there is a conflict, so the alert role has it read out
 * as it appears. The short copy in the phone bar is hidden from screen readers, which would
 * otherwise meet the same text twice.
 */
export const OverlappingTreatmentWarning = ({ name }: { name: string | undefined }) => (
  <div role="alert">
    <Body1 component="h3" color="error" textTransform="uppercase" bold>
      {formatMessage(messages.overlappingTreatmentHeader)}
    </Body1>
    <Body2 color="error">{formatMessage(messages.overlappingTreatmentSubheader)}:</Body2>
    <Body2 bold margin="0.5rem 0">
      {name}
    </Body2>
    <Body3>{formatMessage(messages.overlappingTreatmentBody)}</Body3>
  </div>
);

/**
 * Browsers indent a `dd` by default, which would push the values out of the second column's edge.
 * `pre` keeps a long name on one line.
 */
const Summary = styled(Body3)({
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: '0.25rem 0',
  width: '200px',
  '& dd': { margin: 0, fontWeight: 700, whiteSpace: 'pre' },
});

/**
 * Until a slot is chosen the price arrives as undefined and the total shows 0. The default does
 * not cover null. Without a guest the name's cell stays empty, so the rows keep their places.
 */
export const SpaBookingSummary = ({ guest, price = 0 }: { guest?: PartyMember | null; price?: number }) => (
  <Summary component="dl" fontSize="15px">
    <dt>{formatMessage(messages.guest)}:</dt>
    <dd>{guest && plainName(guest)}</dd>
    <dt>{formatMessage(messages.totalUSD)}:</dt>
    <dd>
      <Price price={price} />
    </dd>
  </Summary>
);
