import { path } from '~/core/api/path';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** Names the guest to whom a keycard belongs. */
export const keycardPath = (resBoardCC: string) =>
  AUTHENTICATION_PATH + path`/keyCard/validate/${resBoardCC}`;

export interface KeycardOwner {
  guestName?: string;
}
