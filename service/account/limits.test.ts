import { startClient } from '../testing/serviceClient';

const client = startClient();

it('keeps somebody with five frames from a sixth until they give one up, and says so to the inviter', async () => {
  const [elena, george] = await Promise.all(['elena', 'george'].map(client.signIn));
  const post = async (path: string, body: object) =>
    (await client.ask('POST', path, { token: george, body })).status;
  const invitations = await client.ask('GET', '/api/v3/shared-frames/invites', { token: george });
  const [{ framePk, memberId }] = invitations.body as [{ framePk: number; memberId: number }];
  const limitsOfInvited = async () => {
    const { body } = await client.ask('GET', `/api/v3/shared-frames/${framePk}/members`, { token: elena });
    return (body as { invites: { frameLimitReached: boolean }[] }).invites.map(
      entry => entry.frameLimitReached,
    );
  };
  const accept = () => post('/api/v3/shared-frames/invites', { accept: [{ memberId }] });

  expect(await limitsOfInvited()).toEqual([true, false]);
  expect(await accept()).toBe(400);
  expect(await post('/pairing/frames', { serial: 'LM15N4V7X2' })).toBe(400);

  const cabin = client.world().frames.find(({ name }) => name === 'Cabin');
  await post(`/api/v1/frames/${cabin?.id}/unpair`, { password: 'lumora123' });
  expect(await limitsOfInvited()).toEqual([false, false]);
  expect(await accept()).toBe(200);
});
