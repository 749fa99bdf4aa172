/*
 * Lets the guest pick one conversation, confirm in a dialog and delete it. The choice and the open
 * question are local state, while the deletion runs through the store: the dialog dispatches the
 * action, a waiting flag shows the overlay, and success sets the chat mode back to SELECT, which
 * makes the landing page replace this screen. After a failure the mode stays, so the screen
 * remains for another try.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { startLeaveConversation } from '~/core/actions/chat';
import { CHAT_MODES } from '~/core/constants/chat';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { chatMode } from '~/state/messaging/chat';
import { convoListWithName } from '~/state/messaging/conversations';
import type { NamedConversation } from '~/state/types/chat';
import { isWaitingFor } from '~/state/waiting';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { PageBody } from '~/widgets/page/PageBody';
import { Text } from '~/widgets/Text';
import { ChatList } from '../ChatListItem';
import { LeaveFailed } from '../ChatNotices';
import { ChoiceActions, ChoiceRow } from '../ChoiceRow';
import { ConversationListItem, describeConversation } from './ConversationListItem';

/**
 * The conversation is undefined while the list is empty or no question is open, and the label is
 * then built without a name.
 */
const deleteLabel = (conversation: NamedConversation | undefined) =>
  formatMessage(messages.deleteConvoAria, { name: conversation?.fullName });

export const DeleteConversationsScreen = () => {
  usePageTitle(messages.deleteMessages);
  const dispatch = useDispatch();
  const isDeleting = useSelector(isWaitingFor(WAITING_KEYS.LEAVE_CONVERSATION));
  // Strangers are normally left out here, since their rows in the list have a delete button. After
  // a failed block they are included, so that the guest can delete the conversation instead.
  const showsStrangers = useSelector(chatMode) === CHAT_MODES.BLOCK_CONTACT_FAILURE;
  const listed = (useSelector(convoListWithName) ?? []).filter(
    ({ isContact }) => isContact || showsStrangers,
  );

  // A new message reorders the list, so the selection and the open question each hold on to their conversation.
  const [selectedId, setSelectedId] = useState(listed[0]?.id);
  // The whole conversation is kept, not its id, so the dialog can still name it if it drops out of
  // the list in the meantime.
  const [askedAbout, setAskedAbout] = useState<NamedConversation>();
  // The fallback covers a selection that is no longer listed, and a list that was empty on the
  // first render. With a, b and c listed and b selected, the removal of b makes a the selected
  // one.
  const selected = listed.find(({ id }) => id === selectedId) ?? listed[0];

  // Any answer but OK only closes the dialog. It closes on OK as well, without waiting for the
  // server, and the overlay shows the progress from there.
  const answer = (button: number) => {
    if (button === DIALOG_ANSWERS.OK && askedAbout) dispatch(startLeaveConversation(askedAbout.id));
    setAskedAbout(undefined);
  };

  return (
    <PageBody>
      <LoadingOverlay display={isDeleting} />
      <LeaveFailed />
      <ChatList>
        {listed.map(conversation => (
          <ChoiceRow
            key={conversation.id}
            group="deleteConversation"
            label={describeConversation(messages.selectConvoAria, conversation)}
            isChosen={conversation === selected}
            onChoose={() => setSelectedId(conversation.id)}
          >
            <ConversationListItem conversation={conversation} />
          </ChoiceRow>
        ))}
      </ChatList>
      <ChoiceActions>
        <Button
          type="button"
          kind={BUTTON_KINDS.PRIMARY_CTA}
          disabled={!selected}
          aria-label={deleteLabel(selected)}
          onClick={() => setAskedAbout(selected)}
        >
          <Text message={messages.delete} />
        </Button>
      </ChoiceActions>
      <AppDialog
        type={DIALOG_CONFIRM}
        isOpen={askedAbout !== undefined}
        title={formatMessage(messages.deleteConversation)}
        message={formatMessage(messages.deleteConversationBodyText)}
        buttons={{ ok: { label: formatMessage(messages.delete), ariaLabel: deleteLabel(askedAbout) } }}
        onButtonPress={answer}
      />
    </PageBody>
  );
};
