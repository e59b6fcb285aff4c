/*
 * Drives the upload engine with a scripted transport and fake timers. `setUp` builds the engine
 * and records what it sends and emits; each sending takes the next response of the script, and
 * once that is used up, files count as stored. A job begins in a timer, so a test starts it,
 * advances the clock and then compares `log`, `events` or `sent` with what it expects.
 */
import { createUploadEngine } from './createUploadEngine';
import type {
  KeptJob,
  TransportResponse,
  UploadChannel,
  UploadEvent,
  UploadJob,
  UploadTransport,
} from './types';

// The engine asks this only when a file failed before any of it left. The service always answers
// here, so such a failure counts as the phone's own.
jest.mock('../connectivity', () => ({ connectivity: { ping: async () => true } }));

const stored: TransportResponse = { status: 200, body: { success: true } };
/**
 * Status 422 is a final answer that is not asked for again, unlike 408, 429 and those from 500 on,
 * so one is enough to refuse a file.
 */
const refused: TransportResponse = { status: 422, body: { message: 'No' } };
const receivers: TransportResponse = {
  status: 200,
  body: { token: 'receivers', trackerIds: [{ type: 'playlist', receiver: 5, trackerId: 't' }] },
};

/** One response a request of a file, in order; "lost" stands for a connection that broke, "unpacked" for a full disk. */
type Script = (TransportResponse | 'lost' | 'never' | 'unpacked')[];

/**
 * A name serves as the file's path and also marks its payload item, by which the tests recognise
 * what the finished event lists.
 */
function makeJob(names: string[]): UploadJob {
  const payload = names.map(fullFilePath => ({ fullFilePath }));
  const captions = names.map(() => '');
  return {
    token: 'session',
    imageUrls: names,
    captions,
    albumId: 0,
    playlists: [5],
    friends: [],
    metaDatas: [],
    payload,
  };
}

interface SetUpOptions extends Pick<UploadTransport, 'beforeSuspension' | 'filesAtOnce'> {
  post?: TransportResponse;
  kept?: KeptJob[];
}

/**
 * What remains in `own` is spread last into the transport, so a test can add `filesAtOnce` or
 * `beforeSuspension`.
 */
function setUp(script: Script, { post = receivers, kept, ...own }: SetUpOptions = {}) {
  const sent: { file: string; token: string; fields: Record<string, string> }[] = [];
  const transport: UploadTransport = {
    post: async () => post,
    sendFile: async ({ filePath, token, fields, onProgress }) => {
      sent.push({ file: filePath, token, fields });
      const response = script.shift() ?? stored;
      // Stays pending even after an abort, like a file that is under way for as long as the test
      // lasts.
      if (response === 'never') return new Promise(() => {});
      // Thrown before any progress, so the engine takes it for a failure of the phone. "lost"
      // throws after progress of 0.5 and is repeated without being counted.
      if (response === 'unpacked') throw new Error('There is no room');
      onProgress(0.5);
      if (response === 'lost') throw new Error('lost');
      return response;
    },
    // Against the limit of 100 set below, "huge" is too large with 1000 and other names fit with
    // 10; "gone" has no size, as if it could not be read.
    fileSize: async path => (path.startsWith('gone') ? undefined : path.startsWith('huge') ? 1000 : 10),
    keptJobs: async () => kept ?? [],
    ...own,
  };
  const engine = createUploadEngine(transport);
  engine.setFileSizeLimit(100);
  const log: string[] = [];
  const events: UploadEvent[] = [];
  for (const channel of ['progress', 'completed', 'error', 'cancelled'] as UploadChannel[]) {
    engine.addListener(channel, event => {
      events.push(event);
      // Byte progress comes anew with each attempt, so it stays in `events` but out of the
      // compared log.
      if (event.event !== 'uploadingWithBytesSent') {
        log.push(
          [channel, event.event, event.currentIndex, event.filePath]
            .filter(part => part !== undefined)
            .join(' '),
        );
      }
    });
  }
  return { engine, log, events, sent };
}

