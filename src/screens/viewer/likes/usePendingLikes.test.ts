/*
 * Taps first and answers afterwards, in whatever order a test chooses, to show that a late answer
 * cannot disturb a newer tap.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type LikeRequest, usePendingLikes } from './usePendingLikes';

function tapAll(...taps: [contentId: string, value: boolean][]) {
  const requests: LikeRequest<string>[] = [];
  const { result } = renderHook(() => usePendingLikes<string>(request => requests.push(request)));
  for (const [contentId, value] of taps)
    act(() => result.current.changeLike({ contentId, value, content: contentId }));
  return {
    requests,
    // A function, since every render brings a new record of pending likes.
    pending: () => result.current.sessionLikes,
    // An answer may itself push a further request, which then stands at the end of `requests`.
    respond: (index: number, isAccepted = true) => act(() => requests[index]?.callback(isAccepted)),
  };
}

test('answers in reverse order each end only their own pending like', () => {
  const { respond, pending } = tapAll(['a', true], ['b', true]);
  respond(1);
  expect(pending()).toEqual({ a: { isLiked: true } });
  respond(0);
  expect(pending()).toEqual({});
});

test('a newer tap outlasts the answer to the one before', () => {
  const { respond, pending, requests } = tapAll(['a', true], ['a', false]);
  respond(0);
  expect(pending()).toEqual({ a: { isLiked: false } });
  respond(1);
  expect(requests).toHaveLength(2);
});

// Only the first row leaves the service with the wrong state: the unlike was accepted, then the
// older like as well, so the unlike is repeated. A refused like changed nothing, and a refused
// unlike is not to be restored.
test.each([
  [true, true, [{ value: false, isRepeat: true }]],
  [true, false, []],
  [false, true, []],
])('unlike accepted: %s, then the overtaken like accepted: %s; sent again: %j', (newer, older, repeats) => {
  const { respond, requests } = tapAll(['a', true], ['a', false]);
  respond(1, newer);
  respond(0, older);
  expect(requests.slice(2)).toMatchObject(repeats);
});
