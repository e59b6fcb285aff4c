import { createHash } from 'node:crypto';

const WINDOW_MS = 2000;
/** Polls stay far below, and so does whoever taps one notification after the other; files that are sent differ. */
const MOST = 30;

interface SentRequest {
  /** Two phones may well ask for the same at once. */
  token: string | undefined;
  method: string;
  url: string;
  body: Buffer;
}

/** Notices an application that does not rest: the same request goes out again and again. */
export class RestlessRequests {
  /** In words for whoever reads why a test failed. */
  readonly found = new Set<string>();
  private recent: { at: number; key: string }[] = [];

  note({ token, method, url, body }: SentRequest) {
    // A ping, of which the application sends one before each fact for its statistics.
    if (method === 'HEAD') return;
    const at = performance.now();
    const key = `${token} ${method} ${url} ${createHash('sha1').update(body).digest('base64')}`;
    this.recent = this.recent.filter(request => at - request.at < WINDOW_MS);
    this.recent.push({ at, key });
    if (this.recent.filter(request => request.key === key).length > MOST)
      this.found.add(`More than ${MOST} times within ${WINDOW_MS / 1000} s: ${method} ${url}`);
  }
}
