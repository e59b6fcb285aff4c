import type { IncomingHttpHeaders, ServerResponse } from 'node:http';
import type { Person } from '../world/records';
import type { TokenClaims } from '../world/tokens';
import type { World } from '../world/world';

export interface UploadedFile {
  filename: string;
  contentType: string;
  bytes: Buffer;
}

export interface Call {
  world: World;
  method: string;
  /** The path with its query, as it was asked for. */
  url: string;
  /** Scheme, host and port under which the caller reached the service; begins every URL in a response. */
  origin: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Record<string, unknown>;
  files: Record<string, UploadedFile>;
}

export interface SignedInCall extends Call {
  person: Person;
  claims: TokenClaims;
}

export interface Route {
  method: string;
  segments: string[];
  handle: (call: Call, signIn: () => SignedInCall) => unknown;
}

/** A response that is not "200 with a JSON body". */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: Buffer | string | object = '',
    readonly headers: Record<string, string> = {},
  ) {}
}

/** A response that stays open and goes on sending. */
export class EventStream {
  constructor(readonly open: (response: ServerResponse) => void) {}
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean);

function makeRoute(url: string, handle: Route['handle']): Route {
  const [method = '', path = ''] = url.split(' ');
  return { method, segments: segmentsOf(path), handle };
}

/** A route for everybody: `open('GET /api/flags', call => …)`. */
export const open = (url: string, handle: (call: Call) => unknown) => makeRoute(url, handle);

/** A route that needs a valid session token; the handler gets the person behind it. */
export const signedIn = (url: string, handle: (call: SignedInCall) => unknown) =>
  makeRoute(url, (_call, signIn) => handle(signIn()));

function paramsOf(route: Route, segments: string[]): Record<string, string> | undefined {
  if (route.segments.length !== segments.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, expected] of route.segments.entries()) {
    const actual = segments[index] ?? '';
    if (expected.startsWith('{')) params[expected.slice(1, -1)] = decode(actual);
    else if (expected !== actual) return undefined;
  }
  return params;
}

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** Finds the route for a path; of several matches the one with the fewest placeholders wins. */
export function matchRoute(routes: Route[], method: string, path: string) {
  const segments = segmentsOf(path);
  let best: { route: Route; params: Record<string, string> } | undefined;
  for (const route of routes) {
    if (route.method !== method) continue;
    const params = paramsOf(route, segments);
    if (params && (!best || Object.keys(params).length < Object.keys(best.params).length))
      best = { route, params };
  }
  return best;
}
