import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import * as types from '@/core/actionTypes';
import { renderScreen } from '../../testing/renderScreen';
import { Destinations } from './Destinations';
import { PlaylistSelection } from './PlaylistSelection';

jest.useFakeTimers();

test.each([
  ['Destinations', Destinations],
  ['PlaylistSelection', PlaylistSelection],
] as const)('%s says why a pull brought no albums', async (name, Screen) => {
  const { sent } = renderScreen(name, Screen);
  const lost = new Error('Network request failed');
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await act(async () => sent(types.GET_PLAYLISTS).at(-1)?.payload?.reject?.(lost));
  expect(sent(types.SHOW_TOAST_ERROR).map(({ payload }) => payload.text)).toEqual([lost]);
});
