/*
 * Builds the HTTP server that plays the ship, the cloud and the content server on one port. A
 * request gets the current world, passes the checks for reach and scripted traffic, and then goes
 * to the family of routes that handles it. The order of registration matters, since what stands
 * before a check is not subject to it. World and traffic are shared by all requests, and `reset`
 * renews both without a restart of the server.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { cors } from 'hono/cors';
import { createWorld } from '../world/world';
import { noteBoarding } from './boarding';
import { serveChatSocket } from './chatSocket';
import { createControl, type Demo } from './control';
import { authentication } from './families/authentication';
import { chat } from './families/chat';
import { checkin, questionnaire } from './families/checkin';
import { content } from './families/content';
import { crew } from './families/crew';
import { dining } from './families/dining';
import { events } from './families/events';
import { excursions, onboardFiles } from './families/excursions';
import { feedback } from './families/feedback';
import { gateway } from './families/gateway';
import { guest } from './families/guest';
import { messages } from './families/messages';
import { myEvents } from './families/myEvents';
import { cardIssuer, cardOffer, offers } from './families/offers';
import { order } from './families/order';
import { registration } from './families/registration';
import { serviceRequest } from './families/serviceRequest';
import { shipinfo } from './families/shipinfo';
import { shop } from './families/shop';
import { shopping } from './families/shopping';
import { spa } from './families/spa';
import { statement } from './families/statement';
import { decideTickets, ticket } from './families/ticket';
import { wallet } from './families/wallet';
import { createFamily, Refusal } from './family';
import { directTraffic, dropUnreachable, type Traffic } from './traffic';

/**
 * The two middlewares come first, so boarding and ticket decisions are up to date before any route
 * reads the world. Of two families on the same path, the one registered first answers first.
 */
const api = createFamily()
  .use(noteBoarding)
  .use(decideTickets)
  .route('/', shipinfo)
  .route('/', wallet)
  .route('/', feedback)
  .route('/ticket', ticket)
  .route('/authentication/v2.0.0', authentication)
  .route('/chat', chat)
  .route('/checkin/v1.0.0', checkin)
  .route('/dining', dining)
  .route('/spa/v1.0.0', spa)
  .route('/', gateway)
  .route('/', shop)
  .route('/', excursions)
  .route('/', offers)
  .route('/events', events)
  .route('/myEvents/v1.0.0', myEvents)
  .route('/crew/v1.0.0', crew)
  .route('/guest/v1.0.0', statement)
  .route('/guest/v1.0.0', guest)
  .route('/messages', messages)
  .route('/order', order)
  .route('/servicerequest/v1.0.0', serviceRequest)
  .route('/registration/v2.0.0/companyCode/:fleet', registration)
  .route('/shopping/v1.0.0', shopping);

const createApp = (
  current: { world: ReturnType<typeof createWorld> },
  traffic: Traffic,
  reset: () => void,
  demo: Demo,
) => {
  // The control routes are registered before everything else, so they answer in any place. They
  // take `current` directly because the world is set on the context only after them.
  const app = createFamily();
  app.route('/_sim', createControl(current, traffic, reset, demo));
  app.use(async (c, next) => {
    // Read anew for each request, so the request after a reset already sees the new world.
    c.set('world', current.world);
    await next();
  });
  // The card offer opens the server's root URL in a browser, which keeps the URL's hash across the redirect.
  app.get('/', c => c.redirect(demo.appAddress ?? '/_sim'));
  app.route('/issuer', cardIssuer);
  // An outside page belongs to neither the ship's nor the cloud's server.
  app.route('/questionnaire', questionnaire);
  // Routes above this line answer wherever the guest is; those below depend on which server is in
  // reach.
  app.use(dropUnreachable);
  // Browsers do not accept a wildcard origin for requests with credentials, so the caller's own
  // origin is sent back. Preflight requests are answered here and do not reach `directTraffic`, so
  // they cannot use up a planned response. Browsers may keep the preflight answer for 600 seconds.
  app.use(cors({ origin: origin => origin, credentials: true, maxAge: 600 }));
  app.use(directTraffic(traffic));
  app.get('/myip', c => c.text('127.0.0.1'));
  // Ship and cloud share the same routes and world; the prefix tells which server is meant.
  app.route('/qel-ds-ship/api', api);
  app.route('/ds-public/api', api);
  app.route('/api/barclay/postin', cardOffer);
  app.route('/content/onboard-experience', onboardFiles);
  app.route('/anchor', content);
  app.route('/ds-public/api/anchor', content);
  app.notFound(c => c.json({ message: `Nothing answers ${c.req.method} ${c.req.path}` }, 404));
  // A `Refusal` is an expected answer with its own status and code. Any other error is logged and
  // becomes a 500.
  app.onError((error, c) => {
    if (error instanceof Refusal) {
      return c.json({ secondaryStatusCode: error.code, message: error.message }, error.status);
    }
    console.error(error);
    return c.json({ secondaryStatusCode: 'PORTA-9999', message: String(error) }, 500);
  });
  return app;
};

/** Starts the simulator of the ship's server, the cloud and the content server. Port 0 picks a free port. */
export const startSimulator = async (port = 0, demo: Demo = {}) => {
  const traffic: Traffic = { requests: [], planned: [] };
  // The world sits in an object so that a reset can replace it for everyone who holds that object.
  const current = { world: createWorld() };
  const reset = (time?: string) => {
    current.world = createWorld(time);
    // The arrays are emptied, not replaced, because the middleware and the callers hold the same
    // ones.
    traffic.requests.length = 0;
    traffic.planned.length = 0;
  };

  const { fetch } = createApp(current, traffic, reset, demo);
  const server = serve({ fetch, port, hostname: '127.0.0.1' }) as Server;
  // Waits until the port is open, since the address is not known before. A port already in use
  // rejects the start.
  await new Promise((resolve, reject) => server.once('listening', resolve).once('error', reject));
  const socket = serveChatSocket(server, current);

  return {
    port: (server.address() as AddressInfo).port,
    traffic,
    socket,
    reset,
    // A getter, because a plain property would still show the old world after a reset.
    get world() {
      return current.world;
    },
    close: () =>
      new Promise(resolve => {
        // The callback of `server.close` waits until all connections have ended. Kept-alive ones
        // are therefore closed by force, and the chat socket separately, as `closeAllConnections`
        // does not cover upgraded connections.
        socket.close();
        server.close(resolve);
        server.closeAllConnections();
      }),
  };
};

export type Simulator = Awaited<ReturnType<typeof startSimulator>>;
