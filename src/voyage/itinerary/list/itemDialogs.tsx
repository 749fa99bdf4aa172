/*
 * Holds the dialogs for an item of the guest's list: one for removing it, one for telling what the
 * ship has changed. Both pick their content by the item's type and act by dispatching actions.
 * Whether a dialog is open is up to the caller, who unmounts it through `onClose`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { cancelXDiningEvent, removeUserEvent, updateUserEvent } from '~/core/actions/events';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { ExcursionCancelPrompt } from '~/purchase/excursions/cancellation/ExcursionCancelPrompt';
import { userIsSailing } from '~/state/featureState';
import type { DatedScheduleItem } from '~/state/types/schedule';
import { BottomDrawer } from '~/widgets/dialogs/BottomDrawer';
import { Notice, openExcursionCancellation, Question, RemoveEventQuestion } from '../../events/dialogs';
import { getEventChangeMessages } from './eventChanges';
import { rowName } from './rowTexts';

interface ItemDialogProps {
  item: DatedScheduleItem;
  onClose(): void;
}

/**
 * An event can be removed or updated only with both ids, the guest's own entry and the ship's
 * event. If either is missing the result is undefined, and the callers below then dispatch
 * nothing.
 */
const idsOf = ({ id, event }: { id?: string | number; event?: { id?: string } }) =>
  id && event?.id ? { eventId: event.id, userEventId: id } : undefined;

/** Asks before a removal, or explains why this booking cannot be cancelled in the app. */
export const RemoveItemDialog = ({ item, onClose }: ItemDialogProps) => {
  const dispatch = useDispatch();
  const isSailing = useSelector(userIsSailing);
  // The removable kinds share this question and differ only in what a confirmation dispatches.
  const ask = (onConfirm: () => void) => (
    <RemoveEventQuestion eventTitle={rowName(item)} onConfirm={onConfirm} onClose={onClose} />
  );

  switch (item.type) {
    case 'EVENT': {
      const ids = idsOf(item);
      return ask(() => ids && dispatch(removeUserEvent(ids)));
    }
    case 'XDINING_EVENT':
      return ask(() => item.id && dispatch(cancelXDiningEvent({ bookingId: item.id })));
    // Aboard, an excursion gets only an explanation. Before sailing, a drawer offers the
    // cancellation, and its action opens the excursion cancellation for the item's `idTourDprt`.
    case 'SHOREX':
      return isSailing ? (
        <Notice message={formatMessage(messages.shorexCantBeCancelled)} onClose={onClose} />
      ) : (
        <BottomDrawer isOpen drawerTitle={rowName(item)} onCloseHandler={onClose}>
          <ExcursionCancelPrompt
            excursionName={rowName(item)}
            actionOnClick={() => dispatch(openExcursionCancellation(item.idTourDprt ?? ''))}
            actionOnCancel={onClose}
          />
        </BottomDrawer>
      );
    // Any kind without a case above gets the dining text, so a new kind that can be removed needs
    // a case of its own.
    default:
      return <Notice message={formatMessage(messages.diningCantBeCancelled)} onClose={onClose} />;
  }
};

/** Tells what the ship has changed about a planned event, then updates it. A cancelled event can be removed. */
export const EventChangedDialog = ({ item, onClose }: ItemDialogProps) => {
  const dispatch = useDispatch();
  // This check has to stay below `useDispatch`, since hooks must run on each render. It also
  // narrows the item for the calls that follow.
  if (item.type !== 'EVENT') return null;
  const ids = idsOf(item);
  // Several changes become one text: a new name and a new deck give two messages separated by a
  // space.
  const message = getEventChangeMessages(item)
    .map(change => formatMessage(change))
    .join(' ');
  // Closing the notice is what accepts the changes: the dialog closes first, then the guest's
  // entry is updated if both ids are known.
  const update = () => {
    onClose();
    if (ids) dispatch(updateUserEvent(ids));
  };
  // The same test as in `getEventChangeMessages`, so the question about removal appears together
  // with the cancellation message. Here closing leaves the entry as it is, whereas closing the
  // notice updates it.
  return item.event?.active === false ? (
    <Question
      title={messages.eventChanged}
      message={message}
      confirmLabel={messages.removeFromMyItinerary}
      onConfirm={() => ids && dispatch(removeUserEvent(ids))}
      onClose={onClose}
    />
  ) : (
    <Notice title={messages.eventChanged} message={message} onClose={update} />
  );
};
