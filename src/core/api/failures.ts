import { messageOf } from '../analytics/text';
import { flattenObject } from '../helpers/records';
import type { ErrorReply, RequestFailure } from './types';

/** The server's error body. It is empty when there was no response, or one in another format. */
export const errorReply = ({ data }: RequestFailure): ErrorReply => (typeof data === 'object' ? data : {});

/** Flattens a failure into one record for the analytics service. */
export const flattenFailure = (failure: RequestFailure) =>
  flattenObject({ message: messageOf(failure), status: failure.status, data: failure.data });

/** The message of a request that was never sent, because no server is in reach. */
export const NO_NETWORK = 'No Network';

const GATEWAY_STATUSES = [502, 504];

/**
 * Whether the server may have acted although no usable answer came: a time-out, a broken connection, a 502 or 504,
 * or an unreadable reply. It is false for a refusal, and for "No Network", where nothing was sent.
 */
export const isOutcomeUnknown = ({ message, status }: RequestFailure) =>
  status === undefined ? message !== NO_NETWORK : GATEWAY_STATUSES.includes(status);
