import { hostedEvents } from '../../../service/events/hostedEvents';
import { gifts } from '../../../service/gifts/gifts';
import { type Service, startService } from '../../../service/startService';
import type { Lumora } from '../lumora';
import { SERVICE_HOST } from './localBuild';
import { serviceFetch } from './serviceFetch';

/** How to call a method, and what the application reads in the result. */
export type Row = [call: () => unknown, expected: unknown];

export type Rows = {
  [Member in keyof typeof Lumora]?: { [Method in keyof (typeof Lumora)[Member]]?: Row };
};

let service: Service;

/** Starts a service with the first people and pictures; the result collects every refused request. */
export async function startServiceUnderTest() {
  service = await startService({ processingTime: 10 });
  const refusals: string[] = [];
  const reach = serviceFetch(
    SERVICE_HOST,
    () => service.origin,
    refusal => refusals.push(refusal),
  );
  globalThis.fetch = reach as unknown as typeof fetch;
  return refusals;
}

export const serviceOrigin = () => service.origin;
export const world = () => service.world;
/** The service does what this request asks for, and its response never arrives. */
export const loseResponse = (path: string) => service.desk.addFault({ path, loseResponse: true });
export const stopServiceUnderTest = () => service.close();

export function found<Item>(item: Item | null | undefined): Item {
  if (item === undefined || item === null) throw new Error('The service starts without what this test needs');
  return item;
}

export const person = (name = 'hannah') =>
  found(service.world.people.find(({ username }) => username.startsWith(`${name}@`)));
export const token = (name?: string) => service.world.tokens.issue(person(name));
export const playlist = (name = 'Living Room') =>
  found(service.world.playlists.find(entry => entry.name === name));
export const frame = (name = 'Living Room') => found(service.world.frames.find(entry => entry.name === name));
export const album = () => found(service.world.albums.find(({ title }) => title === "Ruth's Garden"));
export const picture = () =>
  found([...service.world.pictures.values()].find(({ albumId }) => albumId === album().id));
export const gift = () => found(service.world.store(gifts)[0]);
export const event = () => found(service.world.store(hostedEvents)[0]);

export function slideOf(name?: string) {
  const { id, mediaItemId } = found(playlist(name).items[0]);
  return { mediaItemId: String(mediaItemId), playlistItemId: `${mediaItemId}:${id}` };
}

interface Shared {
  members: { accepted: boolean; memberId: number }[];
}

export const memberId = ({ members }: Shared, accepted = true) =>
  found(members.find(entry => entry.accepted === accepted)).memberId;

export const ask = (path: string, body?: object) =>
  fetch(SERVICE_HOST + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    ...(body && { body: JSON.stringify(body) }),
  }).then(response => response.json());

/** Posts a small file under an upload policy, as the screens do. */
export async function postFile({
  url = '',
  fields = {},
}: {
  url?: string;
  fields?: Record<string, string>;
} = {}) {
  const part = (name: string, content: string) =>
    `--part\r\nContent-Disposition: form-data; name="${name}"${content}\r\n`;
  const entries = Object.entries(fields).map(([name, value]) => part(name, `\r\n\r\n${value}`));
  await fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'multipart/form-data; boundary=part' },
    body: `${entries.join('')}${part('file', '; filename="a.jpg"\r\n\r\nbytes')}--part--\r\n`,
  });
}

export const text = expect.any(String);
export const number = expect.any(Number);
export const flag = expect.any(Boolean);
export const url = expect.stringMatching(/^http:\/\/127/);
export const anything = expect.anything();
export const having = (fields: object) => expect.objectContaining(fields);
export const listOf = (fields: object) => expect.arrayContaining([having(fields)]);
export const uploadPolicy = having({
  uploadId: text,
  uploadPolicy: having({ url, fields: anything }),
});
