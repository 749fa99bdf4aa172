/*
 * Shows a booking's tickets in a full-screen modal, as a carousel with page dots. The frame
 * chooses among three views: the cards if there are any, else the loading overlay during a
 * request, else a message that there is no data. TicketCarousel holds the chosen page and is
 * mounted only when there is a ticket to show. The back button and the modal's own request to
 * close lead to the same navigation.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigateBack } from '~/core/actions/navigation';
import { joinTexts } from '~/core/helpers/text';
import { TICKET_BACKGROUNDS } from '~/data/screenImages';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { Carousel } from '~/widgets/carousel/Carousel';
import { PaginationDots } from '~/widgets/carousel/PaginationDots';
import { BaseModal } from '~/widgets/dialogs/BaseModal';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Icons } from '~/widgets/icons/Icons';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { Text } from '~/widgets/Text';
import { Body1, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { type GuestTicket, TicketCard, type TicketHeader } from './TicketCard';

/**
 * Content scrolls downwards but is cut off sideways. The padding keeps it inside the safe area,
 * while the background still reaches the edges; white shows until the image has loaded.
 */
const Frame = styled(BaseModal)({
  '& > .Modal': {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden auto',
    padding: `${SAFE_AREA.top} ${SAFE_AREA.right} ${SAFE_AREA.bottom} ${SAFE_AREA.left}`,
    background: `${coveringImage(TICKET_BACKGROUNDS.TicketTallBG)} ${theme.white}`,
  },
});

/** Above the loading overlay, so that the guest can leave while a request hangs. */
const BackButton = styled(Button)({
  '&&': { display: 'block', position: 'relative', zIndex: 101, padding: '1rem 1.5rem', color: theme.primary },
});

interface TicketsProps {
  header: TicketHeader;
  /** One for each guest. */
  tickets: readonly GuestTicket[];
  /**
   * One handler serves all the cards, since the terms do not differ by guest.
   */
  onOpenTerms?(): void;
}

const TicketCarousel = ({ header, tickets, onOpenTerms }: TicketsProps) => {
  // Counts from 0, whereas the dots, the spoken line and the ticket numbers count from 1.
  const [chosen, setChosen] = useState(0);
  // A refresh can shorten the list. If index 2 was chosen and two tickets remain, min(2, 1) shows
  // the second one. An empty list would give -1, so this component must not be mounted without
  // tickets.
  const current = Math.min(chosen, tickets.length - 1);
  // Points to the hidden line with the page number. Its tabIndex of -1 lets code focus it without
  // adding a stop to the Tab order, and preventScroll keeps the view still when the focus moves.
  const position = useRef<HTMLElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: Screen readers announce the line for each new page.
  useEffect(() => position.current?.focus({ preventScroll: true }), [current]);

  return (
    <>
      <ScreenReaderOnly ref={position} tabIndex={-1}>
        <Text message={messages.currentTicket} values={{ current: current + 1, total: tickets.length }} />
      </ScreenReaderOnly>
      <Carousel index={current} onIndexChange={setChosen}>
        {tickets.map((ticket, index) => (
          <TicketCard
            // biome-ignore lint/suspicious/noArrayIndexKey: A ticket is known by its number.
            key={index}
            {...ticket}
            header={header}
            ticketNumber={index + 1}
            onOpenTerms={onOpenTerms}
          />
        ))}
      </Carousel>
      <PaginationDots count={tickets.length} page={current + 1} onChange={page => setChosen(page - 1)} />
    </>
  );
};

interface TicketScreenFrameProps extends TicketsProps {
  /** What the tickets are for, in the screen's title. */
  item: Message;
  /**
   * A screen that makes no request leaves this out, and an empty list then brings up the message
   * at once.
   */
  isLoading?: boolean;
  /**
   * Rendered inside the modal after the cards, as the excursion screen does with its terms drawer.
   */
  children?: ReactNode;
}

/** The full-screen view of a booking's tickets, one card for each guest. */
export const TicketScreenFrame = ({
  item,
  isLoading,
  children,
  ...carouselProps
}: TicketScreenFrameProps) => {
  const dispatch = useDispatch();
  const { header, tickets } = carouselProps;
  const kind = formatMessage(messages.ticketItem, { item: formatMessage(item) });
  // Serves both as the page title and as the modal's label.
  const title = joinTexts(', ', header.date, header.title, header.location, kind);
  // Tickets at hand take precedence over loading, so a refresh in the background does not cover
  // them.
  const hasTickets = tickets.length > 0;
  const goBack = () => dispatch(navigateBack());
  usePageTitle(title);

  // The modal has no closed state here; it disappears when the navigation unmounts the screen.
  return (
    <Frame isOpen contentLabel={title} onRequestClose={goBack}>
      <LoadingOverlay display={isLoading && !hasTickets} />
      <BackButton
        kind={BUTTON_KINDS.ICON}
        type="button"
        aria-label={formatMessage(messages.goBack)}
        onClick={goBack}
      >
        <Icons.BackArrow width={24} />
      </BackButton>
      {hasTickets && <TicketCarousel {...carouselProps} />}
      {!hasTickets && !isLoading && (
        <Body1 align="center" margin="3rem 1.5rem">
          <Text message={messages.noTicketData} />
        </Body1>
      )}
      {children}
    </Frame>
  );
};
