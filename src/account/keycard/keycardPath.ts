import { path } from '~/core/api/path';
import { withTexts } from '~/core/helpers/shape';
import { AUTHENTICATION_PATH } from '../servicePaths';

/** The endpoint that returns the owner of a keycard. */
export const keycardPath = (resBoardCC: string) =>
  AUTHENTICATION_PATH + path`/keyCard/validate/${resBoardCC}`;

export interface KeycardOwner {
  guestName?: string;
}

export const checkedOwner = (reply: KeycardOwner) => withTexts(reply, ['guestName']);
