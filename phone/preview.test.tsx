import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { store } from '@/app/store';
import { currentRouteName, frontNavigation } from '@/navigation/navigation';
import { TOOLS_WINDOW } from '@/screens/upload/preview/PreviewTool';
import { leaveApplication, returnToApplication } from './standIns/appState';
import { callsOf, device } from './standIns/device';
import { Directory, Paths } from './standIns/fileSystem';
import { videoEditor } from './standIns/videoTools';
import { doWindowsMove } from './standIns/windows';
import {
  allowAccess,
  arriveAt,
  eventually,
  frontPage,
  pass,
  press,
  restart,
  runApplication,
  settle,
  signIn,
  swipeBack,
} from './support/application';
import { photo, video } from './support/picks';

const service = runApplication();

async function sendToEmptyAlbum() {
  await press('PhotoSend');
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name: /^Empty for Now/ })));
  await press('Send');
}

const pictureNamed = (name: string) =>
  [...service().world.pictures.values()].find(({ filename }) => filename === name);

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
  await allowAccess();
  await arriveAt('UploadPreview');
  await swipeBack('the edge');
  expect(currentRouteName()).toBe('UploadPreview');
  await press('Caption');
  await eventually(() => screen.getByTestId('tiAddOrEditCaption'));
  await swipeBack('the edge');
  expect(currentRouteName()).toBe('AddOrUpdateCaption');
});

test('a video that the system has stopped can be played on, and left', async () => {
  fireEvent.press(await eventually(() => screen.getByLabelText('Close')));
  await arriveAt('UploadPreview');
  device.picks = [video('Waves.mp4', 10)];
  device.copyingMs = 1000;
  await press('PhotoAdd');
  await eventually(() => screen.getByTestId('loader'));
  await press('thumb1');
  expect(screen.queryByTestId('loader')).toBeNull();
  const pictures = await eventually(() => screen.getAllByLabelText('Photo'));
  const source = { width: 1920, height: 1080 };
  for (const picture of pictures) fireEvent(picture, 'load', { nativeEvent: { source } });
  fireEvent.press(await eventually(() => screen.getByTestId('playVideo')), { nativeEvent: {} });
  expect(screen.queryByTestId('playVideo')).toBeNull();
  // By then it plays.
  await settle();

  act(leaveApplication);
  act(returnToApplication);
  // Android starts it again by itself.
  const buttons = Platform.OS === 'ios' ? 1 : 0;
  await eventually(() => expect(screen.queryAllByTestId('playVideo')).toHaveLength(buttons));

  await press('thumb0');
  await eventually(() => expect(screen.queryByTestId('videoPlayer')).toBeNull());
  await press('thumb1');
});

test('the preview turns with the phone, but not while a video is trimmed', async () => {
  expect(frontPage().screenOrientation).toBe('default');
  await press('Trim');
  await eventually(() => screen.getByTestId('videoTrimmer'));
  expect(frontPage().screenOrientation).toBe('portrait_up');
  fireEvent.press(screen.getByLabelText('Cancel'));
  await eventually(() => expect(frontPage().screenOrientation).toBe('default'));
});

test('a video is edited: what the editor saves replaces it, and leaving or failing changes nothing', async () => {
  const picked = () => store.getState().assets.assets[1];
  const before = picked();
  // The tools drop the second of two quick presses, and the test before has just pressed one.
  const pressEdit = async () => {
    await pass(TOOLS_WINDOW.throttleTime);
    await press('Edit');
  };
  for (const giveUp of [videoEditor.leave, videoEditor.failToSave]) {
    await pressEdit();
    await eventually(() => expect(videoEditor.config()).toMatchObject({ enableEditTools: true }));
    await act(async () => giveUp());
    expect(videoEditor.config()).toBeUndefined();
    expect(picked()).toEqual(before);
  }

  await pressEdit();
  await eventually(() => expect(videoEditor.config()?.cancelDialogConfirmText).toBe('Discard'));
  await act(() => videoEditor.save(video('edited.mp4', 2)));
  await eventually(() => expect(screen.getByTestId('previewTitle').props.children).toBe('0:02'));
  await sendToEmptyAlbum();
  await eventually(() => expect(pictureNamed('Waves.mp4')?.duration).toBe(2));
});

