/*
 * Takes an activity out of the itinerary in two steps: a bottom drawer offers the removal, then a
 * dialog asks for confirmation or explains why it is not possible. The tapped activity is kept in
 * component state, while the drawer's open flag and the id of a booking to remove are in the
 * store, where other code can set them. The kind of activity picks the dialog, and with it the way
 * the removal is done.
 */
import { DateTime } from 'luxon';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { drawerModalActions } from '~/core/actions/modals';
import { dailyPlannerActions } from '~/core/actions/planner';
import { formatDate } from '~/core/helpers/dates';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { userIsSailing } from '~/state/featureState';
import { drawerModal } from '~/state/modals';
import { shorex72HoursWindow } from '~/state/purchase/purchaseWindows';
import type { RootState } from '~/state/types/root';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BottomDrawer } from '~/widgets/dialogs/BottomDrawer';
import { useThunkDispatch } from '~/widgets/hooks/useThunkDispatch';
import { Icons } from '~/widgets/icons/Icons';
import { Body2 } from '~/widgets/typography/Typography';
import { CancelExcursionQuestion, Notice, Question } from '../events/dialogs';
import { type Activity, shipEventIdOf } from '../itinerary/activities/toItineraryActivity';
import { removeEventFromItinerary } from './thunks';

const Option = styled('button')({
  ...bareButton,
  display: 'flex',
  alignItems: 'center',
  gap: '0.75rem',
  width: '100%',
  minHeight: '48px',
  color: theme.errorColor,
});

interface RemoveDialogProps {
  activity: Activity;
  /**
   * Ends the question only. The drawer's flag in the store is still set, so the drawer comes back.
   */
  closeDialog(): void;
  /**
   * Clears the open flag and the id in the store. It does not end the question, which has its own
   * state.
   */
  closeDrawer(): void;
}

/** Asks before a removal, or explains why this booking cannot be cancelled in the app. */
const RemoveDialog = ({ activity, closeDialog, closeDrawer }: RemoveDialogProps) => {
  const dispatch = useThunkDispatch();
  // Either condition is enough to refuse the cancellation of an excursion. The selector runs for
  // every type, above the switch, because hooks may not depend on a case.
  const isTooLate = useSelector((state: RootState) => userIsSailing(state) || shorex72HoursWindow(state));
  const { id, title, type, startTime } = activity;
  // A notice leaves nothing to choose, so closing it ends the drawer too. Closing the dialog alone
  // would bring the drawer back.
  const closeBoth = () => {
    closeDialog();
    closeDrawer();
  };

  switch (type) {
    case 'SHOREX':
      // Confirming closes the drawer but not the dialog, so the question stays mounted until it
      // calls onClose itself.
      return isTooLate ? (
        <Notice message={formatMessage(messages.shorexCantBeCancelled)} onClose={closeBoth} />
      ) : (
        <CancelExcursionQuestion
          departureID={id}
          excursionName={title}
          onConfirm={closeDrawer}
          onClose={closeDialog}
        />
      );
    case 'DINING':
    case 'XDINING':
    case 'DINING_EVENT': {
      // For a DINING_EVENT this is false, which selects the message without a title and time.
      // DINING and XDINING name both.
      const time = type !== 'DINING_EVENT' && formatDate(startTime, DateTime.DATETIME_SHORT);
      const message = time
        ? formatMessage(messages.diningEventCantBeCancelled, { title, time })
        : formatMessage(messages.diningCantBeCancelled);
      return <Notice title={messages.remove} message={message} onClose={closeBoth} />;
    }
    default:
      return (
        <Question
          title={messages.remove}
          message={formatMessage(messages.areYouSureRemoveEvent)}
          confirmLabel={messages.remove}
          confirmAriaLabel={formatMessage(messages.removeFromMyItinerary)}
          onConfirm={() => {
            closeDrawer();
            // The thunk takes the id that shipEventIdOf derives from the activity, not the plain
            // id that the excursion question uses.
            dispatch(removeEventFromItinerary(shipEventIdOf(activity)));
          }}
          onClose={closeDialog}
        />
      );
  }
};

/** Returns the activity whose options the guest has asked for, and the handler for the cards. */
export const useSelectedActivity = () => {
  const dispatch = useDispatch();
  const [selected, setSelected] = useState<Activity>();
  // The handler keeps its identity between renders, so passing it to the cards does not change
  // their props.
  const select = useCallback(
    (activity: Activity) => {
      setSelected(activity);
      // A booking left over from an undo would take precedence over the tapped card, so its id is
      // cleared before the drawer opens.
      dispatch(dailyPlannerActions.setIdToRemove(null));
      dispatch(drawerModalActions.setModalState(true));
    },
    [dispatch],
  );
  return [selected, select] as const;
};

/** The options of a planned activity. The store holds whether it is open, so that the undo of a booking can open it. */
export const RemoveOptionsDrawer = ({ activity }: { activity: Activity }) => {
  const dispatch = useDispatch();
  const isOpen = useSelector(drawerModal) ?? false;
  // While the question is open, the drawer is hidden but its flag in the store stays true.
  // Cancelling the question therefore shows the drawer again without another dispatch.
  const [isAsking, setIsAsking] = useState(false);
  // The id is cleared along with the flag. Otherwise the named booking would remain the selected
  // one after the drawer has closed.
  const close = () => {
    dispatch(drawerModalActions.setModalState(false));
    dispatch(dailyPlannerActions.setIdToRemove(null));
  };
  return (
    <>
      <BottomDrawer
        drawerTitle={activity.title}
        isOpen={isOpen && !isAsking}
        onCloseHandler={close}
        padding="0 20px 20px"
      >
        <Body2 bold color="secondary">
          {activity.title}
        </Body2>
        <Option type="button" onClick={() => setIsAsking(true)}>
          <Icons.Trash width={24} height={24} />
          <Body2 component="span" color="error">
            {formatMessage(messages.removeFromItinerary)}
          </Body2>
        </Option>
      </BottomDrawer>
      {isAsking && (
        <RemoveDialog activity={activity} closeDialog={() => setIsAsking(false)} closeDrawer={close} />
      )}
    </>
  );
};
