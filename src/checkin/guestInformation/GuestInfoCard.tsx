/*
 * Renders a read-only summary of one guest: the joined name with a help tooltip beside it, then
 * four labelled details. The card takes all its data from props. Only the tooltip keeps refs,
 * through which the button toggles it and an observer closes it.
 */
import { useEffect, useRef } from 'react';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { CheckInGuest } from '~/state/types/checkIn';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { InteractiveTooltip, type InteractiveTooltipHandle } from '~/widgets/tooltips/InteractiveTooltip';
import { H3 } from '~/widgets/typography/Typography';
import { Detail, DetailsCard } from '../shell/DetailsCard';
import { hasNoMiddleName } from './values';

const HelpButton = styled('button')({
  ...bareButton,
  justifySelf: 'end',
  width: '44px',
  height: '44px',
  margin: '-10px',
  padding: '10px',
  color: theme.primary,
});

/** The tooltip closes when its button scrolls into or out of view. */
const Help = () => {
  // The tooltip is driven through its handle, so this component keeps no open state and does not
  // re-render when it toggles.
  const tooltip = useRef<InteractiveTooltipHandle>(null);
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    // The margin makes the observed area 80px larger on each side. The callback also runs once
    // soon after observing starts, so it has to be harmless while the tooltip is closed.
    const observer = new IntersectionObserver(() => tooltip.current?.close(), { rootMargin: '80px' });
    if (button.current) observer.observe(button.current);
    return () => observer.disconnect();
  }, []);
  return (
    <InteractiveTooltip ref={tooltip} placement="left" title={formatMessage(messages.guestInfoHelp)}>
      <HelpButton
        ref={button}
        type="button"
        aria-label={formatMessage(messages.guestInfoHelpButton)}
        onClick={() => tooltip.current?.toggle()}
      >
        <Icons.About />
      </HelpButton>
    </InteractiveTooltip>
  );
};

/** What the cruise line holds about a guest and the guest cannot change. */
export const GuestInfoCard = ({ bookingId, guest }: { bookingId?: string; guest: CheckInGuest }) => {
  // A middle name stored as "NMN", in any case, puts `false` in this slot. The filter drops it
  // along with missing names, so "ANN", "nmn", "LEE" joins to "ANN LEE" without a double space.
  const names = [guest.firstName, !hasNoMiddleName(guest) && guest.middleName, guest.lastName];
  return (
    <DetailsCard>
      <H3 margin="0">{titleCase(names.filter(Boolean).join(' '))}</H3>
      <Help />
      <Detail label={messages.userID}>{guest.pastGuestNumber}</Detail>
      <Detail label={messages.bookingID} align="right">
        {bookingId}
      </Detail>
      <Detail label={messages.gender}>{titleCase(guest.gender?.description ?? '')}</Detail>
      <Detail label={messages.guestInfoBirthdate} align="right">
        <Text message={guest.birthDate?.birthdateOnFile ? messages.onFile : messages.notOnFile} />
      </Detail>
    </DetailsCard>
  );
};
