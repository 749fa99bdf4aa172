/** The code that renders toasts loads after the first screen. Toasts that are requested earlier wait here. */
import type { ToastColor, ToastMessage, ToastOptions } from '~/core/actions/toasts';

export interface ToastRequest {
  message: ToastMessage;
  color: ToastColor;
  /** Without options the toast appears at the upper edge. */
  options?: ToastOptions;
}

/** Null closes all toasts that were requested before. */
type QueueEntry = ToastRequest | null;

const waiting: QueueEntry[] = [];
let show: ((request: QueueEntry) => void) | undefined;

export const requestToast = (request: QueueEntry) => (show ? show(request) : void waiting.push(request));

/** Hands every request to `listener`, the waiting ones first, until the returned function is called. */
export const listenForToasts = (listener: (request: QueueEntry) => void) => {
  show = listener;
  waiting.splice(0).forEach(listener);
  return () => {
    show = undefined;
  };
};
