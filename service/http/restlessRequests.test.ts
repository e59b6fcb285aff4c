/*
 * Checks both sides of the limit within one time window: 50 uploads with different bodies and 30
 * equal requests go unreported, and one more equal request is reported.
 */
import { RestlessRequests } from './restlessRequests';

test('a request that goes out again and again is noticed, and files that are sent one after the other are not', () => {
  const restless = new RestlessRequests();
  const note = (url: string, body = '') =>
    restless.note({ token: undefined, method: 'POST', url, body: Buffer.from(body) });
  for (let count = 0; count < 50; count += 1) note('/upload', `file ${count}`);
  for (let count = 0; count < 30; count += 1) note('/albums?page=2');
  expect(restless.found.size).toBe(0);
  // The 31st, the first to exceed the limit of 30.
  note('/albums?page=2');
  expect([...restless.found]).toEqual([expect.stringContaining('POST /albums?page=2')]);
});
