import type { Message } from '~/messages/types';
import type { RootState } from '~/state/types/root';
import { formFailed } from '../actions/forms';
import { openErrorToast } from '../actions/toasts';
import type { RequestFailure } from '../api/types';
import type { FormName } from '../constants/forms';

/**
 * Whether the form that sent the request is still open. redux-form marks a submitted form, also one without fields,
 * and forgets it when it closes. A form that was opened later under the same name has no mark yet.
 */
export const isSenderOpen = (state: RootState, form: FormName) =>
  ['submitSucceeded', 'submitFailed'].some(mark => mark in (state.form[form] ?? {}));

/**
 * Shows a failure in the form that sent the request, or as a toast when the guest has left that form. Pass the error
 * too if the form has messages of its own for the server's codes.
 */
export const reportFailure = (
  message: Message,
  state: RootState,
  form: FormName,
  error: RequestFailure | Message = message,
) => (isSenderOpen(state, form) ? formFailed(form, error) : openErrorToast(message));

/**
 * Does the same for a request that may have gone through although no answer came. The message names where to look
 * before trying again, so its toast stays until it is closed.
 */
export const reportUnknownOutcome = (message: Message, state: RootState, form: FormName) =>
  isSenderOpen(state, form) ? formFailed(form, message) : openErrorToast(message, { autoClose: false });
