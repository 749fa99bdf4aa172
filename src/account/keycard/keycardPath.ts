import { path } from '~/core/api/path';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** The endpoint that returns the owner of a keycard. */
export const keycardPath = (resBoardCC: string) =>
  AUTHENTICATION_PATH + path`/keyCard/validate/${resBoardCC}`;

export interface KeycardOwner {
  guestName?: string;
}
