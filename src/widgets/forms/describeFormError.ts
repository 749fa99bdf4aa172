import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { ErrorReply, RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { type ContentValues, isMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { COMMON_ERROR_MESSAGES, FORM_ERROR_MESSAGES, type ShipVariants } from './formErrorMessages';

/** An error with its own message, which is shown in any form. */
interface WordedError {
  skipProcessError: true;
  error: Message | string | ReactElement;
  values?: ContentValues;
}

/** A form-level error, from the form's validation, a server or a plugin of the phone. */
export type FormLevelError =
  | (Message & { mdcKey?: string })
  | string
  | number
  | ReactElement
  | (RequestFailure & ErrorReply)
  | WordedError;

interface ErrorDescription {
  text: Message | ReactNode;
  values?: ContentValues;
  /** The server's reference for this failure. */
  mdcKey?: string;
}

/**
 * Whether the request got no real answer: offline, a broken connection, a timeout, or a response from another
 * server.
 */
const gotNoAnswer = (failure: Partial<RequestFailure>) =>
  failure instanceof TypeError ||
  failure instanceof SyntaxError ||
  /^no network|^network call timed out|^timeout has occurred/i.test(failure.message ?? '');

/** The details of a failure. A body that is not JSON, such as a gateway's HTML page, has none. */
export function normalizeApiError(failure: RequestFailure & ErrorReply) {
  const reply = failure.data || failure;
  const { mdcKey, message, optionalData, secondaryStatusCode }: ErrorReply =
    typeof reply === 'string' ? {} : reply;
  const [optionalCode] = Object.keys(optionalData ?? {});
  return { mdcKey, message, optionalCode, secondaryStatusCode, status: failure.status };
}

const pickShipVariant = (entry: Message | ShipVariants, offShip: boolean) =>
  'ship' in entry ? entry[offShip ? 'offShip' : 'ship'] : entry;

/** A form's messages by error code, merged over the common ones. */
export const getFormErrorMessages = (formName: FormName | undefined, offShip: boolean) =>
  new Map(
    Object.entries({ ...COMMON_ERROR_MESSAGES, ...(formName && FORM_ERROR_MESSAGES[formName]) }).map(
      ([code, entry]) => [code, pickShipVariant(entry, offShip)],
    ),
  );

function describeFailure(
  failure: RequestFailure & ErrorReply,
  formName: FormName | undefined,
  offShip: boolean,
): ErrorDescription {
  const { mdcKey, message, optionalCode, secondaryStatusCode, status } = normalizeApiError(failure);
  const texts = getFormErrorMessages(formName, offShip);
  const byCode = [status, optionalCode, secondaryStatusCode].map(key => texts.get(String(key))).find(Boolean);
  // The server's own message with status 500 is not meant for guests.
  const ownWords = status === 500 ? undefined : message;
  return { text: byCode ?? (ownWords || (texts.get('generic') ?? messages.unknownError)), mdcKey };
}

export function describeFormError(
  error: FormLevelError | null | undefined,
  formName: FormName | undefined,
  offShip: boolean,
): ErrorDescription | undefined {
  if (!error) return undefined;
  if (typeof error === 'string' || isValidElement(error)) return { text: error };
  // Some plugins fail with a bare number, which says nothing to a guest.
  if (typeof error !== 'object') return { text: messages.unknownError };
  if ('skipProcessError' in error) return { text: error.error, values: error.values };
  if (isMessage(error)) return { text: error, mdcKey: error.mdcKey };
  const failure = error as RequestFailure & ErrorReply;
  if (gotNoAnswer(failure)) return { text: messages.networkProblem, mdcKey: failure.mdcKey };
  return describeFailure(failure, formName, offShip);
}
