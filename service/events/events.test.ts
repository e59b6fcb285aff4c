/*
 * Pins the limit of an event's time span over HTTP: an end equal to the start is accepted, an end
 * one minute earlier is refused.
 */
import { startClient } from '../testing/serviceClient';

const client = startClient();

it.each([
  ['2026-06-01T00:00:00Z', 200],
  ['2026-05-31T23:59:00Z', 400],
])('answers an event from the first of June until %s with %d', async (endAt, status) => {
  const token = await client.signIn('hannah');
  const body = { name: 'Picnic', password: 'crescent', startAt: '2026-06-01T00:00:00Z', endAt };
  expect((await client.ask('POST', '/api/v3/host/events', { token, body })).status).toBe(status);
});
