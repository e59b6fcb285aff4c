import { act, screen } from '@testing-library/react-native';
import { RefreshControl as NativeControl } from 'react-native';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import * as types from '@/core/actionTypes';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { renderScreen } from '../../testing/renderScreen';
import { useRefresh } from './useRefresh';

const Albums = () => <RefreshControl {...useRefresh()} />;
const Frames = () => useDispatchRefreshControl({ type: types.GET_FRAMES })[0];

test.each([
  ['albums', Albums, types.GET_PLAYLISTS_RESOLVER],
  ['frames', Frames, types.GET_FRAMES],
] as const)('a pull that brings no %s ends and says why', async (_name, List, type) => {
  const { sent } = renderScreen('Photos', List);
  const control = () => screen.UNSAFE_getByType(NativeControl).props;
  act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  await act(async () => sent(type)[0]?.payload?.reject?.(new Error('Network request failed')));
  expect(control().refreshing).toBe(false);
  expect(sent(types.SHOW_TOAST_ERROR)[0]?.payload.text).toEqual(new Error('Network request failed'));
});
