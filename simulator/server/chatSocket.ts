import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { World } from '../world/world';
import { isReachable } from './traffic';

/** Tests move the phone by setting `world.place`, so a socket has to poll that value. */
const CHECK_PLACE_MS = 100;

const readUserID = (frame: unknown): string | undefined => {
  try {
    return JSON.parse(String(frame)).fidelioid;
  } catch {
    return undefined;
  }
};

/** The ship's chat websocket. The first frame names the guest, who then gets a frame for each new message. */
export const serveChatSocket = (server: Server, current: { world: World }) => {
  const sockets = new WebSocketServer({ noServer: true });

  const serve = (connection: WebSocket, world: World) => {
    const check = setInterval(() => {
      if (world !== current.world || !isReachable(world.place, 'ship')) connection.terminate();
    }, CHECK_PLACE_MS);
    connection.on('close', () => clearInterval(check));
    connection.on('error', () => connection.terminate());

    connection.once('message', greeting => {
      const userID = readUserID(greeting);
      if (!userID) return connection.terminate();
      const listener = { userID, send: (frame: object) => connection.send(JSON.stringify(frame)) };
      world.chat.listeners.add(listener);
      connection.on('close', () => world.chat.listeners.delete(listener));
    });
  };

  server.on('upgrade', (request, socket, head) => {
    const { pathname } = new URL(request.url ?? '/', 'http://ship');
    if (pathname !== '/socket/websocket' || !isReachable(current.world.place, 'ship')) socket.destroy();
    else sockets.handleUpgrade(request, socket, head, connection => serve(connection, current.world));
  });

  return {
    /** Ids of the guests whose phones are connected. */
    connected: () => [...current.world.chat.listeners].map(({ userID }) => userID),
    /** Cuts every open socket. */
    close: () => {
      for (const client of sockets.clients) client.terminate();
    },
  };
};
