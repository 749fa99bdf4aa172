/*
 * Shows a guest's picture, name and personal data in a card, with a button for the help on this
 * data. The picture is taken out of the flow and raised over the top edge, and the name's margin
 * makes up for it; both read the same theme offsets. Whether the help is open is the caller's
 * state, so a press only calls back and the button changes with the next props.
 */
import type { ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { IconLightGrey, IconTertiary } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { FormGrid } from '../layout/FormGrid';
import { RightAlignedBlock } from '../page/RightAlignedBlock';
import { LabelValue } from '../typography/LabelValue';
import { H1 } from '../typography/Typography';
import { Card } from './Card';

const { size, profileCardOffset: offset } = theme.icons;

/**
 * The overflow must stay visible, or the part of the avatar above the top edge would be cut off.
 */
const Surface = styled(Card)({
  overflow: 'visible',
  margin: '1rem 0',
  padding: '1rem',
  textAlign: 'center',
});

/**
 * The minus sign is put in front of the offset's text, so an offset of 3rem gives a top of -3rem.
 * The theme's offsets must therefore be lengths without a sign of their own.
 */
const avatarAt = (screen: keyof typeof size) => ({
  width: size[screen],
  height: size[screen],
  top: `-${offset[screen]}`,
});

/** The avatar's upper half extends above the card. */
const Avatar = styled('div')({
  position: 'absolute',
  left: '50%',
  transform: 'translateX(-50%)',
  background: theme.white,
  borderRadius: '50%',
  filter: 'drop-shadow(0 0 8px rgba(0, 0, 0, 0.3))',
  ...avatarAt('mobile'),
  [`@media ${theme.devices.tablet}`]: avatarAt('tablet'),
  [`@media ${theme.devices.desktop}`]: avatarAt('desktop'),
});

/**
 * The avatar takes up no room itself, so the top margin, which follows its offset at each screen
 * size, keeps the name clear of it. A long name without spaces breaks anywhere instead of widening
 * the card.
 */
const Name = styled('div')({
  overflowWrap: 'anywhere',
  margin: `${offset.mobile} 0`,
  [`@media ${theme.devices.tablet}`]: { margin: `${offset.tablet} 0` },
  [`@media ${theme.devices.desktop}`]: { margin: `${offset.desktop} 0` },
});

/**
 * Reaches from the first grid line to the last, whatever the number of columns.
 */
const WholeRow = styled('div')({ [`@media ${theme.devices.tablet}`]: { gridColumn: '1 / -1' } });

interface ProfileCardProps {
  guestname: ReactNode;
  birthDate: ReactNode;
  birthDateLabel: ReactNode;
  userId: ReactNode;
  userIdLabel: ReactNode;
  /**
   * Without a level the whole row is left out, its label included.
   */
  loyaltyLevel?: ReactNode;
  loyaltyLevelLabel?: ReactNode;
  profileInfoHelpIsOpen: boolean;
  toggleProfileInfoHelp(): void;
}

export const ProfileCard = ({ profileInfoHelpIsOpen, toggleProfileInfoHelp, ...guest }: ProfileCardProps) => {
  // The label depends on whether the help is open now. It is both name and tooltip of the button,
  // whose icon is hidden from screen readers.
  const helpLabel = formatMessage(
    profileInfoHelpIsOpen ? messages.toggleProfileInfoHelpClosed : messages.toggleProfileInfoHelpOpen,
  );
  return (
    <Surface>
      <Avatar>
        <IconTertiary
          IconComponent={<Icons.UserCircle />}
          width="100%"
          height="100%"
          label="User icon"
          srOnly
        />
      </Avatar>
      <Name>
        <H1 component="h2" margin="0">
          {guest.guestname}
        </H1>
      </Name>
      <FormGrid>
        <LabelValue label={guest.birthDateLabel} value={guest.birthDate} />
        <LabelValue label={guest.userIdLabel} value={guest.userId} />
        {guest.loyaltyLevel && (
          <WholeRow>
            <LabelValue label={guest.loyaltyLevelLabel} value={guest.loyaltyLevel} />
          </WholeRow>
        )}
      </FormGrid>
      <RightAlignedBlock>
        <Button
          kind={BUTTON_KINDS.ICON}
          type="button"
          aria-expanded={profileInfoHelpIsOpen}
          aria-label={helpLabel}
          title={helpLabel}
          onClick={toggleProfileInfoHelp}
        >
          <IconLightGrey IconComponent={<Icons.FAQ2 />} width={20} height={20} aria-hidden />
        </Button>
      </RightAlignedBlock>
    </Surface>
  );
};
