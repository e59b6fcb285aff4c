/*
 * Runs the browser's upload engine against a faked XMLHttpRequest and a faked post, to see that a
 * file whose request was aborted for silence goes out a second time.
 */
import { uploadEngine } from './index.web';

jest.mock('./postJson', () => ({
  ...jest.requireActual('./postJson'),
  postJson: async () => ({ status: 200, body: { token: 'receivers' } }),
}));
jest.mock('../mediaPicker/heldFiles', () => ({ readFile: async () => new Blob(['photo']) }));

const requests: FakeRequest[] = [];

class FakeRequest {
  upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {};
  onabort?: () => void;
  onloadend?: () => void;
  open() {}
  setRequestHeader() {}
  send() {
    requests.push(this);
  }
  /**
   * Rejects the transfer through onabort first, then lets onloadend clear its timer, the order a
   * browser keeps.
   */
  abort() {
    this.onabort?.();
    this.onloadend?.();
  }
}

test('a file is sent again when the network stays silent, but not while its bytes still leave', async () => {
  Object.assign(globalThis, { XMLHttpRequest: FakeRequest });
  jest.useFakeTimers();
  const job = {
    token: 't',
    albumId: 0,
    playlists: [],
    friends: [],
    captions: [],
    metaDatas: [],
    payload: [],
  };
  await uploadEngine.startUpload({ ...job, imageUrls: ['blob:a'] });
  await jest.advanceTimersByTimeAsync(100_000);
  // Progress at 100,000 ms restarts the limit of 120,000, so it runs out at 220,000: still one
  // request at 200,000, a second by 230,000.
  requests[0]?.upload.onprogress?.({ loaded: 1, total: 5 });
  await jest.advanceTimersByTimeAsync(100_000);
  expect(requests).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(requests).toHaveLength(2);
});
