import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { DIALOG_ALERT, type DialogType } from '~/core/constants/dialogs';
import { type DialogInput, phoneDialog } from '~/core/phone/dialogs';
import { NativeModal } from './NativeModal';

interface NativeDialogProps extends Omit<ComponentProps<typeof NativeModal>, 'onButtonPress'> {
  type?: DialogType;
  /** The input that is reported with the button when the app renders the dialog. Native dialogs report their own. */
  input?: DialogInput;
  /** Called with one of `DIALOG_ANSWERS`. The caller closes the dialog. */
  onButtonPress?(button: number, input?: DialogInput): void;
}

/** Opens the phone's native dialog whenever `isOpen` becomes true. Without native dialogs the app renders its own. */
export const NativeDialog = ({
  type = DIALOG_ALERT,
  isOpen,
  title = '',
  message = '',
  buttons,
  input,
  onButtonPress,
  ...modalProps
}: NativeDialogProps) => {
  const openOnPhone = phoneDialog(type);

  const report = useEffectEvent((button: number, phoneInput?: DialogInput) =>
    onButtonPress?.(button, phoneInput),
  );
  const open = useEffectEvent(() =>
    openOnPhone?.({ title, message, buttons: buttons.map(({ label }) => label) }, (button, phoneInput) =>
      report(button, phoneInput),
    ),
  );
  useEffect(() => {
    if (isOpen) open();
  }, [isOpen]);

  return openOnPhone ? null : (
    <NativeModal
      isOpen={isOpen}
      title={title}
      message={message}
      buttons={buttons}
      onButtonPress={button => onButtonPress?.(button, input)}
      {...modalProps}
    />
  );
};
