import { request } from 'node:http';
import { device, toScript } from './device';

export const SERVICE_ORIGIN = 'http://service.example';
const SERVICE_HOST = new URL(SERVICE_ORIGIN).host;

/** The build names a host that does not exist, since the port of the local service is known only once it runs. */
export function toService(address: string): string {
  const url = new URL(address);
  if (url.hostname !== SERVICE_HOST || !device.serviceOrigin)
    throw new Error(`${url.host} cannot be reached`);
  return address.replace(SERVICE_HOST, new URL(device.serviceOrigin).host);
}

interface Sent {
  method?: string;
  headers?: Record<string, string>;
  body?: Uint8Array | null;
  signal?: AbortSignal;
  /** The system goes on with it when the process of the application ends. */
  outlivesProcess?: boolean;
}

export interface Received {
  status: number;
  headers: [string, string][];
  body: Buffer;
}

async function exchange(address: string, options: Sent): Promise<Received> {
  const { method, headers, body, signal, outlivesProcess } = options;
  device.requestsUnderWay += 1;
  try {
    return await new Promise((resolve, reject) => {
      const all = { ...headers, host: SERVICE_HOST, 'content-length': body?.length ?? 0 };
      const sent = request(toService(address), { method, headers: all }, response => {
        const chunks: Buffer[] = [];
        response.on('data', chunk => chunks.push(chunk)).on('error', reject);
        response.on('end', () =>
          resolve({
            status: response.statusCode ?? 0,
            headers: Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
            body: Buffer.concat(chunks),
          }),
        );
      });
      signal?.addEventListener('abort', () => sent.destroy(new Error('The request was cancelled')));
      const breakOff = () => sent.destroy();
      if (!outlivesProcess) device.events.on('process.end', breakOff);
      sent.on('error', reject).on('close', () => device.events.off('process.end', breakOff));
      sent.end(body ? Buffer.from(body) : undefined);
    });
  } finally {
    device.requestsUnderWay -= 1;
  }
}

export const send = (address: string, options: Sent = {}) => toScript(exchange(address, options));
