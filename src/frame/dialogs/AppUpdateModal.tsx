/*
 * Shows a two-button dialog while the Redux state asks for it. Either answer clears that request,
 * and the first button also opens the app's page in the store for the phone's platform.
 */
import { useDispatch, useSelector } from 'react-redux';
import { appUpdateActions } from '~/core/actions/modals';
import { DIALOG_ANSWERS, DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { openExternalUrl } from '~/core/phone/browser';
import { devicePlatform } from '~/core/phone/device';
import { fleet } from '~/data/fleet';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appDisplayUpdateAlert } from '~/state/voyage/home';
import { AppDialog } from '~/widgets/dialogs/AppDialog';

/**
 * Every platform value other than `iOS` leads to the Google Play address.
 */
const storePage = () =>
  devicePlatform() === 'iOS'
    ? `https://apps.apple.com/app/id${fleet.stores.apple}`
    : `https://play.google.com/store/apps/details?id=${fleet.stores.google}`;

/** Tells the guest that the app store has a newer version. */
export const AppUpdateModal = () => {
  const dispatch = useDispatch();
  // The alert is hidden whatever the button, since `isOpen` comes from the state alone and the
  // dialog would otherwise stay open.
  const answer = (button: number) => {
    dispatch(appUpdateActions.hideAlert());
    if (button === DIALOG_ANSWERS.OK) openExternalUrl(storePage());
  };
  return (
    <AppDialog
      isOpen={useSelector(appDisplayUpdateAlert) ?? false}
      type={DIALOG_CONFIRM}
      title={formatMessage(messages.newVersion)}
      message={formatMessage(messages.updateApp)}
      buttons={{
        ok: { label: formatMessage(messages.updateNow) },
        cancel: { label: formatMessage(messages.later) },
      }}
      onButtonPress={answer}
    />
  );
};
