/*
 * Runs the comment hook in a bare component on a rendered screen and plays the service by hand.
 * Comments go out as recorded actions, and a test answers one by calling the callbacks in its
 * payload. Dispatching a listing stands for a fresh reading of the thread. Each render stores the
 * hook's latest result in `thread`, so expectations have to read it anew after every step.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { pictureIdentity } from '@/api/pictureIdentity';
import type { Action, Callbacks } from '@/core/action';
import * as types from '@/core/actionTypes';
import { connectionLost } from '@/core/failure';
import type { PhotoComments } from '@/core/records/friendRecords';
import { Replaced } from '@/core/replaced';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useCommentThread } from './useCommentThread';

const friend = 'ruth';
let thread: ReturnType<typeof useCommentThread>;
let show: (md5: string) => void;

function Thread() {
  const [md5, setMd5] = useState('one');
  show = setMd5;
  thread = useCommentThread({ md5, friend, timestamp: 1, isReceived: true });
  return null;
}

const threadOf = (...comments: string[]): PhotoComments => ({
  md5: 'one',
  comments: comments.map((comment, timestamp) => ({
    comment,
    timestamp,
    md5: 'one',
    username: 'hannah',
    isOutgoing: true,
    pictureSenderId: pictureIdentity(friend, 'one'),
  })),
});
/**
 * Each listing holds the whole thread, so "Lovely" has to be named again when a comment is added
 * to it.
 */
const listed = (...comments: string[]): Action => ({
  type: types.GET_COMMENTS_SUCCESS,
  payload: { friendUsername: friend, comments: threadOf(...comments) },
});

function open() {
  const screen = renderScreen('ActivityMediaViewer', Thread, {
    given: [
      { type: types.UPDATE_NETWORK_STATUS, payload: true },
      { type: types.SET_SELECTED_PHOTO, payload: { md5: 'one' } },
      listed('Lovely'),
    ],
  });
  const send = async (text: string) => {
    // The text is set in an act of its own, because `send` takes it from the closure of the last
    // render.
    act(() => thread.setText(text));
    await act(async () => thread.send());
  };
  // The index counts all comments sent so far, from 0, in the order in which they went out.
  const refuse = async (index: number) =>
    act(async () => screen.sent(types.SEND_PHOTO_COMMENT)[index]?.payload.reject?.('no'));
  return { ...screen, send, refuse };
}

// The hook reloads the thread a second after sending. No test moves the clock, so that reading
// never mixes with those answered here.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('refused comments are back in the field of their photo, in their order', async () => {
  const { send, refuse } = open();
  await send('One');
  await send('Two');
  act(() => thread.setText('Three'));
  act(() => show('two'));
  expect(thread.text).toBe('');
  await refuse(0);
  await refuse(1);
  expect(thread.text).toBe('');
  act(() => show('one'));
  expect(thread.text).toBe('One Two Three');
});

// "Lovely" was in the thread once when it was sent, so one "Lovely" proves nothing and only a
// second one shows that it arrived.
test('a comment whose response was lost goes from the field once the thread has it', async () => {
  const { dispatch, send, refuse } = open();
  await send('Lovely');
  await refuse(0);
  dispatch(listed('Lovely'));
  expect(thread.text).toBe('Lovely');
  dispatch(listed('Lovely', 'Lovely'));
  expect(thread.text).toBe('');
});

test.each([
  ['I know it', 'I know it'],
  ['nobody', 'nobody'],
  ['no  I know', 'I know'],
])('a comment that has arrived after all leaves "%s" as "%s"', async (typed, left) => {
  const { dispatch, send, refuse } = open();
  await send('no');
  await refuse(0);
  act(() => thread.setText(typed));
  dispatch(listed('Lovely', 'no'));
  expect(thread.text).toBe(left);
});

// "Two" comes back in front of "nobody" although "no" had been refused before it; once the thread
// lists "Two", "Three nobody" is left.
test('a refused comment comes back before, not into, what was typed over an earlier one', async () => {
  const { dispatch, send, refuse } = open();
  for (const comment of ['no', 'Two', 'Three']) await send(comment);
  await refuse(0);
  act(() => thread.setText('nobody'));
  await refuse(1);
  expect(thread.text).toBe('Two nobody');
  await refuse(2);
  dispatch(listed('Lovely', 'Two'));
  expect(thread.text).toBe('Three nobody');
});

test('what has come back is sent again only as far as the thread lacks it', async () => {
  const { sent, send, refuse } = open();
  const said = () => sent(types.SEND_PHOTO_COMMENT).map(({ payload }) => payload.comment);
  // Answers the latest reading only, so a repeated reading needs a second call.
  const read = (answer: (callbacks: Callbacks<PhotoComments>) => void) =>
    act(async () => answer(sent(types.GET_COMMENTS).at(-1)?.payload ?? {}));
  await send('Hello');
  await refuse(0);

  // "Hello" has come back, so this waits for a reading of the thread, and "Next" queues behind it.
  // When the reading fails, "Hello you" returns to the field and "Next" goes out.
  await send('Hello you');
  await send('Next');
  await read(({ reject }) => reject?.(connectionLost()));
  expect([said(), thread.text]).toEqual([['Hello', 'Next'], 'Hello you']);

  await act(async () => thread.send());
  // A replaced reading is no failure: the hook reads again, finds "Hello" in the thread and sends
  // just "you".
  await read(({ reject }) => reject?.(new Replaced()));
  await read(({ resolve }) => resolve?.(threadOf('Lovely', 'Hello')));
  expect([said(), thread.text]).toEqual([['Hello', 'Next', 'you'], '']);
});
