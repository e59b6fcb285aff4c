import { SubscriptionGQL } from '@/core/notifications/badgeDocuments';
import { createClient } from './graphqlClient';

jest.mock('./buildConfig', () => ({
  buildValue: (key: string) => ({ APPSYNC_URL: 'https://news.example/graphql', APPSYNC_API_KEY: 'k' })[key],
}));

class FakeSocket {
  static last: FakeSocket;
  sent: { type: string; payload?: { data: string; extensions: unknown } }[] = [];
  isClosed = false;
  onopen?: () => void;
  onclose?: () => void;
  onmessage?: (event: { data: string }) => void;

  constructor(
    readonly base: string,
    readonly protocol: string,
  ) {
    FakeSocket.last = this;
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close() {
    this.isClosed = true;
    this.onclose?.();
  }
  receive(message: object) {
    this.onmessage?.({ data: JSON.stringify(message) });
  }
}

const next = jest.fn();
const error = jest.fn();

function subscribe() {
  const unsubscribe = createClient('t').subscribe(SubscriptionGQL('a"b'), { next, error });
  const socket = FakeSocket.last;
  socket.onopen?.();
  socket.receive({ type: 'connection_ack', payload: { connectionTimeoutMs: 1000 } });
  return { socket, unsubscribe };
}

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.WebSocket = FakeSocket as never;
});

test('a subscription starts after the handshake and passes on its data', () => {
  const { socket } = subscribe();
  expect(socket.base).toMatch(/^wss:\/\/news\.example\/graphql\/realtime\?header=/);
  expect(socket.sent.map(({ type }) => type)).toEqual(['connection_init', 'start']);
  expect(JSON.parse(socket.sent[1]?.payload?.data ?? '').query).toContain('(username: "a\\"b")');
  socket.receive({ type: 'data', payload: { data: { a: 1 } } });
  expect(next).toHaveBeenCalledWith({ a: 1 });
});

test.each<[string, (socket: FakeSocket) => void]>([
  ['is refused', socket => socket.receive({ type: 'error', payload: { errors: [{ message: 'No' }] } })],
  ['is closed', socket => socket.close()],
  ['falls silent', () => jest.advanceTimersByTime(1000)],
])('a subscription that %s reports it once', (_case, disturb) => {
  const { socket } = subscribe();
  disturb(socket);
  jest.advanceTimersByTime(5000);
  expect(error.mock.calls).toEqual([[{ errorMessage: expect.any(String) }]]);
  expect(socket.isClosed).toBe(true);
});

test('an ended subscription reports nothing more', () => {
  const { socket, unsubscribe } = subscribe();
  unsubscribe();
  socket.receive({ type: 'data', payload: { data: {} } });
  jest.advanceTimersByTime(5000);
  expect(next).not.toHaveBeenCalled();
  expect(error).not.toHaveBeenCalled();
});

test('a subscription that ended while its connection was being made leaves none open', () => {
  const unsubscribe = createClient('t').subscribe(SubscriptionGQL('ann'), { next, error });
  const socket = FakeSocket.last;
  unsubscribe();
  socket.isClosed = false;
  socket.onopen?.();
  expect(socket.isClosed).toBe(true);
  expect(socket.sent).toEqual([]);
});
