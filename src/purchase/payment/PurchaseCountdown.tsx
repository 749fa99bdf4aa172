import { useState } from 'react';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { TIME_CONSTANTS } from '~/core/constants/time';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { useInterval } from '~/widgets/hooks/useInterval';
import { useOnResume } from '~/widgets/hooks/useOnResume';

const { FIFTEEN_MINUTES_MS, ONE_SECOND_MS } = TIME_CONSTANTS;
const WARNING_AT_S = 120;

interface PurchaseCountdownProps {
  /** The seconds to start from: 15 minutes by default. */
  timeS?: number;
  sessionExpired: boolean;
  /** While a payment may be going through, the guest is not told to start again. */
  isPaying?: boolean;
  /** Runs when the guest closes the time-up alert. */
  action(): void;
}

/** The time that is left to pay, as bare text, with a warning at two minutes and an alert at the end. */
export function PurchaseCountdown({
  timeS = FIFTEEN_MINUTES_MS / ONE_SECOND_MS,
  sessionExpired,
  isPaying = false,
  action,
}: PurchaseCountdownProps) {
  const [deadline] = useState(() => Date.now() + timeS * ONE_SECOND_MS);
  const [counted, setCounted] = useState(timeS);
  const [isWarningClosed, setIsWarningClosed] = useState(timeS < WARNING_AT_S);
  const count = () => setCounted(Math.max(0, Math.round((deadline - Date.now()) / ONE_SECOND_MS)));
  useInterval(count, ONE_SECOND_MS);
  useOnResume(count);
  const left = sessionExpired ? 0 : counted;
  const time = { minutes: Math.floor(left / 60) % 60, seconds: left % 60 };

  return (
    <>
      {left > 0 && <span role="timer">{titleCase(formatMessage(messages.countDown, time))}</span>}
      <AppDialog
        type={DIALOG_ALERT}
        isOpen={left > 0 && left <= WARNING_AT_S && !isWarningClosed && !isPaying}
        message={formatMessage(messages.twoMinLeft)}
        onButtonPress={() => setIsWarningClosed(true)}
      />
      <AppDialog
        type={DIALOG_ALERT}
        isOpen={left === 0 && !isPaying}
        message={formatMessage(messages.sessionExpired)}
        onButtonPress={() => action()}
      />
    </>
  );
}
