/*
 * Wraps a component so that a `NativeDialog` is rendered beside it, and gives it a handle to fill,
 * open and read that dialog. Changes made through the handle go to a ref and to the state
 * together: the state renders the dialog, the ref answers reads.
 */
import { type ComponentProps, type ComponentType, useMemo, useRef, useState } from 'react';
import { DIALOG_CONFIRM } from '~/core/constants/dialogs';
import { NativeDialog } from './NativeDialog';

type DialogProps = Pick<
  ComponentProps<typeof NativeDialog>,
  'buttons' | 'isOpen' | 'message' | 'onButtonPress' | 'title' | 'type'
>;

/** The handle through which a wrapped component controls its dialog. */
export interface NativeModalHandle {
  /** Sets the dialog's props to the defaults, overridden by the given ones. */
  initializeWith(props: Partial<DialogProps>): void;
  getProp(): DialogProps;
  getProp<Name extends keyof DialogProps>(name: Name): DialogProps[Name];
  setOpen(isOpen: boolean): void;
  setProp(props: Partial<DialogProps>): void;
}

/**
 * Also the starting state, so the dialog is closed until the component opens it.
 */
const defaults: DialogProps = {
  buttons: [],
  isOpen: false,
  message: '',
  onButtonPress: () => {},
  title: '',
  type: DIALOG_CONFIRM,
};

/** Gives the component a dialog of its own, which it fills and opens through the prop `nativeModal`. */
export const withNativeModal = <Props extends object>(
  Component: ComponentType<Props & { nativeModal: NativeModalHandle }>,
) => {
  const WithNativeModal = (props: Omit<Props, 'nativeModal'>) => {
    const [dialogProps, setDialogProps] = useState(defaults);
    // The handle is made once and would see only the state of the first render. Through the ref,
    // two calls in a row build on each other, and `getProp` gives the new value before the next
    // render.
    const latest = useRef(defaults);

    const nativeModal = useMemo(() => {
      const replace = (next: DialogProps) => {
        latest.current = next;
        setDialogProps(next);
      };
      const setProp = (changes: Partial<DialogProps>) => replace({ ...latest.current, ...changes });
      return {
        // Starts from the defaults, not from the latest props, so it also closes the dialog unless
        // `isOpen` is given.
        initializeWith: (changes: Partial<DialogProps>) => replace({ ...defaults, ...changes }),
        getProp: (name?: keyof DialogProps) => (name ? latest.current[name] : latest.current),
        setOpen: (isOpen: boolean) => setProp({ isOpen }),
        setProp,
      } as NativeModalHandle;
    }, []);

    return (
      <>
        <Component {...(props as Props)} nativeModal={nativeModal} />
        <NativeDialog {...dialogProps} />
      </>
    );
  };
  WithNativeModal.displayName = `withNativeModal(${Component.displayName ?? 'Component'})`;
  return WithNativeModal;
};
