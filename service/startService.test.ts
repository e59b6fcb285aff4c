/*
 * Runs the service through its HTTP and WebSocket interfaces, covering access rules, the life of a
 * session, an upload from receiver to finished slide, live badge messages and the desk's fault
 * switches. The tests share one client and lean on seeded people and playlists, so a renamed
 * playlist or a changed share in the seed breaks them. Within a test the order of calls matters,
 * since each step checks the state that the previous one left.
 */
import sharp from 'sharp';
import WebSocket from 'ws';
import type { SharedPlaylist } from './testing/serviceClient';
import { startClient } from './testing/serviceClient';

const client = startClient();

/**
 * Orientation 6 asks a viewer for a quarter turn, so this picture would appear as 40 by 60. That
 * lets the upload test tell turned pixels from untouched ones.
 */
const jpeg = () =>
  sharp({ create: { width: 60, height: 40, channels: 3, background: '#336699' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();

async function playlistNamed(token: string, name: string) {
  const { body } = await client.ask('GET', '/api/v6/playlists/', { token });
  const playlist = (body as SharedPlaylist[]).find(entry => entry.name === name);
  // Failing here names the missing playlist, where an undefined id would only surface later as a
  // puzzling status.
  if (!playlist) throw new Error(`No playlist ${name}`);
  return playlist;
}

describe('access', () => {
  it('keeps other people out of what is not theirs, and says which refusals end a session', async () => {
    const hannah = await client.signIn('hannah');
    const katrin = await client.signIn('katrin');
    const oliver = await client.signIn('oliver');
    const home = await playlistNamed(hannah, 'Living Room');
    const family = await playlistNamed(hannah, 'Brooks Family');
    const { body: albums } = await client.ask('GET', '/api/d/v2/albums/web/json/', { token: hannah });
    const [album] = albums as { id: number }[];
    const { body: page } = await client.ask('GET', `/api/d/album/${album?.id}/pictures/json/`, {
      token: hannah,
    });
    const [picture] = (page as { photos: { id: number }[] }).photos;

    // A missing or unreadable token gives 401. Katrin gets 404 for Hannah's things, which does not
    // reveal that they exist, while Oliver can open the shared family playlist (200) but not
    // delete it (403).
    const cases: [token: string | undefined, method: string, path: string, status: number][] = [
      [undefined, 'GET', '/api/v6/playlists/', 401],
      ['not.a.token', 'GET', '/api/v6/playlists/', 401],
      [katrin, 'GET', `/api/v4/playlists/${home.id}`, 404],
      [katrin, 'DELETE', `/api/v1/playlists/${home.id}/`, 404],
      [katrin, 'GET', `/api/d/v2/album/${album?.id}/`, 404],
      [katrin, 'POST', `/api/d/picture/${picture?.id}/delete/json/`, 404],
      [katrin, 'GET', `/api/v3/photos/${picture?.id}/metadata`, 404],
      [oliver, 'GET', `/api/v4/playlists/${family.id}`, 200],
      [oliver, 'DELETE', `/api/v1/playlists/${family.id}/`, 403],
      [hannah, 'GET', `/api/v4/playlists/${home.id}`, 200],
    ];
    for (const [token, method, path, status] of cases) {
      const response = await client.ask(method, path, { token });
      // Method and path are compared along with the status so that a failure shows which row it
      // belongs to.
      expect([method, path, response.status]).toEqual([method, path, status]);
      if (status >= 400) {
        // The error type must be AuthenticationError for 401 and must not be for 403 or 404, so
        // that a client can tell a lost session from a mere refusal.
        const type =
          status === 401 ? 'AuthenticationError' : expect.not.stringMatching('AuthenticationError');
        expect(response.body).toMatchObject({ message: expect.any(String), error: { type } });
      }
    }
  });

  it('ends exactly the session that a sign-out names', async () => {
    // Two sign-ins of the same person give two sessions, so ending one can be told apart from
    // ending both.
    const [old, renewed] = [await client.signIn('hannah'), await client.signIn('hannah')];
    const stranger = await client.signIn('katrin');
    const tokenIdentifier = client.claims(old).identifier;
    const status = async (token: string) =>
      (await client.ask('GET', '/api/v1/auth/status', { token })).status;

    // Katrin names Hannah's session in her own sign-out, which must leave it alive. The same
    // request from Hannah's other session then ends it, and that other session stays valid.
    await client.ask('POST', '/api/v1/auth/signout', { token: stranger, body: { tokenIdentifier } });
    expect(await status(old)).toBe(200);
    await client.ask('POST', '/api/v1/auth/signout', { token: renewed, body: { tokenIdentifier } });
    expect([await status(old), await status(renewed)]).toEqual([401, 200]);
    await client.ask('POST', '/desk/expire-tokens', { body: {} });
    expect(await status(renewed)).toBe(401);
  });
});

describe('uploads', () => {
  it('shows a photo in the album at once and in the playlist when its tracker completes', async () => {
    const token = await client.signIn('hannah');
    const { id } = await playlistNamed(token, 'Empty for Now');
    const receivers = await client.ask('POST', '/api/v2/photos/receivers', {
      token,
      body: { albumId: 0, playlistIds: [id], friends: [] },
    });
    const { token: uploadToken, trackerIds } = receivers.body as {
      token: string;
      trackerIds: { receiver: number; trackerId: string }[];
    };
    // The tracker is asked without a token; its id alone leads to the status.
    const tracker = `/upload-monitor/tracker?id=${trackerIds[0]?.trackerId}`;
    const content = () => client.ask('GET', `/api/v4/playlists/${id}?offset=0&size=50`, { token });

    const form = new FormData();
    form.set('uploadToken', uploadToken);
    form.set('caption', 'Blue hour');
    form.set('file', new Blob([new Uint8Array(await jpeg())], { type: 'image/jpeg' }), 'blue.jpg');
    expect(await client.ask('POST', '/api/v3/photos/upload', { token, form })).toMatchObject({ status: 200 });
    // These two checks have to follow the upload directly, while the item is still being
    // processed: the upload has been accepted, yet the playlist counts no picture.
    expect(await client.ask('GET', tracker)).toMatchObject({ body: { status: 'processing' } });
    expect(await content()).toMatchObject({ body: { pictureCount: 0 } });

    await client.until(async () => (await client.ask('GET', tracker)).body, { status: 'completed' });
    const { body } = await content();
    expect(body).toMatchObject({ pictureCount: 1, slides: [{ caption: 'Blue hour', orientation: 6 }] });
    const [slide] = (body as { slides: { thumbnailUrl: string; originalUrl: string }[] }).slides;
    const thumbnail = await fetch(slide?.thumbnailUrl ?? '');
    // The application turns small pictures itself; a tag would turn them a second time.
    const { width, height, orientation } = await sharp(await thumbnail.arrayBuffer()).metadata();
    expect({ width, height, orientation }).toEqual({ width: 60, height: 40, orientation: undefined });
    // The range is inclusive, so bytes 0 to 1 are two bytes, and ffd8 is how a JPEG begins. Status
    // 206 shows that only the part was sent.
    const part = await fetch(slide?.originalUrl ?? '', { headers: { range: 'bytes=0-1' } });
    expect([part.status, Buffer.from(await part.arrayBuffer()).toString('hex')]).toEqual([206, 'ffd8']);
    // The address is otherwise unchanged, so the 403 comes from the signature alone.
    expect((await fetch((slide?.originalUrl ?? '').replace(/signature=.*/, 'signature=x'))).status).toBe(403);
  });
});

describe('the real-time channel', () => {
  it('answers a seen mark with the new badge record for that person alone', async () => {
    const token = await client.signIn('hannah');
    const socket = new WebSocket(`${client.origin().replace('http', 'ws')}/graphql/realtime`, 'graphql-ws');
    const messages: { id?: string; type: string; payload?: unknown }[] = [];
    // The listener is attached before the connection opens so that no early message is missed.
    socket.on('message', data => messages.push(JSON.parse(String(data))));
    await new Promise(resolve => socket.once('open', resolve));
    // Both subscriptions carry Hannah's session token; only the username they ask about differs.
    // The query is JSON inside JSON, as the data field holds a text.
    const subscribe = (id: string, username: string) => {
      const query = `subscription subscribe { subscribeToAppBadgeInfoUpdate(username: "${username}") { username unseenPlaylistUpdate } }`;
      const extensions = { authorization: { 'x-api-key': 'local-key' }, sessionToken: token };
      socket.send(
        JSON.stringify({ id, type: 'start', payload: { data: JSON.stringify({ query }), extensions } }),
      );
    };
    const { username } = client.claims(token);
    // Valid JSON that is no message: the channel must outlive it and send nothing back, or the
    // list of types below would not match.
    socket.send('null');
    subscribe('own', username);
    subscribe('other', client.claims(await client.signIn('katrin')).username);
    await client.until(async () => messages.map(({ type }) => type), ['start_ack', 'error']);

    await client.ask('POST', '/desk/badge', { body: { username, unseenPlaylistUpdate: ['12', '345'] } });
    // Marks only "12" as seen, so the record that follows must still hold "345".
    const query =
      'mutation seenPhotosTab { seenPhotosTab(playlistInvite: [], playlistUpdate: ["12"], playlistLike: [],) { username } }';
    await client.ask('POST', '/graphql', { token, body: { query }, headers: { 'x-api-key': 'local-key' } });
    // Four messages are the acknowledgement, the error and two badge records, one for the desk's
    // change and one for the seen mark.
    await client.until(async () => messages.length, 4);
    socket.close();
    const record = (unseenPlaylistUpdate: string[]) => ({
      id: 'own',
      type: 'data',
      payload: { data: { subscribeToAppBadgeInfoUpdate: { username, unseenPlaylistUpdate } } },
    });
    // Skips the two answers to the subscriptions. Exact equality also proves that nothing arrived
    // under the id "other".
    expect(messages.slice(2)).toEqual([record(['12', '345']), record(['345'])]);
  });
});

describe('the fault switches', () => {
  it('break as many matching answers as asked for and no others', async () => {
    const flags = () => client.ask('GET', '/api/flags');
    // The faults are used up in the order they were set: two answers with 503, one that is HTML,
    // one dropped connection. The fifth request is answered normally.
    await client.ask('POST', '/desk/next', { body: { path: '/api/flags', status: 503, times: 2 } });
    await client.ask('POST', '/desk/next', { body: { path: '/api/flags', notJson: true } });
    await client.ask('POST', '/desk/next', { body: { path: '/api/flags', drop: true } });
    // A request to another path must neither suffer a fault nor use one up, otherwise the counts
    // below would be off by one.
    expect((await client.ask('GET', '/api/v1/system-features')).status).toBe(200);
    expect([(await flags()).status, (await flags()).status]).toEqual([503, 503]);
    expect((await flags()).body).toMatch('<html>');
    // A dropped connection has no status at all, so fetch rejects instead of returning a response.
    await expect(flags()).rejects.toThrow('fetch failed');
    expect(await flags()).toMatchObject({
      status: 200,
      body: { minimum_os_version_ios: expect.any(String) },
    });
  });
});
