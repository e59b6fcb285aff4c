import { act, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { device } from './standIns/device';
import { arriveAt, eventually, press, runApplication, signIn, swipeBack } from './support/application';
import { photo } from './support/picks';

runApplication();

test('an iPhone goes back by a swipe from the edge, not by one over the page', async () => {
  await press('Skip');
  await signIn('hannah');
  await press('tabPhotos');
  await press('Living Room');
  await arriveAt('PlaylistContent');
  await swipeBack('the middle');
  expect(currentRouteName()).toBe('PlaylistContent');
  await swipeBack('the edge');
  expect(currentRouteName()).toBe(Platform.OS === 'ios' ? 'Photos' : 'PlaylistContent');
});

test('no swipe drops picked photos or a caption', async () => {
  device.picks = [await photo('IMG_0007.jpg', 400, 300)];
  act(() => frontNavigation.navigate('Photos'));
  await press('plusButton');
  await press('Photos');
  await arriveAt('UploadPreview');
  await swipeBack('the edge');
  expect(currentRouteName()).toBe('UploadPreview');
  await press('Caption');
  await eventually(() => screen.getByTestId('tiAddOrEditCaption'));
  await swipeBack('the edge');
  expect(currentRouteName()).toBe('AddOrUpdateCaption');
});
