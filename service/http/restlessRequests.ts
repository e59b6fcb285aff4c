import { createHash } from 'node:crypto';

const WINDOW_MS = 2000;
/** Polls and pings stay far below; files that are sent differ from each other. */
const MOST = 10;

interface SentRequest {
  method: string;
  url: string;
  body: Buffer;
}

/** Notices an application that does not rest: the same request goes out again and again. */
export class RestlessRequests {
  /** In words for whoever reads why a test failed. */
  readonly found = new Set<string>();
  private recent: { at: number; key: string }[] = [];

  note({ method, url, body }: SentRequest) {
    // A ping, of which the application sends one before each fact for its statistics.
    if (method === 'HEAD') return;
    const at = performance.now();
    const key = `${method} ${url} ${createHash('sha1').update(body).digest('base64')}`;
    this.recent = this.recent.filter(request => at - request.at < WINDOW_MS);
    this.recent.push({ at, key });
    if (this.recent.filter(request => request.key === key).length > MOST)
      this.found.add(`More than ${MOST} times within ${WINDOW_MS / 1000} s: ${method} ${url}`);
  }
}
