/*
 * Gives a screen a function that runs an action at once or only after the password has been
 * entered. The hook holds the state, and the wrapper draws what belongs to it around the screen:
 * the password dialog while asking and an overlay while the renewal runs.
 */
import type { ComponentType } from 'react';
import { DIALOG_PASSWORD } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { AppDialog } from '~/widgets/dialogs/AppDialog';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { type MyCruiseVerification, useMyCruiseVerification } from './useMyCruiseVerification';

/** Wraps a screen that changes the guest's data on the booking site, which needs a token of its own. */
export const withMyCruiseVerification = <Props extends object>(
  Screen: ComponentType<Props & MyCruiseVerification>,
) => {
  // Callers cannot pass the verification props, which are spread last and so win over equal names.
  // The cast is needed because TypeScript cannot prove that the remaining props and these add up
  // to Props.
  const Verified = (props: Omit<Props, keyof MyCruiseVerification>) => {
    const { verification, isAsking, isRenewing, message, answer } = useMyCruiseVerification();
    return (
      <>
        <LoadingOverlay display={isRenewing} />
        <Screen {...(props as Props)} {...verification} />
        <AppDialog
          type={DIALOG_PASSWORD}
          isOpen={isAsking}
          title={formatMessage(messages.securityCheck)}
          message={formatMessage(message ?? messages.enterPasswordToUpdateInfo)}
          buttons={{ ok: { label: formatMessage(messages.submit) } }}
          onButtonPress={answer}
        />
      </>
    );
  };
  Verified.displayName = `withMyCruiseVerification(${Screen.displayName ?? Screen.name})`;
  return Verified;
};
