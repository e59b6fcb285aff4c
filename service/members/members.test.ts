/*
 * Plays the sharing of playlists and frames through HTTP requests by several signed-in people and
 * compares mostly the status codes. Within a test the order matters, because each step builds on
 * the memberships the earlier ones left behind. Both tests share one client and start from people,
 * playlists and invitations that the service already holds.
 */
import { startClient } from '../testing/serviceClient';

const client = startClient();

/**
 * Adds the version to the path itself, whereas read expects it from the caller, since the
 * playlists are listed under v6.
 */
async function statusOf(token: string, method: string, path: string, body?: object) {
  return (await client.ask(method, `/api/v3${path}`, { token, ...(body && { body }) })).status;
}

async function read<Result>(token: string, path: string) {
  return (await client.ask('GET', `/api${path}`, { token })).body as Result;
}

interface Invitation {
  memberId: number;
  framePk?: number;
}

it('lets an invited person join a playlist and add to it; only the owner changes the members', async () => {
  const [hannah, daniel, oliver] = [
    await client.signIn('hannah'),
    await client.signIn('daniel'),
    await client.signIn('oliver'),
  ];
  const lists = await read<{ id: number; name: string }[]>(hannah, '/v6/playlists/');
  const id = lists.find(({ name }) => name === 'Brooks Family')?.id;
  const path = `/shared/playlists/${id}`;
  const [invitation] = await read<Invitation[]>(daniel, '/v3/shared/playlists/invites');
  const accept = { accept: [{ memberId: invitation?.memberId }] };

  expect(await statusOf(daniel, 'GET', `${path}/members`)).toBe(404);
  // An invitation of somebody else counts as not found instead of forbidden, because answering
  // searches just the caller's own open ones.
  expect(await statusOf(oliver, 'POST', '/shared/playlists/invites', accept)).toBe(404);
  expect(await statusOf(daniel, 'POST', '/shared/playlists/invites', accept)).toBe(200);
  // Daniel's acceptance moves his entry from the invites to the contributors, making three of
  // them.
  const members = await read<{ contributors: object[]; invites: object[] }>(daniel, `/v3${path}/members`);
  expect([members.contributors.length, members.invites.length]).toEqual([3, 0]);

  const remove = { remove: [{ memberId: invitation?.memberId }] };
  expect(await statusOf(oliver, 'POST', `${path}/members`, remove)).toBe(403);
  expect(await statusOf(hannah, 'POST', `${path}/members`, remove)).toBe(200);
  expect(await statusOf(daniel, 'GET', `${path}/members`)).toBe(404);
  // The owner has no membership to give up, hence 403.
  expect(await statusOf(hannah, 'DELETE', `${path}/members/self`)).toBe(403);
  expect(await statusOf(oliver, 'DELETE', `${path}/members/self`)).toBe(200);
});

it('gives the members of a frame what their role allows', async () => {
  const [hannah, ruth, daniel] = [
    await client.signIn('hannah'),
    await client.signIn('ruth'),
    await client.signIn('daniel'),
  ];
  const [invitation] = await read<Invitation[]>(daniel, '/v3/shared-frames/invites/');
  const path = `/shared-frames/${invitation?.framePk}`;
  const { contributors } = await read<{ contributors: Invitation[] }>(hannah, `/v3${path}/members`);
  // The first contributor has to be Ruth: her refused request succeeds after this promotion.
  const promote = { promote: [{ memberId: contributors[0]?.memberId }] };
  // This address needs no account; it passes the check in invite by its form.
  const add = { add: [{ email: 'new@mail.example' }] };

  expect(await statusOf(ruth, 'POST', `${path}/members`, add)).toBe(403);
  expect(await statusOf(ruth, 'POST', `${path}/members/roles`, promote)).toBe(403);
  expect(await statusOf(hannah, 'POST', `${path}/members/roles`, promote)).toBe(200);
  expect(await statusOf(ruth, 'POST', `${path}/members`, add)).toBe(200);
  expect(await statusOf(hannah, 'POST', `${path}/members`, { remove: promote.promote })).toBe(200);
  expect(await statusOf(ruth, 'GET', `${path}/members`)).toBe(404);
  // Removing an accepted member leaves the frame in her unshared list.
  expect(await read(ruth, '/v3/shared-frames/unshared')).toMatchObject([{ id: invitation?.framePk }]);
});
