import { request } from 'node:http';

interface Sent {
  method?: string;
  headers?: Record<string, string>;
  body?: unknown;
}

/** The local service reads the fields of a form from either encoding. */
function encode(body: unknown): { text: string; type?: string } {
  if (body === undefined || typeof body === 'string') return { text: body ?? '' };
  const fields = [...(body as FormData).entries()].map(([name, value]) => [name, String(value)]);
  return { text: String(new URLSearchParams(fields)), type: 'application/x-www-form-urlencoded' };
}

/** For tests: a fetch that leads a fixed host to the service that runs, and hears of every refusal. */
export const serviceFetch =
  (host: string, origin: () => string, refused: (what: string) => void) =>
  (url: string, { method = 'GET', headers, body }: Sent = {}) =>
    new Promise<Pick<Response, 'ok' | 'status' | 'text' | 'json'>>((resolve, reject) => {
      const { text, type } = encode(body);
      const target = url.replace(host, origin());
      const sent = request(target, {
        method,
        // Without its length the body of a DELETE would go out unframed.
        headers: {
          ...headers,
          ...(type && { 'content-type': type }),
          'content-length': String(Buffer.byteLength(text)),
        },
      });
      sent.on('error', reject);
      sent.on('response', response => {
        const chunks: Buffer[] = [];
        response.on('data', chunk => chunks.push(chunk));
        response.on('end', () => {
          const received = String(Buffer.concat(chunks));
          const status = response.statusCode ?? 0;
          const ok = status < 400;
          if (!ok) refused(`${method} ${url}: ${status} ${received}`);
          resolve({
            ok,
            status,
            text: () => Promise.resolve(received),
            json: () => Promise.resolve().then(() => JSON.parse(received)),
          });
        });
      });
      sent.end(text);
    });
