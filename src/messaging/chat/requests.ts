import { path } from '~/core/api/path';
import { principalOf, userInfoPrincipal } from '~/state/account/account';
import { isOnShipNetwork } from '~/state/app';
import type { RootState } from '~/state/types/root';

export const CHAT_PATH = '/chat/v1.0.0';

/** Where the chat server keeps the signed-in guest. */
export const chatUserPath = (state: RootState) => CHAT_PATH + path`/fidelioId/${principalOf(state)}`;
export const conversationsPath = (state: RootState) => `${chatUserPath(state)}/conversations`;

/** The lists are loaded only on the ship's network, and only for a guest whom the ship knows. */
export const canLoadLists = (_action: unknown, state: RootState) =>
  Boolean(userInfoPrincipal(state)) && isOnShipNetwork(state);