const trackers = 'progress didCreateRecevierToken';
const done = (index: number, name: string) => `progress didUploadImageAtIndex ${index} ${name}`;
const failed = (index: number, name: string) => `progress didUploadImageAtIndexWithError ${index} ${name}`;
const finished = 'completed didFinishUploading';
const broken = 'error didFinishUploadingWithError';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row holds the name, the files, the script, the expected log and the indexes of the payload
// items that the finished event must list.
test.each<[string, string[], Script, string[], number[]]>([
  ['all files arrive', ['a', 'b'], [], [trackers, done(0, 'a'), done(1, 'b'), finished], [0, 1]],
  [
    'a refused file leaves the others alone',
    ['a', 'b'],
    [refused, stored],
    [trackers, failed(0, 'a'), done(1, 'b'), finished],
    [1],
  ],
  ['a lost connection is no refusal', ['a'], Array(12).fill('lost'), [trackers, done(0, 'a'), finished], [0]],
  [
    'a service that keeps failing refuses the file',
    ['a', 'b'],
    Array(5).fill({ status: 503, body: undefined }),
    [trackers, failed(0, 'a'), done(1, 'b'), finished],
    [1],
  ],
  [
    'a file that the phone cannot pack does not hold up the others',
    ['a', 'b'],
    Array(5).fill('unpacked'),
    [trackers, failed(0, 'a'), done(1, 'b'), finished],
    [1],
  ],
  [
    'files that vanished or are too large are not sent',
    ['gone', 'huge', 'c'],
    [],
    [trackers, failed(0, 'gone'), failed(1, 'huge'), done(2, 'c'), finished],
    [2],
  ],
  [
    'status 200 alone stores nothing',
    ['portal', 'denied'],
    [
      { status: 200, body: undefined },
      { status: 200, body: { success: false } },
    ],
    [trackers, failed(0, 'portal'), failed(1, 'denied'), finished],
    [],
  ],
  ['an ended session ends the job', ['a', 'b'], [{ status: 401, body: {} }], [trackers, broken], []],
])('%s', async (_name, files, script, expected, storedIndexes) => {
  const { engine, log, events } = setUp(script);
  const job = makeJob(files);
  await engine.startUpload(job);
  // The job is taken, but its first event waits for a timer, which the fake clock has not run yet.
  expect(events).toEqual([]);
  // Long enough for the slowest row: twelve lost attempts pause for 1, 2 and 4 seconds and then
  // nine times 5, which makes 52 seconds. Five failures of the service need 12, as no pause
  // follows the last.
  await jest.advanceTimersByTimeAsync(120_000);
  expect(log).toEqual(expected);
  // A job that was broken off has no finished event, which counts as an empty list here.
  const items = events.find(({ event }) => event === 'didFinishUploading')?.items ?? [];
  expect(items).toEqual(storedIndexes.map(index => job.payload[index]));
});

test('a job without receivers fails as a whole, and the next one still waits', async () => {
  const { engine, log, sent } = setUp([], { post: refused });
  const waiting: string[][] = [];
  // Asked during the event itself: the failed job is still in the queue but counts as handled, so
  // only "b" is left at the first error.
  engine.addListener('error', () => waiting.push(engine.filesToSend()));
  await engine.startUpload(makeJob(['a']));
  await engine.startUpload(makeJob(['b']));
  await jest.advanceTimersByTimeAsync(1000);
  expect(log).toEqual([broken, broken]);
  expect(waiting).toEqual([['b'], []]);
  expect(sent).toEqual([]);
});

test('a cancelled job reports it at once and nothing after; the next job runs', async () => {
  // "a" is stored and "b" is still under way when the job is cancelled.
  const { engine, log } = setUp([stored, 'never']);
  await engine.startUpload(makeJob(['a', 'b']));
  await jest.advanceTimersByTimeAsync(10);
  engine.cancelUpload();
  // Checked without advancing the clock, since the event must come before `cancelUpload` returns.
  expect(log).toEqual([trackers, done(0, 'a'), 'cancelled didCancelUploading']);
  log.length = 0;
  // With an empty queue there is nothing to cancel, so this adds no event.
  engine.cancelUpload();
  await engine.startUpload(makeJob(['c']));
  await jest.advanceTimersByTimeAsync(10);
  expect(log).toEqual([trackers, done(0, 'c'), finished]);
});

