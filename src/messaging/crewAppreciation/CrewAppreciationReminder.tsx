/*
 * Polls the store every five seconds and shows the reminder as a dialog. `checkReminder` returns
 * the actions to dispatch and whether the dialog is due, which is kept in local state. The dialog
 * needs both this local flag and the open flag in the store, and an answer lowers both.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { crewAppreciationModalActions } from '~/core/actions/modals';
import { navigateReplace } from '~/core/actions/navigation';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { modalCrewAppreciationReminder } from '~/state/modals';
import type { RootState } from '~/state/types/root';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { useInterval } from '~/widgets/hooks/useInterval';
import { checkReminder, mayBeReminded } from './reminderRules';

const isWanted = (state: RootState) =>
  Boolean(modalCrewAppreciationReminder(state)?.isOpen) && mayBeReminded(state);

/** Reminds EU residents to choose: from the second morning on, and on later days once for each start or resume. */
export const CrewAppreciationReminder = () => {
  const store = useStore<RootState, { type: string }>();
  const [isDue, setIsDue] = useState(false);
  const isOpen = useSelector(isWanted) && isDue;

  useInterval(() => {
    // The first reminder records today as its launch, so the next round no longer reports it as
    // due. `wasDue` keeps the dialog open from then on.
    const check = checkReminder(store.getState());
    for (const action of check.actions ?? []) store.dispatch(action);
    // `isDue` is cleared once the dialog is no longer wanted, so the next guest does not inherit it.
    setIsDue(wasDue => Boolean(check.isDue) || (wasDue && isWanted(store.getState())));
  }, TIME_CONSTANTS.FIVE_SECONDS_MS);

  // On later days every round reports the reminder as due again, so the lowered flag in the store
  // is what keeps an answered dialog shut until a new read raises it.
  const answer = (button: number) => {
    setIsDue(false);
    store.dispatch(crewAppreciationModalActions.setReminder(false));
    if (button !== DIALOG_ANSWERS.OK) return;
    store.dispatch(navigateReplace({ pathname: '/crewAppreciation', state: { fromModal: true } }));
  };

  return (
    <AppDialog
      type={DIALOG_CONFIRM}
      isOpen={isOpen}
      displayCloseButton
      title={formatMessage(messages.crewAppreciation)}
      message={formatMessage(messages.crewAppreciationReminderMessage)}
      buttons={{ cancel: { label: formatMessage(messages.later) } }}
      onButtonPress={answer}
    />
  );
};
