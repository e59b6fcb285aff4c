/*
 * Builds sign-in tokens the way the shop expects them and follows the link with each, sound or
 * spoilt. Each case signs in first, because the token must carry the identity of a present person
 * and the secret that the desk reports. Afterwards the desk's log must show the visit but not the
 * token.
 */
import { createCipheriv, createHash, createHmac, randomBytes } from 'node:crypto';
import { startClient } from '../testing/serviceClient';

const client = startClient();

function makeToken(customer: object, secret: string) {
  const keys = createHash('sha256').update(secret).digest();
  const start = randomBytes(16);
  const cipher = createCipheriv('aes-128-cbc', keys.subarray(0, 16), start);
  const message = Buffer.concat([start, cipher.update(JSON.stringify(customer)), cipher.final()]);
  const signature = createHmac('sha256', keys.subarray(16)).update(message).digest();
  return Buffer.concat([message, signature]).toString('base64').replaceAll('+', '-').replaceAll('/', '_');
}

/**
 * Swaps eight characters inside the signature and keeps the length, so the comparison of
 * signatures has to refuse it and not the length check.
 */
const withOtherSignature = (token: string) => `${token.slice(0, -12)}AAAAAAAA${token.slice(-4)}`;

// The cut token's 20 characters decode to 15 bytes, below the 64 that a token needs at least.
it.each([
  { name: 'a sound token', says: 'Welcome, Hannah' },
  { name: 'another secret', secret: 'other', says: 'not valid' },
  { name: 'a changed signature', change: withOtherSignature, says: 'not valid' },
  { name: 'a cut token', change: (token: string) => token.slice(0, 20), says: 'not valid' },
  { name: "somebody else's address", fields: { email: 'ruth.brooks@mail.example' }, says: 'not valid' },
  { name: 'an old token', fields: { created_at: '2020-01-01T00:00:00.000Z' }, says: 'expired' },
])('answers $name with "$says" and keeps it out of the log', async ({ secret, fields, change, says }) => {
  const { email, userProfileId } = client.claims(await client.signIn('hannah'));
  const { shopSecret } = (await client.ask('GET', '/desk/state')).body as { shopSecret: string };
  // The case's own fields are spread last, so they replace the valid address or date before
  // signing.
  const made = makeToken(
    { email, identifier: userProfileId, created_at: new Date().toISOString(), ...fields },
    secret ?? shopSecret,
  );
  const token = change?.(made) ?? made;
  expect((await client.ask('GET', `/shop/sign-in?token=${token}`)).body).toContain(says);
  const log = JSON.stringify((await client.ask('GET', '/desk/requests')).body);
  expect(log).toContain('/shop/sign-in');
  expect(log).not.toContain(token);
});
