/*
 * Checks where Send leads, depending on whether the handler takes the pictures and whether the
 * preview is still open by then. Each case keeps the handler's promise pending, leaves the preview
 * if it has to, then settles the promise and compares the open routes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { frontNavigation } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { SelectedContentPreview } from './SelectedContentPreview';

// It plays videos, which the test has no player for.
jest.mock('@/components/gallery/ContentPreview', () => ({ ContentPreview: () => null }));

const stayed = ['Home', 'SelectedContentPreview'];

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each([
  ['taken', true, ['Home', 'SelectedContentPreview', 'FriendActivities']],
  ['refused', true, stayed],
  ['taken', false, ['Home', 'Friends']],
])('pictures from the library are %s while the preview is open: %s', async (outcome, isOpen, routes) => {
  // Replaced when onFinishPreview runs, so the test decides when the sending ends and can look for
  // the loader before that.
  let answer = (_outcome: string) => {};
  const onFinishPreview = jest.fn(
    () =>
      new Promise<void>((resolve, reject) => {
        answer = given => (given === 'taken' ? resolve() : reject(new Error()));
      }),
  );
  const { openRoutes } = renderScreen('SelectedContentPreview', SelectedContentPreview, {
    params: { goBackTo: 'FriendActivities', onFinishPreview },
    given: [
      { type: types.UPDATE_NETWORK_STATUS, payload: true },
      { type: types.SET_SELECTED_ALBUM_CONTENT, payload: { selectedContents: [{ id: 1 }] as never } },
    ],
    leadsTo: ['FriendActivities', 'Friends'],
  });
  fireEvent.press(screen.getByLabelText('Send'));
  expect(screen.getByTestId('loader')).toBeTruthy();
  // Leaves while the promise is pending. The success that comes later must not put
  // FriendActivities on top of Friends.
  if (!isOpen) act(() => frontNavigation.popToTop());
  if (!isOpen) act(() => frontNavigation.navigate('Friends'));
  await act(async () => answer(outcome));
  expect(openRoutes()).toEqual(routes);
  expect(screen.queryByTestId('loader')).toBeNull();
});
