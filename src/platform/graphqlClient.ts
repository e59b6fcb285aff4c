import { appData } from './appData';
import { buildValue } from './buildConfig';

export interface SubscriptionError {
  errorMessage?: string;
}

interface Observer<Data> {
  next: (data: Data) => void;
  /** Comes once; the subscription has ended then. */
  error: (failure: SubscriptionError) => void;
}

export interface GraphqlClient {
  query<Data>(document: string): Promise<Data>;
  mutate(request: { mutation: string }): Promise<unknown>;
  /** Returns what ends the subscription. */
  subscribe<Data>(document: string, observer: Observer<Data>): () => void;
}

interface ChannelMessage {
  type: string;
  payload?: {
    data?: unknown;
    errors?: { message?: string }[];
    connectionTimeoutMs?: number;
  };
}

const url = buildValue('APPSYNC_URL') ?? '';
const apiKey = buildValue('APPSYNC_API_KEY') ?? '';
const authorization = { host: /^https?:\/\/([^/]+)/.exec(url)?.[1] ?? '', 'x-api-key': apiKey };

/** How long the service may send nothing at all, unless it says otherwise. */
const SILENCE_LIMIT = 300_000;

/** The managed service has a host of its own for the real-time channel; under any other host it is a path. */
function channelUrl() {
  const base = url.includes('.appsync-api.')
    ? url.replace('.appsync-api.', '.appsync-realtime-api.')
    : `${url}/realtime`;
  const header = encodeURIComponent(btoa(JSON.stringify(authorization)));
  return `${base.replace(/^http/, 'ws')}?header=${header}&payload=${btoa('{}')}`;
}

async function post<Data>(token: string, query: string): Promise<Data> {
  const response = await fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-api-key': apiKey, Authorization: `Bearer ${token}` },
    body: JSON.stringify({ query, variables: {} }),
  });
  const { data, errors } = await response.json();
  if (!response.ok || !data) throw new Error(errors?.[0]?.message ?? `Status ${response.status}`);
  return data;
}

/** One connection a subscription: it ends with it, and the service has nothing to tell apart. */
function openSubscription<Data>(
  sessionToken: string,
  query: string,
  { next, error }: Observer<Data>,
): () => void {
  const socket = new WebSocket(channelUrl(), 'graphql-ws');
  let isOver = false;
  let silenceLimit = SILENCE_LIMIT;
  let silence: ReturnType<typeof setTimeout> | undefined;

  const send = (message: object) => socket.send(JSON.stringify(message));
  const end = () => {
    isOver = true;
    clearTimeout(silence);
    socket.close();
  };
  const fail = (errorMessage: string) => {
    if (isOver) return;
    end();
    error({ errorMessage });
  };
  const watchSilence = () => {
    clearTimeout(silence);
    silence = setTimeout(() => fail('The connection fell silent'), silenceLimit);
  };

  // Android cannot close a connection that is still being made, and opens it nevertheless.
  socket.onopen = () => (isOver ? socket.close() : send({ type: 'connection_init' }));
  socket.onclose = () => fail('The connection was closed');
  socket.onerror = () => fail('The connection failed');
  socket.onmessage = event => {
    if (isOver) return;
    const { type, payload }: ChannelMessage = JSON.parse(String(event.data));
    if (type === 'connection_ack') {
      silenceLimit = payload?.connectionTimeoutMs ?? SILENCE_LIMIT;
      const data = JSON.stringify({ query, variables: {} });
      send({ id: '1', type: 'start', payload: { data, extensions: { authorization, sessionToken } } });
    } else if (type === 'data') {
      next(payload?.data as Data);
    } else if (type === 'error' || type === 'connection_error') {
      fail(payload?.errors?.[0]?.message || 'The subscription was refused');
    }
    if (!isOver) watchSilence();
  };
  watchSilence();
  return end;
}

/** Queries carry the API key and the user's session; on the real-time channel the session travels beside the key. */
export const createClient = (token: string): GraphqlClient => ({
  query: document => post(token, document),
  mutate: ({ mutation }) => post(token, mutation),
  subscribe: (document, observer) => openSubscription(token, document, observer),
});

/** Sends a mark through the signed-in user's client, when there is one; nobody waits for it. */
export function markSeen(mutation: string): void {
  appData.appsyncClient?.mutate({ mutation }).catch(() => undefined);
}
