/*
 * Turns an account record into the texts of the profile card and adds a help line that the guest
 * can open below it. The loyalty level comes from the account first and from the ship's party
 * record second.
 */
import { formatDate } from '~/core/helpers/dates';
import { plainName } from '~/core/helpers/text';
import { fleet } from '~/data/fleet';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { UserDetails } from '~/state/types/account';
import type { PartyMember } from '~/state/types/party';
import { ProfileCard } from '~/widgets/cards/ProfileCard';
import { useToggle } from '~/widgets/hooks/useToggle';
import { MailLink } from '~/widgets/links/MailLink';
import { Text } from '~/widgets/Text';
import { Body2 } from '~/widgets/typography/Typography';
import { getLoyaltyTierLabel, normalizeLoyaltyTier } from './loyalty';

const ProfileInfoHelp = () => (
  <Body2 align="center" italic margin="0 0 1rem">
    <Text
      message={messages.contactInfoIncorrect}
      values={{
        email: <MailLink address={fleet.emails.loyalty} subject={formatMessage(messages.emailSubject)} />,
      }}
    />
  </Body2>
);

interface ProfileCardContainerProps {
  user: UserDetails;
  /** The guest as the ship knows them. Their loyalty level is the fallback when the account has none. */
  currentUserData?: PartyMember | null;
}

/** The card of the signed-in guest, or of the guest whom a crew member has chosen. */
export const ProfileCardContainer = ({ user, currentUserData }: ProfileCardContainerProps) => {
  // The card receives the flag and the toggle, while the help text itself is rendered after the
  // card by this component.
  const [isHelpOpen, toggleHelp] = useToggle<void>();
  // May be a code or a readable text. 'FOUR_STAR_CORVEL' is looked up as 'Four Star Corvel' and
  // shortened to '4 Star Corvel'; a text that is no known code is shortened as it stands.
  // 'NEW_MEMBER' ends as '', just like a missing level, so the party record is asked next. There
  // an unknown code gives '', because that lookup has no raw text to fall back on.
  const level = user.loyaltyLevel ?? '';
  return (
    <>
      <ProfileCard
        guestname={plainName(user)}
        birthDate={formatDate(user.birthDate)}
        birthDateLabel={formatMessage(messages.dob)}
        userId={user.corvelId}
        userIdLabel={formatMessage(messages.userID)}
        loyaltyLevel={
          normalizeLoyaltyTier(getLoyaltyTierLabel(level) || level) ||
          normalizeLoyaltyTier(getLoyaltyTierLabel(currentUserData?.loyaltyLevel ?? ''))
        }
        loyaltyLevelLabel={formatMessage(messages.loyaltyLevel)}
        profileInfoHelpIsOpen={isHelpOpen}
        toggleProfileInfoHelp={toggleHelp}
      />
      {isHelpOpen && <ProfileInfoHelp />}
    </>
  );
};
