/*
 * Chains the session functions on the initial playlists state and checks which casts still count
 * as running. After a list has been folded in, a defined `endAt` tells a running cast from the
 * options that are kept for the next one.
 */
import { endSession, foldTvSessions, startSession } from './castSessions';
import { initialState } from './playlistsState';

test('the end of one cast leaves the others running', () => {
  // Without `linkedAt` the entries compare as equal and the stable sort keeps this order, on which
  // the expected arrays rest.
  const running = foldTvSessions(initialState, [
    { token: 'hall', playlistId: 1 },
    { token: 'den', playlistId: 1 },
    { token: 'attic', playlistId: 2 },
  ]);
  const { tvSession } = endSession(running, { tvLoginToken: 'hall', playlistId: 1 });
  expect(tvSession?.sessionIds).toEqual({ 1: ['den'], 2: ['attic'] });
  expect(tvSession?.sessions.map(({ token }) => token)).toEqual(['den', 'attic']);
});

describe('a cast that has just begun', () => {
  const den = { tvLoginToken: 'den', playlistId: 1 };
  const begun = startSession(initialState, { ...den, duration: 300 });
  // Once a list has had the cast, its absence from the next one means the end, even within the
  // first 30 seconds.
  const listed = foldTvSessions(begun, [{ token: 'den', playlistId: 1, linkedAt: Date.now() / 1000 }]);

  test.each([
    ['runs, although a list from before does not have it', begun, true],
    ['is over when the list has it no more', listed, false],
    ['is over when the user has ended it', endSession(begun, den), false],
  ])('%s', (_case, state, isRunning) => {
    // The empty list puts each state to the test; `duration` has to survive in all three cases.
    const { endAt, duration } = foldTvSessions(state, []).tvSession?.session.den ?? {};
    expect([endAt !== undefined, duration]).toEqual([isRunning, 300]);
  });

  test.each([300, 8])(
    'ends after the %i seconds that the service gives it, whatever the phone takes for now',
    given => {
      // The service's clock runs 300 seconds behind the phone's. Taken as it is, an end after 8
      // seconds would lie 292 seconds before the start that the phone noted.
      const serviceTime = Date.now() / 1000 - 300;
      const list = [{ token: 'den', playlistId: 1, linkedAt: serviceTime, endAt: serviceTime + given }];
      // Folding the same list twice shows that the times are not shifted a second time.
      const { den } = foldTvSessions(foldTvSessions(begun, list), list).tvSession?.session ?? {};
      expect((den?.endAt ?? 0) - (begun.tvSession?.session.den?.linkedAt ?? 0)).toBeCloseTo(given);
    },
  );
});
