/*
 * Starts an HTTP server and its real-time channel around a replaceable world of people and
 * pictures. A request is read, noted, possibly delayed or broken by a fault, then matched to a
 * route or a web page, and its result or error goes out through one reply function. The desk and
 * the record of restless requests outlive a reset, while the world is closed and built anew.
 * Whatever must follow a reset therefore reads the world variable when needed instead of keeping
 * its value.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { connectFeed } from './activity/feed';
import { Desk, type Fault } from './desk/desk';
import { connectDesk, deskRoutes } from './desk/deskRoutes';
import { connectFriends } from './friends/sendToFriend';
import { isOwnRequest } from './http/isOwnRequest';
import { inOtherForm } from './http/otherForms';
import { parseBody, readBytes } from './http/readBody';
import { RestlessRequests } from './http/restlessRequests';
import { type Call, EventStream, matchRoute, Reply, type SignedInCall } from './http/routes';
import { corsHeaders, sendReply } from './http/sendReply';
import { errorBody, notAllowed, notFound, notSignedIn, ServiceError } from './http/serviceError';
import { SlowLine } from './http/slowLine';
import { webPage } from './http/webPages';
import { connectBadges } from './notifications/badges';
import { openRealtimeChannel } from './notifications/realtimeChannel';
import { serviceRoutes } from './routes';
import { personById } from './world/findRecords';
import { seedWorld } from './world/seedWorld';
import { scenarioWords, World } from './world/world';

export interface ServiceOptions {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** Words such as "albums-5000 slow=300". */
  scenario?: string;
  /** Milliseconds until uploaded items are processed. */
  processingTime?: number;
  /** The seed of a slow line; without one responses come at once. */
  slowLine?: string | undefined;
}

export interface Service {
  origin: string;
  /** The present people and pictures; another object after a reset. */
  readonly world: World;
  desk: Desk;
  restless: RestlessRequests;
  close: () => Promise<void>;
}

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** Its files always come at once, as if they were installed. */
const isOfApplication = (pathname: string) => /^\/(app|$)/.test(pathname);

/**
 * Turns an open call into a signed-in one or throws the 401 refusal. The claims must fit a present
 * person by both id and username. The visitor is noted by user agent only after that check has
 * passed.
 */
function signInFor(call: Call): SignedInCall {
  const token = /^Bearer (.+)$/i.exec(call.headers.authorization ?? '')?.[1] ?? '';
  const claims = call.world.tokens.read(token);
  const person = personById(call.world, claims?.userProfileId);
  if (!claims || !person || person.username !== claims.username) throw notSignedIn();
  call.world.lastVisitors.set(call.headers['user-agent'] ?? '', person.id);
  return { ...call, person, claims };
}

/**
 * HTML wins over a given body, and a body over a bare status. A fault of only status 503 gets the
 * usual error body, and 401 the same refusal as a real lost session.
 */
function faultReply({ status = 200, body, notJson }: Fault) {
  if (notJson)
    return new Reply(status, '<html><body>Bad gateway</body></html>', { 'content-type': 'text/html' });
  if (body !== undefined) return new Reply(status, typeof body === 'string' ? body : Object(body));
  const refusal = status === 401 ? notSignedIn() : new ServiceError(status, 'The service could not answer');
  return new Reply(status, errorBody(refusal));
}

