import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import type { World } from '../world/world';
import { isReachable } from './traffic';

/** The ship's chat websocket. The guest's first frame says who is there; nothing unread is nothing to tell. */
export const serveChatSocket = (server: Server, current: { world: World }) => {
  const sockets = new WebSocketServer({ noServer: true });
  const guests = new Map<WebSocket, string>();

  server.on('upgrade', (request, socket, head) => {
    const { pathname } = new URL(request.url ?? '/', 'http://ship');
    if (pathname !== '/socket/websocket' || !isReachable(current.world.place, 'ship')) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(request, socket, head, connection => {
      connection.once('message', frame => guests.set(connection, JSON.parse(String(frame)).fidelioid));
      connection.on('close', () => guests.delete(connection));
    });
  });

  return {
    /** Ids of the guests whose phones are connected. */
    connected: () => [...guests.values()],
    close: () => {
      for (const client of sockets.clients) client.terminate();
    },
  };
};
