import { type IncomingMessage, request } from 'node:http';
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

interface Body {
  bytes: Buffer;
  /** False when the connection broke on the way. */
  isWhole: boolean;
}

export interface Answered {
  status: number;
  headers: [string, string][];
  /** Still on its way; it never rejects. */
  body: Promise<Body>;
}

const bodyOf = (response: IncomingMessage) =>
  new Promise<Body>(resolve => {
    const chunks: Buffer[] = [];
    const end = (isWhole: boolean) => () => resolve({ bytes: Buffer.concat(chunks), isWhole });
    response.on('data', chunk => chunks.push(chunk));
    response.on('end', end(true)).on('error', end(false)).on('close', end(false));
  });

function exchange(address: string, options: Sent): Promise<Answered> {
  const { method, headers, body, signal, outlivesProcess } = options;
  return new Promise((resolve, reject) => {
    const all = { ...headers, host: SERVICE_HOST, 'content-length': body?.length ?? 0 };
    const sent = request(toService(address), { method, headers: all }, response =>
      resolve({
        status: response.statusCode ?? 0,
        headers: Object.entries(response.headers).map(([name, value]) => [name, String(value)]),
        body: bodyOf(response),
      }),
    );
    device.requestsUnderWay += 1;
    const cancel = () => sent.destroy(new Error('The request was cancelled'));
    const breakOff = () => sent.destroy();
    signal?.addEventListener('abort', cancel);
    if (!outlivesProcess) device.events.on('process.end', breakOff).on('process.sleep', breakOff);
    sent.on('error', reject).on('close', () => {
      device.requestsUnderWay -= 1;
      device.events.off('process.end', breakOff).off('process.sleep', breakOff);
    });
    sent.end(body ? Buffer.from(body) : undefined);
  });
}

/** Settles with the head of the response. */
export const open = (address: string, options: Sent = {}) => toScript(exchange(address, options));

async function wholeExchange(address: string, options: Sent) {
  const { body, ...head } = await exchange(address, options);
  const { bytes, isWhole } = await body;
  if (!isWhole) throw new Error('The connection broke');
  return { ...head, body: bytes };
}

export const send = (address: string, options: Sent = {}) => toScript(wholeExchange(address, options));
