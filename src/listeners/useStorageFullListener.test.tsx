import { act } from '@testing-library/react-native';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useStorageFullListener } from './useStorageFullListener';

function Listener() {
  useStorageFullListener();
  return null;
}

const profileWith = (storage: number): Action => ({
  type: types.GET_USER_PROFILE_SUCCESS,
  payload: { profile: { stats: { storage }, permissions: { max_storage: 10 } } as never },
});

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each([
  [10, ['Home', 'Photos', 'StorageFullDialog']],
  [4, ['Home', 'Photos']],
])('a start with a full account as it was saved speaks of it when %i of 10 are used now', (used, routes) => {
  const { dispatch, openRoutes } = renderScreen('Photos', Listener, {
    given: [profileWith(10), { type: types.RESET_REQUEST_STATE }],
    leadsTo: ['StorageFullDialog'],
  });
  act(() => void jest.runAllTimers());
  expect(openRoutes()).toEqual(['Home', 'Photos']);
  dispatch(profileWith(used));
  act(() => void jest.runAllTimers());
  expect(openRoutes()).toEqual(routes);
});
