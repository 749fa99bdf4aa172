import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { NETWORK_STATES } from '~/core/constants/states';
import { phoneDialog } from '~/core/phone/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { invalidAuthTokenDetected } from '~/state/account/session';
import { network } from '~/state/app';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

/** Tells the guest that they have to sign in again, which they can only do online. */
export const ForcedLogoutAlert = () => {
  const dispatch = useDispatch();
  const isOffline = useSelector(network) === NETWORK_STATES.OFFLINE;
  const isRefused = useSelector(invalidAuthTokenDetected) && !isOffline;
  const [wasRefused, setWasRefused] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  if (isRefused !== wasRefused) {
    setWasRefused(isRefused);
    // The phone's own dialog cannot be closed. It stays open until it is answered, so that no second one covers it.
    if (isRefused || !phoneDialog(DIALOG_ALERT)) setIsOpen(isRefused);
  }

  const answer = () => {
    setIsOpen(false);
    if (isRefused) dispatch(navigatePush({ pathname: '/logout', state: { target: '/landing' } }));
  };
  return (
    <AppDialog
      isOpen={isOpen}
      type={DIALOG_ALERT}
      displayCloseButton={false}
      title={formatMessage(messages.accountError)}
      message={formatMessage(messages.forceLogoutDescription)}
      onButtonPress={answer}
    />
  );
};
