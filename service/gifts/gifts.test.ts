/*
 * Follows one gift over HTTP from an open invitation to its redemption, starting from a gift and
 * an invitation that already exist. Every refusal is tried before the step that would make it
 * pointless, so the order of the calls matters.
 */
import { startClient } from '../testing/serviceClient';

const client = startClient();

it('lets an invited helper add to a gift, and the recipient redeem it once', async () => {
  // Promise.all keeps the order of the names, so each token lands in the matching variable.
  const [hannah, daniel, ruth, katrin] = await Promise.all(
    ['hannah', 'daniel', 'ruth', 'katrin'].map(client.signIn),
  );
  const statusOf = async (token: string | undefined, method: string, path: string, body?: object) =>
    (await client.ask(method, `/api${path}`, { token, ...(body && { body }) })).status;
  const read = async <Result>(token: string | undefined, path: string) =>
    (await client.ask('GET', `/api${path}`, { token })).body as Result;

  const [gift] = await read<{ id: number; playlistId: number; giftCode: string }[]>(hannah, '/v3/gifts');
  const [invitation] = await read<{ contributorCode: string }[]>(daniel, '/v3/gifts/my-invitations');
  const playlist = `/v4/playlists/${gift?.playlistId}`;
  // Before accepting, Daniel cannot even tell that the playlist exists; the same request succeeds
  // afterwards.
  expect(await statusOf(daniel, 'GET', playlist)).toBe(404);
  const accept = { contributorCode: invitation?.contributorCode, isAccept: true };
  // The invitation is bound to Daniel, so knowing its code does not help Ruth.
  expect(await statusOf(ruth, 'POST', '/v3/gifts/my-invitations', accept)).toBe(403);
  expect(await statusOf(daniel, 'POST', '/v3/gifts/my-invitations', accept)).toBe(200);
  expect(await statusOf(daniel, 'GET', playlist)).toBe(200);
  // As a helper he can see the gift, so the answer is 403 for a forbidden change and not 404.
  expect(await statusOf(daniel, 'POST', `/v3/gifts/${gift?.id}`, { recipientName: 'Me' })).toBe(403);

  const { frames } = await read<{ frames: { frameId: string }[] }>(katrin, '/v2/frames');
  const redeem = (giftEmail: string) => ({
    giftEmail,
    giftCode: gift?.giftCode,
    frameId: frames[0]?.frameId,
  });
  const recipient = redeem('margaret.doyle@mail.example');
  // The right code with another address is refused and does not use up the gift.
  expect(await statusOf(katrin, 'POST', '/v3/gifts/redeem', redeem('other@mail.example'))).toBe(400);
  // The frame is Katrin's, and it is checked before the code, hence 404.
  expect(await statusOf(daniel, 'POST', '/v3/gifts/redeem', recipient)).toBe(404);
  expect(await statusOf(katrin, 'POST', '/v3/gifts/redeem', recipient)).toBe(200);
  expect(await statusOf(katrin, 'POST', '/v3/gifts/redeem', recipient)).toBe(400);
});
