import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { invalidAuthTokenDetected } from '~/state/account/session';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

/** Tells the guest once for each refused token that they have to sign in again. */
export const ForcedLogoutAlert = () => {
  const dispatch = useDispatch();
  const isRefused = useSelector(invalidAuthTokenDetected);
  const [isAnswered, setIsAnswered] = useState(false);
  if (isAnswered && !isRefused) setIsAnswered(false);

  const signOut = () => {
    setIsAnswered(true);
    dispatch(navigatePush({ pathname: '/logout', state: { target: '/landing' } }));
  };
  return (
    <AppDialog
      isOpen={isRefused && !isAnswered}
      type={DIALOG_ALERT}
      displayCloseButton={false}
      title={formatMessage(messages.accountError)}
      message={formatMessage(messages.forceLogoutDescription)}
      onButtonPress={signOut}
    />
  );
};