test('a job whose files are all gone is not taken', async () => {
  const { engine, log } = setUp([]);
  await expect(engine.startUpload(makeJob(['gone']))).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(10);
  expect(log).toEqual([]);
});

test('after a restart a job goes on where it was, with the new token', async () => {
  // Jobs are kept without their token; `retryUpload` has to supply the new one.
  const { token: _token, ...job } = makeJob(['a', 'b']);
  const { engine, log, sent, events } = setUp([], {
    kept: [{ ...job, id: 'kept', stored: [0], handled: 1 }],
  });
  await engine.retryUpload({ token: 'renewed' });
  await jest.advanceTimersByTimeAsync(10);
  expect(log).toEqual([trackers, done(1, 'b'), finished]);
  // Only "b" leaves, since `handled` is 1. Its `fileId` joins the kept id and the index, so it is
  // the same name as before the restart.
  expect(sent).toMatchObject([
    { file: 'b', token: 'renewed', fields: { uploadToken: 'receivers', fileId: 'kept-1' } },
  ]);
  // Both items are listed: index 0 from the kept job and index 1 from this run.
  expect(events.at(-1)?.items).toHaveLength(2);
});

// Either way no job is left to go on with, and the engine reports that as a cancellation.
test.each([
  ['nothing was kept', []],
  ['its files are gone', [{ ...makeJob(['gone']), id: 'kept', stored: [], handled: 0 }]],
])('after a restart a job that cannot go on is cancelled: %s', async (_name, kept) => {
  const { engine, log } = setUp([], { kept });
  await engine.retryUpload({ token: 'renewed' });
  await jest.advanceTimersByTimeAsync(10);
  expect(log).toEqual(['cancelled didCancelUploading']);
});

test('a job that has begun needs no timer, which would stand still in the background', async () => {
  const { engine, log } = setUp([]);
  await engine.startUpload(makeJob(['a', 'b', 'c']));
  // Runs the one timer that starts the job, but none that would be set after it.
  jest.runOnlyPendingTimers();
  // The real `setImmediate` comes after the pending promise callbacks, so the whole job must get
  // through on those alone.
  await new Promise(jest.requireActual('node:timers').setImmediate);
  expect(log).toEqual([trackers, done(0, 'a'), done(1, 'b'), done(2, 'c'), finished]);
});

test('several files are under way at once where that is wanted, and are reported in their order', async () => {
  // Only "a" hangs. "b" and "c" are answered, but their results wait for it, and "d" does not
  // leave because no file counts as handled yet.
  const { engine, log, sent } = setUp(['never'], { filesAtOnce: 3 });
  await engine.startUpload(makeJob(['a', 'b', 'c', 'd']));
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent.map(({ file }) => file)).toEqual(['a', 'b', 'c']);
  expect(log).toEqual([trackers]);
});

test('before a suspension the remaining files leave at once, each of them once', async () => {
  let suspend: (() => void) | undefined;
  const { engine, log, sent } = setUp([stored, 'never'], {
    beforeSuspension(handOver) {
      // Keeps the engine's callback so that the test can decide when the suspension comes.
      suspend = handOver;
      return () => undefined;
    },
  });
  await engine.startUpload(makeJob(['a', 'b', 'c', 'd']));
  await jest.advanceTimersByTimeAsync(1000);
  // One file at a time is the default, so "c" and "d" wait behind the hanging "b".
  expect(sent.map(({ file }) => file)).toEqual(['a', 'b']);

  suspend?.();
  // The engine keeps one sending for each index, so a second call finds them begun and sends
  // nothing.
  suspend?.();
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent.map(({ file }) => file)).toEqual(['a', 'b', 'c', 'd']);
  // The results wait for that of "b".
  expect(log).toEqual([trackers, done(0, 'a')]);
});
