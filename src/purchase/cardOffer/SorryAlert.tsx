import { useDispatch } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { DIALOG_ALERT } from '~/core/constants/dialogs';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

/** Says that the card application has failed. Its button leads to the home screen. */
export function SorryAlert() {
  const dispatch = useDispatch();
  return (
    <AppDialog
      isOpen
      type={DIALOG_ALERT}
      title={formatMessage(messages.sorry)}
      message={formatMessage(messages.somethingWentWrongOnOurEnd)}
      onButtonPress={() => dispatch(navigatePush('/'))}
    />
  );
}
