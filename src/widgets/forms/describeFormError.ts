import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { ErrorReply, RequestFailure } from '~/core/api/types';
import type { FormName } from '~/core/constants/forms';
import { type ContentValues, isMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { COMMON_ERROR_MESSAGES, FORM_ERROR_MESSAGES, type ShipVariants } from './formErrorMessages';

/** An error with words of its own, which are shown whatever the form. */
interface WordedError {
  skipProcessError: true;
  error: Message | string | ReactElement;
  values?: ContentValues;
}

/** What may be wrong with a form as a whole: its validation says so, or the answer of a server. */
export type FormLevelError =
  (Message & { mdcKey?: string }) | string | ReactElement | (RequestFailure & ErrorReply) | WordedError;

interface ErrorDescription {
  text: Message | ReactNode;
  values?: ContentValues;
  /** The server's reference for this failure. */
  mdcKey?: string;
}

/** The phone is offline, the connection broke, the server took too long, or another one has answered. */
const gotNoAnswer = (failure: Partial<RequestFailure>) =>
  failure instanceof TypeError ||
  failure instanceof SyntaxError ||
  /^no network|^network call timed out|^timeout has occurred/i.test(failure.message ?? '');

/** The details of a failure. A body that is no JSON, such as a gateway's HTML page, has none. */
export function normalizeApiError(failure: RequestFailure & ErrorReply) {
  const reply = failure.data || failure;
  const { mdcKey, message, optionalData, secondaryStatusCode }: ErrorReply =
    typeof reply === 'string' ? {} : reply;
  const [optionalCode] = Object.keys(optionalData ?? {});
  return { mdcKey, message, optionalCode, secondaryStatusCode, status: failure.status };
}

const pickShipVariant = (entry: Message | ShipVariants, offShip: boolean) =>
  'ship' in entry ? entry[offShip ? 'offShip' : 'ship'] : entry;

/** The texts of a form by code, laid over the common ones. */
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
  // What a server says about its own breakdown is not meant for guests.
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
  if ('skipProcessError' in error) return { text: error.error, values: error.values };
  if (isMessage(error)) return { text: error, mdcKey: error.mdcKey };
  const failure = error as RequestFailure & ErrorReply;
  if (gotNoAnswer(failure)) return { text: messages.networkProblem, mdcKey: failure.mdcKey };
  return describeFailure(failure, formName, offShip);
}
