/*
 * Lets the guest choose a contact and then block, unblock or delete it. The choice is kept in the
 * state, and the buttons below the list are drawn from it. A button sends no request: it records
 * the contact and the kind of action, and the dialog takes over from there.
 */
import { useDispatch, useSelector } from 'react-redux';
import { setChatContactAction, setSelectedContact } from '~/core/actions/chat';
import { formatMessage } from '~/messages/format';
import { chatCurrentContactInfo, contactsWithInitials } from '~/state/messaging/conversations';
import type { ContactActionType, ListedContact } from '~/state/types/chat';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { ChatList } from '../ChatListItem';
import { ChoiceActions, ChoiceRow } from '../ChoiceRow';
import { CONTACT_ACTIONS, ContactActionDialog } from '../ContactActionDialog';
import { ContactRow } from './ContactRow';

const ContactActionButton = ({ action, contact }: { action: ContactActionType; contact: ListedContact }) => {
  const dispatch = useDispatch();
  // The visible text is the same for every contact, so the label adds the name: a button "Block"
  // for Ann Lee is read as "Block Ann Lee".
  const text = formatMessage(CONTACT_ACTIONS[action].button);
  const ask = () => {
    dispatch(setSelectedContact(contact.fidelioId));
    dispatch(setChatContactAction(action));
  };
  return (
    <Button
      type="button"
      kind={BUTTON_KINDS.PRIMARY_CTA}
      aria-label={`${text} ${contact.fullName}`}
      onClick={ask}
    >
      {text}
    </Button>
  );
};

export const EditContactsList = () => {
  const dispatch = useDispatch();
  const listed = useSelector(contactsWithInitials);
  // Rows are compared with this contact by identity, so both selectors must give the same object.
  // A copy would leave no row marked as chosen.
  const selected = useSelector(chatCurrentContactInfo);
  // A blocked contact can only be unblocked; deleting is offered once the block is gone. Without a
  // selection this yields BLOCK and DELETE, but no buttons are drawn.
  const actions: readonly ContactActionType[] = selected?.blocked ? ['UNBLOCK'] : ['BLOCK', 'DELETE'];
  return (
    <>
      <ChatList>
        {listed.map(contact => (
          <ChoiceRow
            key={contact.fidelioId}
            group="editContact"
            isChosen={contact === selected}
            onChoose={() => dispatch(setSelectedContact(contact.fidelioId))}
          >
            <ContactRow contact={contact} />
          </ChoiceRow>
        ))}
      </ChatList>
      <ChoiceActions>
        {selected &&
          actions.map(action => <ContactActionButton key={action} action={action} contact={selected} />)}
      </ChoiceActions>
      <ContactActionDialog />
    </>
  );
};
