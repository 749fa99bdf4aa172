import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { HonoRequest } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Place } from '../world/world';
import type { Deployment, SimulatorEnv } from './family';

/** A request as it arrived, with every secret in it: for tests and demos only. */
export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: string;
  deployment: Deployment;
}

/** A scripted response that replaces the real one for the next requests to a path. */
export interface PlannedAnswer {
  /** Matches every path that holds this text. */
  path: string;
  times: number;
  status?: ContentfulStatusCode;
  /** A string is sent unchanged, so that a test can send a malformed response. Anything else is sent as JSON. */
  body?: unknown;
  /** Milliseconds to wait before the real answer; `true` never answers. */
  stall?: number | true;
  /** Carries the request out, then loses its answer: the connection breaks, or `status` is sent, as by a gateway. */
  lose?: boolean;
  /** Matches only requests with this method. */
  method?: string;
}

export interface Traffic {
  requests: ReceivedRequest[];
  planned: PlannedAnswer[];
}

const REACHED_FROM: Record<Place, readonly Deployment[]> = {
  aboard: ['ship'],
  ashore: ['cloud'],
  offline: [],
};

/** The cloud's paths have a prefix. All other paths belong to the ship. */
export const deploymentOf = (path: string): Deployment => (path.startsWith('/ds-public/') ? 'cloud' : 'ship');

/** The card offer's API and the onboard files have the same paths on both servers. */
const ON_BOTH_SERVERS = /^\/(api|content)\//;

export const isReachable = (place: Place, deployment: Deployment): boolean =>
  REACHED_FROM[place].includes(deployment);

const takePlanned = ({ planned }: Traffic, { path, method }: HonoRequest): PlannedAnswer | undefined => {
  const answer = planned.find(one => path.includes(one.path) && (one.method ?? method) === method);
  if (answer && --answer.times <= 0) planned.splice(planned.indexOf(answer), 1);
  return answer;
};

/** Drops the connection when the phone cannot reach that server from where it is. */
export const dropUnreachable = createMiddleware<SimulatorEnv>(async (c, next) => {
  const isInCloud = c.var.world.place === 'ashore' && ON_BOTH_SERVERS.test(c.req.path);
  c.set('deployment', isInCloud ? 'cloud' : deploymentOf(c.req.path));
  if (isReachable(c.var.world.place, c.var.deployment)) return next();
  c.env.incoming.socket.destroy();
  return RESPONSE_ALREADY_SENT;
});

/** Records the request, and sends the scripted response if there is one. */
export const directTraffic = (traffic: Traffic) =>
  createMiddleware<SimulatorEnv>(async (c, next) => {
    traffic.requests.push({
      method: c.req.method,
      path: c.req.path,
      query: c.req.query(),
      headers: c.req.header(),
      body: await c.req.text(),
      deployment: c.var.deployment,
    });
    const { stall, status = 200, body, lose } = takePlanned(traffic, c.req) ?? {};
    if (lose) await next();
    if (stall) await new Promise(resolve => stall !== true && setTimeout(resolve, stall));
    if (body !== undefined || status !== 200) {
      c.res = typeof body === 'string' ? c.text(body, status) : c.json(body ?? {}, status);
    } else if (lose) {
      // Browsers silently retry a request whose connection closes before the first byte, so the headers are sent
      // first.
      c.env.incoming.socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1000\r\n\r\n');
    } else {
      await next();
    }
  });
