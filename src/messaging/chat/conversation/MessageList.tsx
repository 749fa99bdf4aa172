/*
 * Shows the current conversation as bubbles, with a date above the first message of each day, and
 * keeps the newest message in view. The list reads the messages, the guest, the partner's name and
 * the ship's offset from the store, and turns each message into strings, numbers and booleans for
 * a memoized item. An item therefore renders again only when one of these values changes, not when
 * the same messages arrive as new objects. Scrolling needs an element with the id scroll-container
 * in the page.
 */
import { DateTime } from 'luxon';
import { memo, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { formatTime } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userInfoPrincipal } from '~/state/account/account';
import {
  chatConversationPartnerName,
  chatCurrentConversationMessages,
} from '~/state/messaging/conversations';
import { shipTimeZoneOffset } from '~/state/ship';
import type { ChatMessage } from '~/state/types/chat';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { PlainList } from '~/widgets/lists/PlainList';

const DAY_MS = 86_400_000;
const { body2, body4 } = theme.typography.mobile;

/**
 * The box is 7 pixels wide and begins 6 pixels outside the bubble, so one pixel overlaps and no
 * gap shows. The clip path leaves a triangle that points outwards at the bottom.
 */
const tail = (side: 'left' | 'right') => ({
  [side]: '-6px',
  clipPath: side === 'left' ? 'polygon(100% 0, 100% 100%, 0 100%)' : 'polygon(0 0, 100% 100%, 0 100%)',
});

/** The list styles its messages by class, because a styled component for each of a thousand is slow to render. */
const List = styled(PlainList)({
  width: '100%',
  maxWidth: '720px',
  margin: 'auto auto 0',
  padding: '0.5rem 1rem 0.75rem',
  contain: 'content',
  color: theme.black,
  fontFamily: theme.typography.defaultFontFamily,
  '& .day': {
    margin: '1rem 0 0.5rem',
    color: theme.textColorBody,
    fontSize: body4.size,
    textAlign: 'center',
  },
  '& .bubble': {
    position: 'relative',
    width: 'fit-content',
    maxWidth: '75%',
    marginTop: '0.5rem',
    padding: '0.5rem 0.75rem 0.375rem',
    fontSize: body2.size,
    lineHeight: 1.35,
    overflowWrap: 'anywhere',
    whiteSpace: 'pre-wrap',
    '&::after': {
      content: '""',
      position: 'absolute',
      bottom: 0,
      width: '7px',
      height: '10px',
      background: 'inherit',
    },
    '& time': { display: 'block', marginTop: '2px', fontSize: body4.size, opacity: 0.8, textAlign: 'right' },
  },
  '& .received': { background: theme.lightGray, borderRadius: '8px 8px 8px 0', '&::after': tail('left') },
  '& .sent': {
    marginLeft: 'auto',
    background: theme.primary,
    color: theme.white,
    borderRadius: '8px 8px 0 8px',
    '&::after': tail('right'),
  },
});

interface MessageItemProps {
  text: string;
  /** Milliseconds on the ship's wall clock. */
  shipTime: number;
  startsDay: boolean;
  isOwn: boolean;
  sentBy: string;
}

const ConversationMessageItem = memo(({ text, shipTime, startsDay, isOwn, sentBy }: MessageItemProps) => {
  // The ship's offset is already part of shipTime, so any zone but UTC would shift the time twice.
  const time = DateTime.fromMillis(shipTime, { zone: 'utc' });
  const label = formatMessage(messages.messageAria, {
    sentBy,
    encryptedMessage: text,
    ariaTime: time.toFormat('h:mm'),
  });
  return (
    <li>
      {startsDay && <p className="day">{time.toFormat('MMMM d')}</p>}
      <article className={isOwn ? 'bubble sent' : 'bubble received'} aria-label={label}>
        {text}
        <time>{formatTime(time)}</time>
      </article>
    </li>
  );
});

/**
 * Shows the newest message whenever messages are added, and when the keyboard or a growing message box takes room. After
 * an unlock, the app may read the same messages again while the guest is looking at older ones.
 */
const useScrollToBottom = (count: number) =>
  useLayoutEffect(() => {
    const container = document.getElementById('scroll-container');
    if (!container || count === 0) return;
    // An observer also calls back once when it begins to observe. That first call does the
    // scrolling after a new count; later ones follow a change in the container's size.
    const observer = new ResizeObserver(() => container.scrollTo(0, container.scrollHeight));
    observer.observe(container);
    return () => observer.disconnect();
  }, [count]);

export const MessageList = memo(() => {
  const shown = useSelector(chatCurrentConversationMessages);
  const principal = useSelector(userInfoPrincipal);
  const partnerName = useSelector(chatConversationPartnerName) ?? '';
  const offset = useSelector(shipTimeZoneOffset) ?? 0;
  const you = formatMessage(messages.you);
  // Numbers the days on the ship's clock: with an offset of two hours, 23:00 UTC on day 10 falls
  // on day 11. Without a message the result is undefined, so the first message differs from its
  // absent predecessor and gets a date.
  const dayOf = (message?: ChatMessage) => message && Math.floor((message.sentAt + offset) / DAY_MS);
  useScrollToBottom(shown.length);

  return (
    <List aria-live="polite">
      {shown.map((message, index) => (
        <ConversationMessageItem
          key={message.id}
          text={message.encryptedMessage}
          shipTime={message.sentAt + offset}
          startsDay={dayOf(message) !== dayOf(shown[index - 1])}
          isOwn={message.senderId === principal}
          sentBy={message.senderId === principal ? you : partnerName}
        />
      ))}
    </List>
  );
});