test('files that iOS has put off while the user was away arrive after the return', async () => {
  act(() => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');
  device.picks = await Promise.all(['a', 'b', 'c', 'd', 'e'].map(name => photo(`${name}.jpg`, 40, 30)));
  await press('plusButton');
  await press('Photos');
  await arriveAt('UploadPreview');
  service().desk.addFault({ path: '/api/v3/photos/upload', delay: 1000 });
  const startsBefore = callsOf('upload.start').length;
  await sendToEmptyAlbum();
  const starts = () => callsOf('upload.start').length - startsBefore;
  await eventually(() => expect(starts()).toBeGreaterThan(0));
  act(leaveApplication);
  await pass(100);
  if (Platform.OS === 'ios') expect(starts()).toBe(5);
  act(returnToApplication);
  await eventually(() => expect(pictureNamed('e.jpg')).toBeDefined());
  await settle();
});

test('a photo that was taken while the system ended the application is there at the next start', async () => {
  device.picks = [await photo('fresh.jpg')];
  device.endsBehindCamera = true;
  await press('plusButton');
  await press('TakeAPhoto');
  await allowAccess();
  if (Platform.OS === 'android') await press('camera-photo');
  await eventually(() => expect(device.picks).toEqual([]));
  await restart();
  await arriveAt('UploadPreview');
  await eventually(() => screen.getByTestId('PhotoSend'));
  expect(screen.getAllByTestId(/^thumb\d/)).toHaveLength(1);
});

test.each([
  ['albums that are chosen later', ['plusButton', 'TakeAPhoto']],
  ['an open album', ['Living Room', 'btnAddPhotosAndVideos', 'btnTakeAPhoto']],
])('the camera takes videos, too, for %s', async (_purpose, buttons) => {
  act(() => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');
  device.endsBehindCamera = false;
  device.picks = [video('Waves.mp4', 2)];
  for (const button of buttons) await press(button);
  if (Platform.OS === 'android') await press('camera-video');
  await eventually(() => expect(screen.getByTestId('previewTitle').props.children).toBe('0:02'));
});

test('no copy of what is discarded stays on the phone', async () => {
  const copies = () => new Directory(Paths.cache, 'ImagePicker').list().map(({ name }) => name);
  act(() => frontNavigation.navigate('Photos'));
  await arriveAt('Photos');
  const before = copies();
  device.picks = await Promise.all(['a', 'b', 'c'].map(name => photo(`${name}.jpg`, 40, 30)));
  await press('plusButton');
  await press('Photos');
  await arriveAt('UploadPreview');
  expect(copies()).toHaveLength(before.length + 3);
  await press('Delete');
  await eventually(() => expect(copies()).toHaveLength(before.length + 2));
  await press('headerBack');
  await press('Discard');
  await eventually(() => expect(copies()).toEqual(before));
});

test('the busy card does not outlast a picker that another page has taken away', async () => {
  act(() => frontNavigation.navigate('Photos'));
  // Whoever dismisses an iPhone's picker hears nothing more of it.
  device.copyingMs = 600_000;
  const openedBefore = callsOf('picker.open').length;
  await press('plusButton');
  await press('Photos');
  await allowAccess();
  await eventually(() => expect(callsOf('picker.open')).toHaveLength(openedBefore + 1));
  await eventually(() => screen.getByTestId('loader'));
  await eventually(() => expect(doWindowsMove()).toBe(false));
  act(() => frontNavigation.navigate('MaxFrameDialog'));
  await eventually(() => expect(screen.queryByTestId('loader')).toBeNull());
  device.copyingMs = 0;
});
