import type { ProcessingTracker } from '@/core/records/uploadRecords';
import { connectivity } from '../connectivity';
import { REACHABILITY_TIMEOUT } from '../connectivity/ping';
import { askUntilAnswered } from './askUntilAnswered';
import { createChannels } from './createChannels';
import { isAccepted, isStorageFull, isStored } from './readResponse';
import {
  type KeptJob,
  type TransportResponse,
  type UploadEngine,
  type UploadTransport,
  uploadEvents,
} from './types';

interface QueuedJob extends KeptJob {
  token: string;
}

interface ReceiversResponse {
  token?: string;
  trackerIds?: ProcessingTracker[];
}

/** Sends the files of one job after another; the platform gives the transport. */
export function createUploadEngine(transport: UploadTransport): UploadEngine {
  const { emit, addListener, removeListener } = createChannels();
  let apiURL = '';
  let bucketPrefix = '';
  let fileSizeLimit = Number.POSITIVE_INFINITY;
  let queue: QueuedJob[] = [];
  let running: AbortController | undefined;

  const keep = () => transport.keepJobs?.(queue.map(({ token: _token, ...job }) => job));

  async function requestReceivers(job: QueuedJob, signal: AbortSignal) {
    const { albumId, playlists: playlistIds, friends } = job;
    const response = await askUntilAnswered(
      () =>
        transport.post(`${apiURL}/v2/photos/receivers`, job.token, { albumId, playlistIds, friends }, signal),
      signal,
    );
    const receivers = response.body as ReceiversResponse | undefined;
    return isAccepted(response) && receivers?.token
      ? receivers
      : { failure: response.body ?? response.status };
  }

  async function isSendable(job: QueuedJob, index: number) {
    const size = await transport.fileSize(job.imageUrls[index] ?? '');
    const isVideo = job.payload[index]?.mime?.includes('video');
    return size !== undefined && (isVideo || size <= fileSizeLimit);
  }

  async function sendFile(job: QueuedJob, index: number, uploadToken: string, signal: AbortSignal) {
    const filePath = job.imageUrls[index] ?? '';
    const { fileName = filePath.split('/').pop() ?? '', mime, thumbnail } = job.payload[index] ?? {};
    const posterPath = mime?.includes('video') ? thumbnail : undefined;
    const fields: Record<string, string> = {
      uploadToken,
      // The response may be what was lost: by this name the service knows a file that it already has.
      fileId: `${job.id}-${index}`,
      caption: job.captions[index] ?? '',
      metadata: JSON.stringify(job.metaDatas[index] ?? {}),
    };
    if (bucketPrefix) fields.bucketPrefix = bucketPrefix;
    let hasLeft = false;
    const onProgress = (progress: number) => {
      hasLeft ||= progress > 0;
      if (!signal.aborted) emit('progress', { event: uploadEvents.bytesSent, filePath, progress });
    };
    const url = `${apiURL}/v3/photos/upload`;
    return askUntilAnswered(
      () => {
        hasLeft = false;
        return transport.sendFile({
          url,
          token: job.token,
          fields,
          filePath,
          fileName,
          mime,
          posterPath,
          onProgress,
          signal,
        });
      },
      signal,
      // A file that does not leave although the service answers cannot be sent.
      async () => !hasLeft && (await connectivity.ping(apiURL, REACHABILITY_TIMEOUT)),
    );
  }

  function report(job: QueuedJob, currentIndex: number, response: TransportResponse | undefined) {
    const filePath = job.imageUrls[currentIndex];
    if (!response || !isStored(response)) {
      emit('progress', {
        event: uploadEvents.fileRefused,
        currentIndex,
        filePath,
        isStorageFull: isStorageFull(response),
      });
      return;
    }
    job.stored.push(currentIndex);
    const metadata = { endUploadTime: Date.now() };
    emit('progress', {
      event: uploadEvents.fileStored,
      currentIndex,
      filePath,
      elapsed: job.handled,
      metadata,
    });
  }

  /** Nothing more of it will be sent; others may wait behind it. */
  function breakOff(job: QueuedJob, error: unknown) {
    job.handled = job.imageUrls.length;
    emit('error', { event: uploadEvents.failed, error });
  }

  /** A refused file does not end its job; an ended session does. */
  async function run(job: QueuedJob, signal: AbortSignal) {
    const receivers = await requestReceivers(job, signal);
    if (signal.aborted) return;
    if ('failure' in receivers) {
      breakOff(job, receivers.failure);
      return;
    }
    const trackerIds = receivers.trackerIds ?? [];
    emit('progress', { event: uploadEvents.trackersIssued, token: { trackerIds } });
    const sendings: Promise<TransportResponse | undefined>[] = [];
    const send = (index: number) => {
      sendings[index] ??= isSendable(job, index).then(isFit =>
        isFit && !signal.aborted ? sendFile(job, index, receivers.token ?? '', signal) : undefined,
      );
      return sendings[index];
    };
    const unsubscribe = transport.beforeSuspension?.(() => {
      for (let index = job.handled; index < job.imageUrls.length; index += 1) void send(index);
    });
    await sendInTurn(job, send, signal).finally(unsubscribe);
  }

  /** Results are reported in the order of the job, also when its files have left all at once. */
  async function sendInTurn(
    job: QueuedJob,
    send: (index: number) => Promise<TransportResponse | undefined>,
    signal: AbortSignal,
  ) {
    const { filesAtOnce = 1 } = transport;
    const sendNext = () => {
      const end = Math.min(job.handled + filesAtOnce, job.imageUrls.length);
      for (let index = job.handled; index < end; index += 1) void send(index);
    };
    sendNext();
    while (job.handled < job.imageUrls.length) {
      const currentIndex = job.handled;
      const response = await send(currentIndex);
      if (signal.aborted) return;
      if (response?.status === 401) {
        breakOff(job, response.body ?? response.status);
        return;
      }
      job.handled += 1;
      // The next file already leaves while the screens take note of this one.
      sendNext();
      await transport.betweenFiles?.(signal);
      if (signal.aborted) return;
      report(job, currentIndex, response);
      if (signal.aborted) return;
      keep();
    }
    const items = job.payload.filter((_item, index) => job.stored.includes(index));
    emit('completed', { event: uploadEvents.finished, items });
  }

  async function work() {
    if (running) return;
    while (queue[0]) {
      const job = queue[0];
      const controller = new AbortController();
      running = controller;
      await run(job, controller.signal);
      // Whoever cancelled has emptied the queue, and another job may have begun since.
      if (controller.signal.aborted) return;
      running = undefined;
      queue = queue.filter(other => other !== job);
      keep();
    }
  }

  /** The caller that waits for its job to be taken goes on first; only then come events. */
  const workSoon = () => setTimeout(work, 0);

  function drop() {
    const hadJobs = queue.length > 0;
    queue = [];
    running?.abort();
    running = undefined;
    keep();
    return hadJobs;
  }

  /** One file that can be read is enough; the others count as refused. */
  async function canGoOn(job: KeptJob) {
    for (const filePath of job.imageUrls.slice(job.handled)) {
      if ((await transport.fileSize(filePath)) !== undefined) return true;
    }
    return false;
  }

  return {
    addListener,
    removeListener,
    setApiURL(url) {
      apiURL = url;
    },
    setBucketPrefix(prefix) {
      bucketPrefix = prefix;
    },
    setFileSizeLimit(bytes) {
      fileSizeLimit = bytes;
    },
    async startUpload(job) {
      const id = `${Date.now()}-${Math.random().toString(36).slice(2)}`;
      const queued: QueuedJob = { ...job, id, stored: [], handled: 0 };
      if (!(await canGoOn(queued))) throw new Error('None of the files can be read');
      queue.push(queued);
      keep();
      workSoon();
    },
    async retryUpload({ token }) {
      if (queue.length > 0) return;
      const kept = (await transport.keptJobs?.()) ?? [];
      const alive = await Promise.all(kept.map(canGoOn));
      // A new job may have come while the old ones were looked up.
      if (queue.length > 0) return;
      queue = kept.filter((_job, index) => alive[index]).map(job => ({ ...job, token }));
      if (queue.length > 0) workSoon();
      else setTimeout(() => emit('cancelled', { event: uploadEvents.cancelled }), 0);
    },
    // Reported before the call returns: later, the event could meet the next job.
    cancelUpload() {
      if (drop()) emit('cancelled', { event: uploadEvents.cancelled });
    },
    filesToSend: () =>
      queue.flatMap(({ imageUrls, payload, handled }) => [
        ...imageUrls.slice(handled),
        ...payload.slice(handled).flatMap(({ thumbnail }) => thumbnail ?? []),
      ]),
    async createSession(token) {
      for (const job of queue) job.token = token;
    },
    async closeSession() {
      drop();
    },
  };
}
