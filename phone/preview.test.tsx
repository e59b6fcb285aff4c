import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { device } from './standIns/device';
import { videoEditor } from './standIns/videoTools';
import {
  arriveAt,
  eventually,
  press,
  runApplication,
  settle,
  signIn,
  swipeBack,
} from './support/application';
import { photo, video } from './support/picks';

const service = runApplication();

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

test('a video is edited: what the editor saves replaces it, and leaving or failing changes nothing', async () => {
  fireEvent.press(await eventually(() => screen.getByLabelText('Close')));
  await arriveAt('UploadPreview');
  device.picks = [video('Waves.mp4', 10)];
  await press('PhotoAdd');
  await eventually(() => expect(store.getState().assets.assets).toHaveLength(2));
  await press('thumb1');
  const picked = () => store.getState().assets.assets[1];
  const before = picked();
  for (const giveUp of [videoEditor.leave, videoEditor.failToSave]) {
    await press('Edit');
    await eventually(() => expect(videoEditor.config()).toMatchObject({ enableEditTools: true }));
    await act(async () => giveUp());
    await settle();
    expect(videoEditor.config()).toBeUndefined();
    expect(picked()).toEqual(before);
  }

  await press('Edit');
  await eventually(() => expect(videoEditor.config()?.cancelDialogConfirmText).toBe('Discard'));
  await act(() => videoEditor.save(video('edited.mp4', 2)));
  await eventually(() => expect(screen.getByTestId('previewTitle').props.children).toBe('0:02'));
  await press('PhotoSend');
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name: /^Empty for Now/ })));
  await press('Send');
  const { pictures } = service().world;
  const arrived = () => [...pictures.values()].find(({ filename }) => filename === 'Waves.mp4');
  await eventually(() => expect(arrived()?.duration).toBe(2));
});
