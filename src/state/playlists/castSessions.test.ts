import { endSession, foldTvSessions } from './castSessions';
import { initialState } from './playlistsState';

test('the end of one cast leaves the others running', () => {
  const running = foldTvSessions(initialState, [
    { token: 'hall', playlistId: 1 },
    { token: 'den', playlistId: 1 },
    { token: 'attic', playlistId: 2 },
  ]);
  const { tvSession } = endSession(running, { tvLoginToken: 'hall', playlistId: 1 });
  expect(tvSession?.sessionIds).toEqual({ 1: ['den'], 2: ['attic'] });
  expect(tvSession?.sessions.map(({ token }) => token)).toEqual(['den', 'attic']);
});
