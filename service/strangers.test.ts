/*
 * Checks what outsiders can reach: the desk from foreign pages, a picture through its bare
 * address, and another person's frame over the real-time channel. Each rule is tried with a
 * permitted case beside the refused ones, so a service that refused everything would fail as well.
 */
import { once } from 'node:events';
import { get } from 'node:http';
import WebSocket from 'ws';
import { startClient } from './testing/serviceClient';

const client = startClient();

/** `fetch` would not send a host of our choice. */
const statusOf = (path: string, headers: Record<string, string>) =>
  new Promise(resolve =>
    get(client.origin() + path, { headers }, response => resolve(response.resume().statusCode)),
  );

// The connection goes to the same service in each row; only the headers differ. A request without
// browser headers passes as a program.
it.each([
  ['a program', {}, 200],
  ['its own page', { host: 'localhost:4100', origin: 'http://localhost:4100' }, 200],
  ['a page of another site', { origin: 'https://stranger.example' }, 403],
  ['a picture on such a page', { 'sec-fetch-site': 'cross-site' }, 403],
  ['a name that was pointed here', { host: 'stranger.example:4100' }, 403],
])('the desk answers %s with %j by %i', async (_who, headers, status) => {
  expect(await statusOf('/desk/people', headers)).toBe(status);
});

it('copies a picture by a signed address, not by its name', async () => {
  const hannah = await client.signIn('hannah');
  const { body: albums } = await client.ask('GET', '/api/v6/playlists/', { token: hannah });
  // Takes the first media address found anywhere in the answer, whatever field holds it, stopping
  // at the closing quote.
  const [signed = ''] = /http:[^"\\]+\/media\/[^"\\]+/.exec(JSON.stringify(albums)) ?? [];
  const token = await client.signIn('katrin');
  const { body: receivers } = await client.ask('POST', '/api/v2/photos/receivers', { token, body: {} });
  const copy = async (imageUrl = '') => {
    const body = { uploadToken: Object(receivers).token, photos: [{ imageUrl }] };
    return (await client.ask('POST', '/api/v3/photos/upload-by-url', { token, body })).body;
  };
  // Cutting at the question mark leaves the same picture without its signature. The full address
  // then works for Katrin although it was issued to Hannah.
  expect(await copy(signed.split('?')[0])).toMatchObject({ success: false });
  expect(await copy(signed)).toMatchObject({ success: true });
});

it.each([
  ['hannah', 'start_ack'],
  ['katrin', 'error'],
])('answers %s, who wants to hear a frame of hannah, with %s', async (username, type) => {
  // The frame is looked up as Hannah in both rows; only the session token in the subscription
  // changes.
  const { body } = await client.ask('GET', '/api/v2/frames/', { token: await client.signIn('hannah') });
  const query = `subscription s { subscribeFrameChangeInfoUpdate(frameId: "${Object(body).frames[0].frameId}") { frameId } }`;
  const extensions = { authorization: { 'x-api-key': 'key' }, sessionToken: await client.signIn(username) };
  const socket = new WebSocket(`${client.origin().replace('http', 'ws')}/graphql/realtime`, 'graphql-ws');
  await once(socket, 'open');
  socket.send(JSON.stringify({ id: '1', type: 'start', payload: { query, extensions } }));
  // The first message decides: an acknowledgement for the owner, an error for anyone else.
  const [response] = await once(socket, 'message');
  socket.close();
  expect(JSON.parse(String(response))).toMatchObject({ type });
});
