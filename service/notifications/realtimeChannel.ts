/*
 * Keeps GraphQL subscriptions open over WebSockets. An upgrade request on a known path becomes a
 * connection with its own map of subscriptions, which start messages fill and stop messages empty.
 * Badge and frame events of the world are compared with that map, and each match is sent in the
 * shape its document selected. The world is asked for once per connection; its listeners and the
 * keep-alive timer last until the socket closes.
 */
import type { IncomingMessage, Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { framesOf, personById } from '../world/findRecords';
import type { FrameChange, World } from '../world/world';
import type { Badge } from './badges';
import { type GraphqlField, parseDocument, select } from './graphqlDocument';

const KEEP_ALIVE = 60_000;
const BADGES = 'subscribeToAppBadgeInfoUpdate';

interface Message {
  id?: string;
  type: string;
  payload?: {
    /** JSON text of the document and its variables. */
    data?: string;
    query?: string;
    extensions?: { authorization?: Record<string, string>; sessionToken?: string };
  };
}

/** The URL may carry the key as base64 of a JSON record under "header". */
function hasKeyInUrl(request: IncomingMessage) {
  // A request's url holds just path and query, so URL needs some base; the host plays no part.
  const header = new URL(request.url ?? '/', 'http://localhost').searchParams.get('header');
  if (!header) return false;
  try {
    // Buffer.from skips characters outside base64, so a damaged header shows up as an error of
    // JSON.parse.
    return Boolean(JSON.parse(Buffer.from(header, 'base64').toString())['x-api-key']);
  } catch {
    return false;
  }
}

function readDocument(message: Message): GraphqlField | undefined {
  const { data, query } = message.payload ?? {};
  try {
    // A query placed directly in the payload comes without variables.
    const document = data ? JSON.parse(data) : { query };
    return parseDocument(String(document.query), document.variables);
  } catch {
    return undefined;
  }
}

/** People hear their own badges, and the frames that they own or have joined. */
function mayListen(world: World, sessionToken: string, { name, args }: GraphqlField) {
  const person = personById(world, world.tokens.read(sessionToken)?.userProfileId);
  if (!person) return false;
  if (name === BADGES) return args.username === person.username;
  return framesOf(world, person).some(({ frameId }) => frameId === args.frameId);
}

/** Passes badge and frame changes on to the subscriptions of one connection. */
function serveConnection(world: () => World, socket: WebSocket, request: IncomingMessage) {
  // Keyed by the client's id: a second start with the same id replaces the first.
  const subscriptions = new Map<string, GraphqlField>();
  const keyInUrl = hasKeyInUrl(request);
  const send = (message: object) => socket.send(JSON.stringify(message));

  const publish = (name: string, argument: string, record: Badge | FrameChange) => {
    for (const [id, field] of subscriptions) {
      const expected = (record as unknown as Record<string, unknown>)[argument];
      // Compared as text, so an argument 12 matches a record's "12".
      if (field.name !== name || String(field.args[argument]) !== String(expected)) continue;
      send({ id, type: 'data', payload: { data: { [name]: select(record, field.selection) } } });
    }
  };
  const onBadge = (badge: Badge) => publish(BADGES, 'username', badge);
  const onFrameChange = (change: FrameChange) => publish('subscribeFrameChangeInfoUpdate', 'frameId', change);

  // Held in a constant so that the listeners are later taken off the same emitter they were put
  // on.
  const connectedWorld = world();
  connectedWorld.events.on('badge', onBadge);
  connectedWorld.events.on('frameChange', onFrameChange);
  const alive = setInterval(() => send({ type: 'ka' }), KEEP_ALIVE);

  const start = (message: Message) => {
    const id = String(message.id);
    const field = readDocument(message);
    const hasKey = keyInUrl || message.payload?.extensions?.authorization?.['x-api-key'];
    const sessionToken = String(message.payload?.extensions?.sessionToken);
    // An unreadable document passes this check when the key is there, so it is reported as a
    // ValidationError and not as a lack of rights.
    const isAllowed = hasKey && (!field || mayListen(connectedWorld, sessionToken, field));
    if (!field || !isAllowed) {
      const errorType = isAllowed ? 'ValidationError' : 'UnauthorizedException';
      send({
        id,
        type: 'error',
        payload: { errors: [{ errorType, message: 'The subscription was refused' }] },
      });
      return;
    }
    subscriptions.set(id, field);
    send({ id, type: 'start_ack' });
  };

  socket.on('message', data => {
    let message: Message;
    try {
      // JSON such as null or 5 becomes an object without a type, which is then ignored instead of
      // throwing.
      message = Object(JSON.parse(String(data)));
    } catch {
      socket.close(1003);
      return;
    }
    if (message.type === 'connection_init') {
      // Five intervals, 300,000 ms, so a few late keep-alive messages do not end the connection.
      send({ type: 'connection_ack', payload: { connectionTimeoutMs: 5 * KEEP_ALIVE } });
    } else if (message.type === 'start') {
      start(message);
    } else if (message.type === 'stop') {
      subscriptions.delete(String(message.id));
      send({ id: message.id, type: 'complete' });
    }
  });
  // A broken frame ends its connection; unheard, it would end the process.
  socket.on('error', () => socket.terminate());
  // Also runs after terminate(); without it the world would go on calling the listeners of dead
  // connections.
  socket.on('close', () => {
    clearInterval(alive);
    connectedWorld.events.off('badge', onBadge);
    connectedWorld.events.off('frameChange', onFrameChange);
  });
}

/** Opens the real-time channel under /graphql and /graphql/realtime. */
export function openRealtimeChannel(server: Server, world: () => World) {
  const sockets = new WebSocketServer({ noServer: true, handleProtocols: () => 'graphql-ws' });
  // With this listener in place Node leaves the socket to it, so a request for another path must
  // be destroyed or it would hang.
  server.on('upgrade', (request, socket, head) => {
    if (!/^\/graphql(\/realtime)?\/?(\?|$)/.test(request.url ?? '')) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(request, socket, head, connection => serveConnection(world, connection, request));
  });
  return {
    /** Cuts every connection, as losing the network does. */
    disconnect: () => {
      for (const socket of sockets.clients) socket.terminate();
    },
  };
}
