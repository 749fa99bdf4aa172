import { flattenObject } from '../helpers/records';
import type { ErrorReply, RequestFailure } from './types';

/** What the server says about a request that it has refused; empty when none answered in the agreed form. */
export const errorReply = ({ data }: RequestFailure): ErrorReply => (typeof data === 'object' ? data : {});

/** A failure as one flat record, as the analytics service takes it. */
export const flattenFailure = ({ message, status, data }: RequestFailure) =>
  flattenObject({ message, status, data });
