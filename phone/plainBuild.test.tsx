import { act } from '@testing-library/react-native/pure';
import { frontNavigation } from '@/navigation/navigation';
import { todoLists } from '@/state/onboarding/todoLists';
import { device } from './standIns/device';
import { arriveAt, press, runApplication, signIn } from './support/application';

jest.mock('./support/buildEnvironment', () => ({
  buildEnvironment: {
    SERVICE_ORIGIN: jest.requireActual('./standIns/network').SERVICE_ORIGIN,
    INSTAGRAM_CLIENT_ID: '',
  },
}));

runApplication();

test('a build without any key signs in and out, and leaves the outside SDKs alone', async () => {
  await press('Skip');
  await signIn('hannah');
  act(() => frontNavigation.navigate('More'));
  await press('signOut');
  await press('logout');
  await arriveAt('Login');

  expect(device.calls.filter(({ name }) => /^(analytics|crashlytics|braze)\./.test(name))).toEqual([]);
});

test('a build without a photo source has no getting-started step that leads to them', () => {
  expect(Object.values(todoLists).flat()).not.toContain('addSocialMediaPhotosTodo');
});
