import { act } from '@testing-library/react-native';
import * as types from '@/core/actionTypes';
import { frontNavigation } from '@/navigation/navigation';
import { renderScreen } from '@/screens/testing/renderScreen';
import { useSendSocialPicks } from './useSendSocialPicks';

const params = { playlistId: 5, contentSource: 'google' } as const;
const picked = [{ uri: 'at/lake', url: 'at/lake', file: 'lake.jpg' }];

const hook: Partial<ReturnType<typeof useSendSocialPicks>> = {};
function Preview() {
  Object.assign(
    hook,
    useSendSocialPicks(params, () => {}),
  );
  return null;
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each([
  ['stays', [], ['Home', 'UploadPreview', 'PlaylistContent']],
  ['has left', [types.UPLOAD_CANCEL_ALL_QUEUE], ['Home', 'Friends']],
] as const)('an import leads into its album when the user %s', (_where, cancelled, routes) => {
  const { sent, openRoutes } = renderScreen('UploadPreview', Preview, {
    params,
    given: [{ type: types.UPDATE_NETWORK_STATUS, payload: true }],
    leadsTo: ['PlaylistContent', 'Friends'],
  });
  act(() => hook.send?.(picked));
  const [request] = sent(types.UPLOAD_SOCIAL_ASSETS);
  if (cancelled.length > 0) {
    act(() => frontNavigation.goBack());
    act(() => frontNavigation.navigate('Friends'));
  }
  act(() => request?.payload.resolve?.());
  expect(sent(types.UPLOAD_CANCEL_ALL_QUEUE).map(({ type }) => type)).toEqual(cancelled);
  expect(openRoutes()).toEqual(routes);
});
