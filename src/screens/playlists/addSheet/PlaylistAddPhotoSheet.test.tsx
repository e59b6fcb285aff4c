import { fireEvent, screen } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { PlaylistAddPhotoSheet } from './PlaylistAddPhotoSheet';

const full: Action = {
  type: types.GET_USER_PROFILE_SUCCESS,
  payload: { profile: { stats: { storage: 5, paired_frames: 0 }, permissions: { max_storage: 5 } } },
};
const offline: Action = { type: types.UPDATE_NETWORK_STATUS, payload: false };

test.each([
  ['with full storage', 'Photo gallery', full, ['StorageFullDialog']],
  ['with full storage', 'Library', full, ['SelectCloudAlbum']],
  ['offline', 'Photo gallery', offline, ['PlaylistAddPhotoSheet']],
  ['offline', 'Library', offline, []],
])('%s, what is open after "%s"', (_, row, situation, routes) => {
  const { openRoutes, sent } = renderScreen('PlaylistAddPhotoSheet', PlaylistAddPhotoSheet, {
    params: { playlistId: 4 },
    given: [situation],
    leadsTo: ['StorageFullDialog', 'SelectCloudAlbum'],
  });
  fireEvent.press(screen.getByText(row));
  expect(openRoutes()).toEqual(['Home', ...routes]);
  expect(sent(types.SHOW_TOAST_ERROR)).toHaveLength(situation === offline ? 1 : 0);
});
