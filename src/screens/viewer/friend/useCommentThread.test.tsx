import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { pictureIdentity } from '@/api/pictureIdentity';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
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

const listed = (...comments: string[]): Action => ({
  type: types.GET_COMMENTS_SUCCESS,
  payload: {
    friendUsername: friend,
    comments: {
      md5: 'one',
      comments: comments.map((comment, timestamp) => ({
        comment,
        timestamp,
        md5: 'one',
        username: 'hannah',
        isOutgoing: true,
        pictureSenderId: pictureIdentity(friend, 'one'),
      })),
    },
  },
});

function open() {
  const screen = renderScreen('ActivityMediaViewer', Thread, {
    given: [{ type: types.UPDATE_NETWORK_STATUS, payload: true }, listed('Lovely')],
  });
  const send = (text: string) => {
    act(() => thread.setText(text));
    act(() => thread.send());
  };
  const refuse = async (index: number) =>
    act(async () => screen.sent(types.SEND_PHOTO_COMMENT)[index]?.payload.reject?.('no'));
  return { ...screen, send, refuse };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('refused comments are back in the field of their photo, in their order', async () => {
  const { send, refuse } = open();
  send('One');
  send('Two');
  act(() => thread.setText('Three'));
  act(() => show('two'));
  expect(thread.text).toBe('');
  await refuse(0);
  await refuse(1);
  expect(thread.text).toBe('');
  act(() => show('one'));
  expect(thread.text).toBe('One Two Three');
});

test('a comment whose response was lost goes from the field once the thread has it', async () => {
  const { dispatch, send, refuse } = open();
  send('Lovely');
  await refuse(0);
  dispatch(listed('Lovely'));
  expect(thread.text).toBe('Lovely');
  dispatch(listed('Lovely', 'Lovely'));
  expect(thread.text).toBe('');
});