/** Starts one local service with people, pictures and switches of its own. */
export async function startService(options: ServiceOptions = {}): Promise<Service> {
  const desk = new Desk();
  const restless = new RestlessRequests();
  const line = options.slowLine === undefined ? undefined : new SlowLine(options.slowLine);
  // The default applies only when no scenario is passed, so a plain reset returns to the one the
  // service was started with.
  const makeWorld = (scenario = options.scenario) => {
    const world = new World({ ...options, scenario });
    seedWorld(world);
    // After the first people and pictures are there, so that nobody starts with a badge for each of them.
    connectBadges(world);
    connectFeed(world);
    connectFriends(world);
    connectDesk(desk, world);
    return world;
  };
  let world = makeWorld();
  // A URL such as /app/?scenario=albums-5000 starts afresh unless that scenario already runs.
  const enterScenario = (scenario: string | null) => {
    if (scenario !== null && scenarioWords(scenario).join() !== world.scenario.join()) reset(scenario);
  };
  // Replaces the world for later requests. One that is already being handled keeps the old world
  // in its call.
  const reset = (scenario?: string) => {
    world.close();
    world = makeWorld(scenario);
  };
  // The channel is created further down; the arrow function reads it only when the desk asks, by
  // which time it exists.
  const routes = [...serviceRoutes, ...deskRoutes({ desk, reset, disconnect: () => channel.disconnect() })];

  async function reply(request: IncomingMessage, response: ServerResponse, result: unknown) {
    await line?.back(request);
    return sendReply(request, response, result);
  }

  /** Plays the trouble that the desk or the scenario wants; true when the request ends with it. */
  async function endsInTrouble(
    request: IncomingMessage,
    response: ServerResponse,
    pathname: string,
    fault: Fault | undefined,
  ) {
    // A fault's own delay comes before the scenario's, even when it is 0. With "slow=300" and no
    // fault, the request waits 300 milliseconds.
    const delay = fault?.delay ?? world.scenarioNumber('slow') ?? 0;
    if (delay > 0) await wait(delay);
    await fault?.until;
    // Checked after the waiting, so going offline meanwhile still cuts the request off.
    const isCutOff = desk.state.offline && !isOfApplication(pathname);
    if (isCutOff || fault?.drop) {
      response.destroy();
      return true;
    }
    // A fault that only delays, holds or loses the response goes on to the normal handling.
    if (!fault || !(fault.status || fault.body !== undefined || fault.notJson)) return false;
    await reply(request, response, faultReply(fault));
    return true;
  }

  async function respond(request: IncomingMessage, response: ServerResponse, url: string) {
    const { pathname, searchParams } = new URL(url, 'http://localhost');
    const isDesk = /^\/+desk/.test(pathname);
    const method = request.method ?? 'GET';
    const bytes = await readBytes(request);
    const isOwn = isOwnRequest(request.headers);
    // Noted before any fault strikes, so requests that are cut off count as well.
    if (!isDesk) restless.note({ token: request.headers.authorization, method, url, body: bytes });
    if (!isDesk && !isOfApplication(pathname)) await line?.there(request);
    // Desk requests take no faults and skip the trouble below, which keeps the switches usable
    // while the service plays offline.
    const fault = isDesk ? undefined : desk.takeFault(method, url);
    if (!isDesk && (await endsInTrouble(request, response, pathname, fault))) return;
    // HEAD has no routes of its own and uses those of GET.
    const found = matchRoute(routes, method === 'HEAD' ? 'GET' : method, pathname);
    if (!found) {
      const page = method === 'GET' || method === 'HEAD' ? await webPage(pathname) : undefined;
      if (!page) throw notFound(pathname);
      // Only the application's start page, asked for by an own request, may change the scenario,
      // as this discards the present world.
      if (isOwn && /^\/(app\/?)?$/.test(pathname)) enterScenario(searchParams.get('scenario'));
      return reply(request, response, page);
    }
    if (isDesk && !isOwn) throw notAllowed('The desk answers its own pages only');
    const call: Call = {
      world,
      method,
      url,
      origin: `http://${request.headers.host ?? 'localhost'}`,
      params: found.params,
      query: searchParams,
      headers: request.headers,
      ...parseBody(bytes, request.headers['content-type']),
    };
    // Sign-in is handed over as a function, so a route that does not call it needs no token.
    const result = await found.route.handle(call, () => signInFor(call));
    // The handler has already run, so its changes stay although the client sees a broken
    // connection.
    if (fault?.loseResponse) return response.destroy();
    // A stream writes to the response itself over time and so bypasses the single reply.
    if (result instanceof EventStream) return result.open(response);
    const isOther = world.scenario.includes('other-forms');
    return reply(request, response, isOther ? inOtherForm(method, pathname, result) : result);
  }

  const server = createServer((request, response) => {
    const url = request.url ?? '/';
    const startedAt = Date.now();
    if (request.method === 'OPTIONS') {
      response.writeHead(204, corsHeaders).end();
      return;
    }
    // Logging waits for the close, so the time covers delays and sending. A response destroyed
    // before it was ended is logged with status 0.
    response.on('close', () => {
      if (url.startsWith('/desk')) return;
      const method = request.method ?? 'GET';
      const status = response.writableEnded ? response.statusCode : 0;
      desk.logRequest({ at: startedAt, method, url, status, milliseconds: Date.now() - startedAt });
    });
    respond(request, response, url).catch((error: unknown) => {
      // Refusals are expected answers and stay off the console. Anything else is printed there,
      // and the client learns only of a general 500.
      if (!(error instanceof ServiceError)) console.error(`${request.method} ${url}`, error);
      const refusal = error instanceof ServiceError ? error : new ServiceError(500, 'The service failed');
      reply(request, response, new Reply(refusal.status, errorBody(refusal))).catch(() => response.destroy());
    });
  });
  // A busy machine would come back to a connection just as it is closed for having rested, and lose its request.
  server.keepAliveTimeout = 0;
  // The channel gets a function, not the world itself, so that it finds the new one after a reset.
  const channel = openRealtimeChannel(server, () => world);

  await new Promise<void>((resolve, reject) => {
    // A port that is already taken makes the start fail here instead of waiting forever.
    server.once('error', reject);
    server.listen(options.port ?? 0, options.host ?? '127.0.0.1', resolve);
  });
  const { port } = server.address() as AddressInfo;
  return {
    origin: `http://127.0.0.1:${port}`,
    // A plain property would go on returning the first world after a reset.
    get world() {
      return world;
    },
    desk,
    restless,
    // The server's close finishes only when its connections have ended, so they are cut first.
    // WebSockets are no longer among the server's own connections after their upgrade and need the
    // channel's disconnect.
    close: () => {
      world.close();
      desk.close();
      channel.disconnect();
      server.closeAllConnections();
      return new Promise(resolve => server.close(() => resolve()));
    },
  };
}
