import { act } from '@testing-library/react-native';
import { useState } from 'react';
import * as types from '@/core/actionTypes';
import type { UserProfile } from '@/core/records/accountRecords';
import { navigationRef } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useShowDetails } from './useShowDetails';

let press: () => void;
let turnTo: (pictureId: number) => void;

function Viewer() {
  const [pictureId, setPictureId] = useState(7);
  turnTo = setPictureId;
  press = useShowDetails(pictureId);
  return null;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['has come', false, ['Home', 'PlaylistContentViewer', 'ExifDetailsDialog']],
  ['has come for a photo that was left', true, ['Home', 'PlaylistContentViewer']],
])('nothing lies over the photo until the response %s', async (_what, leaves, routes) => {
  const { sent, openRoutes } = renderScreen('PlaylistContentViewer', Viewer, {
    given: [{ type: types.UPDATE_NETWORK_STATUS, payload: true }],
    leadsTo: ['ExifDetailsDialog'],
  });
  await act(async () => press());
  expect(openRoutes()).toEqual(['Home', 'PlaylistContentViewer']);
  if (leaves) act(() => turnTo(8));
  await act(async () => sent(types.GET_EXIF_DATA)[0]?.payload.resolve?.());
  expect(openRoutes()).toEqual(routes);
});

test('a user without a last name is named without one', async () => {
  renderScreen('PlaylistContentViewer', Viewer, {
    given: [
      { type: types.UPDATE_NETWORK_STATUS, payload: true },
      { type: types.GET_USER_PROFILE_SUCCESS, payload: { profile: { first_name: 'Ann' } as UserProfile } },
      { type: types.GET_EXIF_DATA_SUCCESS, payload: { pictureId: 7, exifData: {} } },
    ],
    leadsTo: ['ExifDetailsDialog'],
  });
  await act(async () => press());
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ userFullName: 'Ann' });
});
