/*
 * Takes the text of a message and sends it to the partner of the current conversation. The text
 * stays in the box until the state reports that it was sent, so a failed message is not lost and
 * the guest can go on typing. For a blocked partner, pressing send opens the question whether to
 * unblock, and after a yes the text goes out as soon as the block is gone.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  chatInputBoxCleared,
  setChatContactAction,
  setSelectedContact,
  startSendMessage,
} from '~/core/actions/chat';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { chatClearInputBox } from '~/state/messaging/chat';
import {
  chatConversationPartner,
  chatConversationPartnerIsBlocked,
  chatIsSendingToPartner,
} from '~/state/messaging/conversations';
import { SAFE_AREA } from '~/theme/safeArea';
import { keyframes, styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { AutoSizeTextArea } from '~/widgets/fields/AutoSizeTextArea';
import { Text } from '~/widgets/Text';
import { Body3 } from '~/widgets/typography/Typography';
import { ContactActionDialog } from '../ContactActionDialog';
import { useKeyboardInset } from './useKeyboardInset';

const Panel = styled('div')({
  background: theme.sectionBackground,
  borderTop: `1px solid ${theme.dividerColor}`,
  padding: `0 ${SAFE_AREA.right} 0 ${SAFE_AREA.left}`,
  // Without home V2 there is no tab bar below the input, so the input needs the safe-area padding.
  '&:last-child': { paddingBottom: SAFE_AREA.bottom },
});

/**
 * The input grows up to 30% of the screen height and scrolls beyond that. The important mark is
 * there to win over an inline overflow style, and a textarea hidden with aria-hidden is left out.
 */
const InputBar = styled('div')({
  display: 'grid',
  gridTemplateColumns: '4fr minmax(65px, 1fr)',
  alignItems: 'end',
  maxWidth: '720px',
  margin: '0 auto',
  padding: '0.5rem 0 0.5rem 0.75rem',
  '& textarea': { maxHeight: '30dvh' },
  '&& textarea:not([aria-hidden])': { overflowY: 'auto !important' as 'auto' },
});

const SendButton = styled(Button)({
  display: 'grid',
  placeItems: 'center',
  '&&': { minHeight: '46px', padding: 0 },
  fontWeight: 700,
});

const Running = styled('span')({
  width: '20px',
  height: '20px',
  border: '2px solid currentColor',
  borderTopColor: 'transparent',
  borderRadius: '50%',
  animation: `${keyframes({ to: { transform: 'rotate(1turn)' } })} 0.8s linear infinite`,
});

const MessageBox = ({ partner }: { partner: string }) => {
  const dispatch = useDispatch();
  const isBlocked = useSelector(chatConversationPartnerIsBlocked);
  const isSending = useSelector(chatIsSendingToPartner);
  const wasSent = useSelector(chatClearInputBox);
  const [text, setText] = useState('');
  /** The text that is being sent, while the input still contains it. */
  const sentText = useRef('');
  // Set by the answer in the dialog and read when the block ends. It is a ref because a change of
  // it needs no new drawing.
  const sendsWhenUnblocked = useRef(false);
  const panel = useRef<HTMLDivElement>(null);
  const keyboardInset = useKeyboardInset(panel);

  const type = (typed: string) => {
    // Once the input no longer contains the sent text, there is nothing left to remove later.
    // While "Hello" is being sent, "Hello you" keeps it, but "Hell" drops it.
    if (!typed.includes(sentText.current)) sentText.current = '';
    setText(typed);
  };

  const send = () => {
    // Only one message is under way at a time, so sentText cannot be overwritten by a second one.
    if (!text || isSending) return;
    // The text stays in the box while the dialog asks, ready for a send after the unblocking.
    if (isBlocked) {
      dispatch(setSelectedContact(partner));
      dispatch(setChatContactAction('UNBLOCK'));
      return;
    }
    sentText.current = text;
    dispatch(startSendMessage(partner, text));
  };

  // The flag must become false again before the next message can start this effect, so the last
  // step reports that the box has been cleared.
  useEffect(() => {
    if (!wasSent) return;
    const sent = sentText.current;
    sentText.current = '';
    // Works on the newest text, not on the one at the time of sending: if "Hello" was sent and the
    // box now has "Hello you", " you" remains. An empty sent text removes nothing.
    setText(typed => typed.replace(sent, ''));
    dispatch(chatInputBoxCleared());
  }, [dispatch, wasSent]);

  // An effect event sees the current text without being a dependency on it; otherwise the effect
  // below would run on each keystroke. The flag is reset in either case, so one yes sends at most
  // once.
  const sendWaitingText = useEffectEvent(() => {
    if (sendsWhenUnblocked.current) send();
    sendsWhenUnblocked.current = false;
  });
  // This also runs when the box first appears for a partner who is not blocked, but the flag is
  // still false then.
  useEffect(() => {
    if (!isBlocked) sendWaitingText();
  }, [isBlocked]);

  return (
    <Panel ref={panel} style={keyboardInset ? { paddingBottom: keyboardInset } : undefined}>
      {isBlocked && (
        <Body3 color="error" align="center" margin="0.5rem 0.75rem 0">
          <Text message={messages.messageBlockedContact} />
        </Body3>
      )}
      <InputBar>
        <AutoSizeTextArea
          aria-label={formatMessage(messages.chatMessageInputLabel)}
          value={text}
          onChange={({ target }) => type(target.value)}
        />
        <SendButton
          type="button"
          kind={BUTTON_KINDS.MODEST}
          buttonWidth="100%"
          normalCase
          aria-label={formatMessage(messages.send)}
          aria-busy={isSending}
          // The box keeps the focus, so that the keyboard stays open.
          onMouseDown={event => event.preventDefault()}
          onClick={send}
        >
          {isSending ? <Running /> : <Text message={messages.send} />}
        </SendButton>
      </InputBar>
      <ContactActionDialog
        onAnswer={isConfirmed => {
          // Sending right here would only end at the check for a blocked partner again, so a yes
          // is remembered until the state shows the unblocking.
          sendsWhenUnblocked.current = isConfirmed;
        }}
      />
    </Panel>
  );
};

/** Each partner gets a new box, so that a text typed for one guest never goes to another. */
export const ChatMessageInput = () => {
  const partner = useSelector(chatConversationPartner);
  return partner && <MessageBox key={partner} partner={partner} />;
};
