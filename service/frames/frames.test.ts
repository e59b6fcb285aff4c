/*
 * Checks over HTTP that frames obey commands, that an offline frame catches up later, and who may
 * do what with a shared frame. The tests sign people in, find a frame by its name and then use the
 * path that `frameOf` builds. Commands take effect after their request has been answered, so the
 * tests wait with `client.until` rather than reading once. The last test looks up a name that the
 * first one changes, so they rely on not seeing each other's changes.
 */
import { startClient } from '../testing/serviceClient';

const client = startClient();

interface Frame {
  id: number;
  frameId: string;
  name: string;
}

type State = Record<'power' | 'slideshow' | 'orientation', { value: unknown; timestamp: number }>;

/**
 * Builds the path from the numeric `id`; the text `frameId` is needed just for switching the
 * connection. A missing frame throws here, which reads better than a later failure on an undefined
 * path.
 */
async function frameOf(token: string, name: string) {
  const { body } = await client.ask('GET', '/api/v2/frames', { token });
  const found = (body as { frames: Frame[] }).frames.find(frame => frame.name === name);
  if (!found) throw new Error(`No frame ${name}`);
  return { ...found, path: `/api/v3/shared-frames/${found.id}` };
}

/**
 * `data` is JSON text inside the JSON body, hence the extra `stringify`. The settings category is
 * left out altogether when none is given.
 */
const command = (category: string, data: object, settingsCategory?: string) => ({
  category,
  data: JSON.stringify(data),
  ...(settingsCategory && { settingsCategory }),
});
const turnOff = command('remoteControl', { button: 'screenOff' });

it('lets a frame obey: its state and settings change with a newer time, for everybody who sees it', async () => {
  const [hannah, ruth] = [await client.signIn('hannah'), await client.signIn('ruth')];
  const { path } = await frameOf(hannah, "Ruth's Bedroom");
  const stateOf = async (token: string) =>
    (await client.ask('GET', `${path}/state`, { token })).body as State;
  // Taken before the command is sent, as the later checks compare times and the untouched
  // orientation with it.
  const before = await stateOf(ruth);

  await client.ask('POST', `${path}/command`, { token: hannah, body: turnOff });
  // The settings travel as a list of objects with one setting each. Volume and name are kept in
  // different places on the service, so reading both back covers both.
  const settings = command('settings', { settings: [{ volume: 8 }, { name: 'Guest Room' }] }, 'frame');
  await client.ask('POST', `${path}/command`, { token: hannah, body: settings });
  await client.until(async () => (await stateOf(ruth)).power.value, 'off');
  expect((await stateOf(ruth)).power.timestamp).toBeGreaterThan(before.power.timestamp);
  // Compares the timestamp too: a command may renew the time of just the part it changes.
  expect((await stateOf(ruth)).orientation).toEqual(before.orientation);
  const named = async () => {
    const { body } = await client.ask('GET', `${path}/settings`, { token: ruth });
    const { name, volume } = (body as { frame: Record<string, unknown> }).frame;
    return { name, volume };
  };
  await client.until(named, { name: 'Guest Room', volume: 8 });
});

it('keeps commands for an offline frame until it is back', async () => {
  const token = await client.signIn('hannah');
  const { path, frameId } = await frameOf(token, 'Kitchen');
  const power = async () => ((await client.ask('GET', `${path}/state`, { token })).body as State).power.value;

  await client.ask('POST', `${path}/command`, { token, body: turnOff });
  // That nothing happens cannot be polled for, so the test gives a wrongly executed command time
  // to show before it expects 'on'.
  await new Promise(resolve => setTimeout(resolve, 900));
  expect(await power()).toBe('on');
  // Sent without a token, and with the text `frameId` in the body.
  await client.ask('POST', '/desk/frame-connection', { body: { frameId, online: true } });
  await client.until(power, 'off');
});

it('lets members put only their own playlists on a frame, and leaves control to owner and admins', async () => {
  const [hannah, ruth, katrin] = [
    await client.signIn('hannah'),
    await client.signIn('ruth'),
    await client.signIn('katrin'),
  ];
  const { id, path } = await frameOf(hannah, "Ruth's Bedroom");
  const playlists = async (token: string) =>
    (await client.ask('GET', '/api/v6/playlists', { token })).body as { id: number; name: string }[];
  const idOf = async (token: string, name: string) =>
    (await playlists(token)).find(playlist => playlist.name === name)?.id;
  const { body } = await client.ask('POST', '/api/v3/playlists', { token: ruth, body: { name: 'Roses' } });
  const statusOf = async (token: string, url: string, sent: object) =>
    (await client.ask('POST', url, { token, body: sent })).status;

  expect(await statusOf(ruth, `${path}/playlists`, { add: [body] })).toBe(200);
  const foreign = { add: [{ playlistId: await idOf(hannah, 'This Week') }] };
  // Ruth sees the frame but not Hannah's playlist, so the 404 is about the playlist.
  expect(await statusOf(ruth, `${path}/playlists`, foreign)).toBe(404);
  // Ruth sees the frame without being an admin, which gives 403; Katrin cannot see it at all and
  // gets 404.
  expect(await statusOf(ruth, `${path}/command`, turnOff)).toBe(403);
  expect(await statusOf(katrin, `${path}/command`, turnOff)).toBe(404);
  const unpair = `/api/v1/frames/${id}/unpair`;
  // The same password works for Hannah below, so this 403 shows that ownership is checked first.
  expect(await statusOf(ruth, unpair, { password: 'lumora123' })).toBe(403);
  expect(await statusOf(hannah, unpair, { password: 'wrong' })).toBe(400);
  expect(await statusOf(hannah, unpair, { password: 'lumora123' })).toBe(200);
  // Unpairing removes the frame for its members as well, not just for the owner.
  expect((await client.ask('GET', `${path}/state`, { token: ruth })).status).toBe(404);
});
