/** The code that renders toasts loads after the first screen. Toasts that are requested earlier wait here. */
import type { ToastColor, ToastMessage, ToastOptions } from '~/core/actions/toasts';

export interface ToastRequest {
  message: ToastMessage;
  color: ToastColor;
  /** Without options the toast appears at the upper edge. */
  options?: ToastOptions;
}

const waiting: ToastRequest[] = [];
let show: ((request: ToastRequest) => void) | undefined;

export const requestToast = (request: ToastRequest) => (show ? show(request) : void waiting.push(request));

/** Hands every toast to `listener`, the waiting ones first, until the returned function is called. */
export const listenForToasts = (listener: (request: ToastRequest) => void) => {
  show = listener;
  waiting.splice(0).forEach(listener);
  return () => {
    show = undefined;
  };
};
