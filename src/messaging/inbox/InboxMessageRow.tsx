/*
 * Draws one message as a button with an unread mark, icon, title, body and time, and decides where
 * a tap leads. A tap first reports an unread message as read, then goes to the offer page, an
 * external handler for the link, or the inbox detail page. The row does not change its own look on
 * a tap: the unread style follows the message in the store.
 */
import { useDispatch } from 'react-redux';
import { messagesActions } from '~/core/actions/inbox';
import { navigatePush } from '~/core/actions/navigation';
import { INBOX_TYPE_MARKETING_OFFER } from '~/core/constants/inbox';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { CutText, cutTo } from '~/widgets/typography/CutText';
import { Body2, Body3, Body4, ScreenReaderOnly } from '~/widgets/typography/Typography';
import { type ListedMessage, timeOf } from './inboxDays';
import { INBOX_KINDS } from './kinds';

/**
 * The mark is always laid out in its 8px column and only its background changes, so read and
 * unread rows line up. On screens up to 340px wide the title takes a full row and the time moves
 * down beside the body.
 */
const Row = styled('button')<{ $isUnread: boolean }>(({ $isUnread }) => ({
  ...bareButton,
  display: 'grid',
  gridTemplate: '"mark icon title time" "mark icon body body" / 8px auto 1fr auto',
  alignItems: 'center',
  gap: '2px 0.625rem',
  width: '100%',
  padding: '0.875rem 1rem 0.875rem 0.625rem',
  borderBottom: `1px solid ${theme.dividerColor}`,
  color: theme.primary,
  overflowWrap: 'anywhere',
  textAlign: 'left',
  '&::before': {
    content: '""',
    gridArea: 'mark',
    height: '8px',
    borderRadius: '50%',
    background: $isUnread ? theme.unreadIconColor : 'none',
  },
  '& > svg': { gridArea: 'icon', width: 'clamp(20px, 7vw, 40px)', marginRight: '0.25rem' },
  '& > time': { gridArea: 'time' },
  '@media (max-width: 340px)': {
    gridTemplate: '"title title title title" "mark icon body time" / 8px auto 1fr auto',
  },
}));

const Title = styled(CutText)(cutTo(1));
const TitleLine = styled(Body2)({ gridArea: 'title' });
const BodyLines = styled(Body3)({ gridArea: 'body' });

const useOpenMessage = () => {
  const dispatch = useDispatch();
  const openLink = useLinkHandler();
  return (message: ListedMessage) => {
    const { link, read, shorex, type } = message;
    // Encoding keeps an id within one path segment: "b/c" becomes "b%2Fc". The read report below
    // gets the raw id, because its epic encodes the path itself.
    const id = encodeURIComponent(message.id);
    if (!read) dispatch(messagesActions.markMessageRead(message.id));
    if (type === INBOX_TYPE_MARKETING_OFFER) {
      // The offer route receives the message wrapped in an object, while the inbox route below
      // receives it bare, as InboxMessageDetail reads id straight from its route state.
      dispatch(navigatePush({ pathname: `/positivesurprises/${id}` as const, state: { message } }));
    } else if (shorex || typeof link !== 'string' || !openLink(link)) {
      // This is the fallback when no link was followed. openLink comes last in the condition
      // because calling it acts on the link, so a message with shorex set never reaches it. A link
      // that is an object also ends here, and the detail page can make a button of it.
      dispatch(navigatePush({ pathname: `/inbox/${id}` as const, state: message }));
    }
  };
};

export const InboxMessageRow = ({ message }: { message: ListedMessage }) => {
  const open = useOpenMessage();
  const { body, read, shorex, status, title, type } = message;
  const { icon, label } = INBOX_KINDS[type];
  const KindIcon = Icons[icon];
  // A message with shorex set is not marked unread, though opening it still reports it if read is
  // not set.
  const isUnread = !read && !shorex;
  return (
    <Row type="button" $isUnread={isUnread} onClick={() => open(message)}>
      {isUnread && (
        <ScreenReaderOnly component="span">
          <Text message={messages.unreadMessages} values={{ count: 1 }} />
        </ScreenReaderOnly>
      )}
      <KindIcon role="img" aria-hidden={false} aria-label={formatMessage(label)} />
      <TitleLine component="span" color="black" bold={isUnread}>
        <Title>
          {title} {status === 'EXPIRED' && formatMessage(messages.expiredInParenthesis)}
        </Title>
      </TitleLine>
      <BodyLines component="span" bold={isUnread}>
        <CutText>{body}</CutText>
      </BodyLines>
      <Body4 component="time">{timeOf(message)}</Body4>
    </Row>
  );
};
