// The gestures' test helpers would have the application unmounted after each test.
import '@testing-library/react-native/dont-cleanup-after-each';
import { existsSync } from 'node:fs';
import { act, fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform, StyleSheet, View } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import readPicture from 'sharp';
import { store } from '@/app/store';
import { photoEditing } from '@/platform/photoEditing';
import { device, pathOf } from './standIns/device';
import { bitmaps } from './standIns/imageManipulator';
import {
  allowAccess,
  arriveAt,
  eventually,
  press,
  restart,
  runApplication,
  settle,
  signIn,
} from './support/application';
import type { Element } from './support/element';
import { photo } from './support/picks';

const service = runApplication();
const picked = () => store.getState().assets.assets[0];
const pressLabelled = async (label: string) =>
  fireEvent.press(await eventually(() => screen.getByLabelText(label)));
const drawn = (within: Element, type: string): Element[] =>
  within.findAll((view: Element) => view.type === type);
const editorCloses = () => eventually(() => expect(screen.queryByTestId('photoEditor')).toBeNull());

test('a photo that is only turned and cut keeps its pixels, and the copies for the screen are deleted', async () => {
  await press('Skip');
  await signIn('hannah');
  await press('tabPhotos');
  device.picks = [await photo('IMG_0007.jpg', 4000, 3000)];
  await press('plusButton');
  await press('Photos');
  await allowAccess();
  await arriveAt('UploadPreview');
  await press('Edit');
  await pressLabelled('Rotate');
  await pressLabelled('16:10');
  const [copy] = drawn(await eventually(() => screen.getByTestId('editedPhoto')), 'RNSVGImage');
  const copyPath = pathOf(copy?.props.src.uri);
  expect(existsSync(copyPath)).toBe(true);
  await press('check');
  await editorCloses();

  expect(await readPicture(pathOf(picked()?.uri ?? '')).metadata()).toMatchObject({
    width: 3000,
    height: 1875,
  });
  await eventually(() => expect(existsSync(copyPath)).toBe(false));
  expect(bitmaps.held.size).toBe(0);
});

test('what each tool did is captured once the photo has loaded, and the capture is what is sent, be it at the next start', async () => {
  const before = picked()?.uri;
  await press('Edit');
  await press('tool-filter');
  await press('Deep Blue');
  await press('tool-adjust');
  await eventually(() => screen.getByTestId('adjust-contrast'));
  await press('tool-focus');
  await press('Circle');
  await press('tool-sticker');
  await pressLabelled('Heart');
  await press('tool-text');
  fireEvent.changeText(await eventually(() => screen.getByTestId('labelText')), 'Summer');
  await press('tool-design');
  await pressLabelled('Ribbon');
  await settle();
  // Two fingers on the photo: the text turns and grows.
  act(() => {
    fireGestureHandler(getByGestureTestId('photoHand'), [{ x: 5, y: 5 }]);
    fireGestureHandler(getByGestureTestId('photoRotation'), [{ rotation: 0 }, { rotation: Math.PI / 4 }]);
    fireGestureHandler(getByGestureTestId('photoPinch'), [{ scale: 1 }, { scale: 2 }]);
  });
  await press('tool-overlay');
  await press('Grain');
  await press('tool-frame');
  await press('Wood');
  await press('tool-brush');
  await settle();
  act(() =>
    fireGestureHandler(getByGestureTestId('photoTouch'), [
      { x: 10, y: 10 },
      { x: 50, y: 50 },
      { x: 90, y: 40 },
    ]),
  );
  await press('check');

  const sheet = await eventually(() => screen.getByTestId('renderedPhoto'));
  expect(StyleSheet.flatten(sheet.props.style).width * photoEditing.pixelsPerPoint).toBeCloseTo(2048);
  // What black becomes in the blue channel: iOS is given linear light.
  expect(drawn(sheet, 'RNSVGFeColorMatrix')[0]?.props.values[14]).toBeCloseTo(
    Platform.OS === 'ios' ? 0.056 : 0.271,
  );
  const [sharp, soft] = drawn(sheet, 'RNSVGImage');
  const filtered = drawn(sheet, 'RNSVGGroup').find(({ props }) => props.filter);
  expect(filtered?.props.filter).toBe(drawn(sheet, 'RNSVGFilter')[0]?.props.name);
  expect(soft?.props.mask).toBe(drawn(sheet, 'RNSVGMask')[0]?.props.name);
  expect(drawn(sheet, 'RNSVGTSpan')[0]?.props.content).toBe('Summer');
  const [right = 0, down = 0] = drawn(sheet, 'RNSVGGroup').at(-1)?.props.matrix ?? [];
  // 9 % of the drawing's shorter side, twice as large, and a text is drawn in size 100.
  expect(Math.hypot(right, down)).toBeCloseTo((0.18 * 640) / 100);
  expect(down).toBeCloseTo(right);
  await settle();
  act(() => sharp?.props.onLoad());
  await settle();
  expect(picked()?.uri).toBe(before);

  act(() => soft?.props.onLoad());
  await editorCloses();
  const { uri, width } = picked() ?? {};
  expect(uri).toMatch(/^file:/);
  expect(width).not.toBe(3000);
  await press('PhotoSend');
  fireEvent.press(await eventually(() => screen.getByRole('checkbox', { name: /^Empty for Now/ })));
  service().desk.addFault({ path: '/api/v2/photos/receivers', drop: true, times: 1000 });
  await press('Send');
  await eventually(() => expect(store.getState().upload.items).toHaveLength(1));

  // The application ends before the photo has left, and captures another one at its next run.
  await restart();
  photoEditing.discard(await photoEditing.capture(new View({})));
  service().desk.clearFaults();
  await eventually(() =>
    expect(
      [...service().world.pictures.values()].find(({ filename }) => filename === 'IMG_0007.jpg'),
    ).toMatchObject({ width }),
  );
});
