/** The questions and notices of the planner and the two lists. Each is open for as long as it is rendered. */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { DIALOG_ALERT, DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { userFeatureState } from '~/state/featureState';
import { shownLocation } from '~/state/router';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

interface Closable {
  /** Called for every answer. */
  onClose(): void;
}

interface NoticeProps extends Closable {
  title?: Message;
  message: string;
}

export const Notice = ({ title = messages.alert, message, onClose }: NoticeProps) => (
  <AppDialog
    isOpen
    type={DIALOG_ALERT}
    title={formatMessage(title)}
    message={message}
    onButtonPress={() => onClose()}
  />
);

interface QuestionProps extends NoticeProps {
  confirmLabel: Message;
  confirmAriaLabel?: string;
  cancelLabel?: Message;
  onConfirm(): void;
}

export const Question = ({
  title,
  message,
  confirmLabel,
  confirmAriaLabel,
  cancelLabel = messages.cancel,
  onConfirm,
  onClose,
}: QuestionProps) => (
  <AppDialog
    isOpen
    type={DIALOG_CONFIRM}
    title={formatMessage(title)}
    message={message}
    buttons={{
      ok: { label: formatMessage(confirmLabel), ariaLabel: confirmAriaLabel },
      cancel: { label: formatMessage(cancelLabel) },
    }}
    onButtonPress={button => {
      onClose();
      if (button === DIALOG_ANSWERS.OK) onConfirm();
    }}
  />
);

/** The lists ask this before they remove an event or cancel a ticketed dinner. */
export const RemoveEventQuestion = ({
  eventTitle,
  ...handlers
}: Pick<QuestionProps, 'onConfirm' | 'onClose'> & { eventTitle?: string }) => (
  <Question
    title={messages.remove}
    message={formatMessage(messages.areYouSureRemoveEvent)}
    confirmLabel={messages.removeFromMyItinerary}
    confirmAriaLabel={formatMessage(messages.removeEventFromItinerary, { title: eventTitle })}
    {...handlers}
  />
);

export const openExcursionCancellation = (departureID: string | number) =>
  navigatePush({
    pathname: `/shorex/${encodeURIComponent(departureID)}/cancel` as const,
    state: { validCancel: true },
  });

interface CancelExcursionQuestionProps extends Closable {
  departureID: string | number | undefined;
  excursionName?: string;
  /** Called before the cancellation screen opens. */
  onConfirm?(): void;
}

/** Leads to the screen on which an excursion that was bought before sailing is cancelled and refunded. */
export const CancelExcursionQuestion = ({
  departureID,
  excursionName,
  onConfirm,
  onClose,
}: CancelExcursionQuestionProps) => {
  const dispatch = useDispatch();
  const openCancellation = () => {
    onConfirm?.();
    if (departureID) dispatch(openExcursionCancellation(departureID));
  };
  return (
    <Question
      title={messages.confirmCancellation}
      message={formatMessage(messages.cruiseCancellationMessage, { shorexName: excursionName })}
      confirmLabel={messages.yesCancel}
      cancelLabel={messages.noCancel}
      onConfirm={openCancellation}
      onClose={onClose}
    />
  );
};

/** Answers a tap on an add button by a guest whom the ship does not know. */
export const UnknownGuestQuestion = ({ onClose }: Closable) => {
  const dispatch = useDispatch();
  const referrer = useSelector(shownLocation);
  return useSelector(userFeatureState) === 'ON_SHIP_NO_MATCH' ? (
    <Question
      message={formatMessage(messages.addBookingNumberToAccount)}
      confirmLabel={messages.add}
      onConfirm={() => dispatch(navigatePush('/account/bookings/missing'))}
      onClose={onClose}
    />
  ) : (
    <Question
      message={formatMessage(messages.redirect, { message: formatMessage(messages.authenticationRequired) })}
      confirmLabel={messages.yes}
      onConfirm={() => dispatch(navigatePush({ pathname: '/login', state: { referrer } }))}
      onClose={onClose}
    />
  );
};
