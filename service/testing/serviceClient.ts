/*
 * Gives tests a running service and helpers to talk to it over HTTP. Calling startClient registers
 * the hooks, so it belongs in the body of a suite and not inside a test. The helpers share the one
 * service variable that the hooks fill anew for each test.
 */
import { type Service, startService } from '../startService';
import type { TokenClaims } from '../world/tokens';

export interface SharedPlaylist {
  id: number;
  name: string;
  type: string;
  picture_count: number;
}

interface Question {
  token?: string | undefined;
  body?: object;
  form?: FormData;
  headers?: Record<string, string>;
}

/**
 * Milliseconds before until gives up. The test's own timeout must be longer, or it ends before the
 * final comparison can report the difference.
 */
const PATIENCE = 10_000;

/** Starts a service of its own before each test and stops it afterwards. */
export function startClient() {
  let service: Service;
  beforeEach(async () => {
    service = await startService({ processingTime: 500 });
  });
  afterEach(() => service.close());

  // A form goes out untouched, so that fetch can set the multipart header with its boundary, and
  // it takes precedence over body. The caller's headers are spread last and override the defaults.
  async function ask(method: string, path: string, { token, body, form, headers }: Question = {}) {
    const response = await fetch(service.origin + path, {
      method,
      headers: {
        ...(body && { 'content-type': 'application/json' }),
        ...(token && { authorization: `Bearer ${token}` }),
        ...headers,
      },
      body: form ?? (body && JSON.stringify(body)),
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, body: (isJson ? JSON.parse(text) : text) as unknown };
  }

  return {
    ask,
    // A function, because the service exists only once beforeEach has run; a plain value would be
    // read too early and stay undefined.
    origin: () => service.origin,
    world: () => service.world,
    signIn: async (username: string) => {
      const { body } = await ask('POST', '/api/v1/auth/signin', {
        body: { username, password: 'lumora123' },
      });
      return (body as { token: string }).token;
    },
    // Decodes the second of the token's dot-separated parts; the signature is not checked here.
    claims: (token: string) =>
      JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString()) as TokenClaims,
    /** Asks again until the response is the expected one. */
    until: async (question: () => Promise<unknown>, expected: unknown) => {
      const end = Date.now() + PATIENCE;
      let response = await question();
      // JSON text depends on the order of the keys. A response that differs only in that keeps the
      // loop going until time is up, and then still passes toEqual.
      while (JSON.stringify(response) !== JSON.stringify(expected) && Date.now() < end) {
        await new Promise(resolve => setTimeout(resolve, 20));
        response = await question();
      }
      expect(response).toEqual(expected);
    },
  };
}
