import { render, screen } from '@testing-library/react-native';
import { createElement, type ReactElement } from 'react';
import { Platform, ScrollView, Text, TextInput, View, type ViewProps } from 'react-native';
import {
  Gesture,
  GestureDetector,
  GestureHandlerRootView,
  type PanGesture,
} from 'react-native-gesture-handler';
import { findDrawingFaults } from './findDrawingFaults';

function faultsIn(element: ReactElement) {
  render(<GestureHandlerRootView>{element}</GestureHandlerRootView>);
  return findDrawingFaults(screen.UNSAFE_root.findAll(() => true));
}

const styled = (style: object) => <View style={style as ViewProps['style']} />;

/** Away from `Gesture`, the compiler does not make a worklet of the callback. */
const panning = (pan: PanGesture) => (
  <GestureDetector gesture={pan.onStart(() => undefined)}>
    <View />
  </GestureDetector>
);

const onAndroid: [string, ReactElement][] = [
  ['outline', styled({ boxShadow: 'inset 0 0 0 1px #000' })],
  [
    'takes touches',
    <GestureDetector key="video" gesture={Gesture.Tap().runOnJS(true)}>
      <View>{createElement('VideoView')}</View>
    </GestureDetector>,
  ],
];

test.each<[string, ReactElement]>([
  ['Raw text', createElement(View, null, 0)],
  ['DOM element', createElement('div', { key: 'div' })],
  ['whiteSpace', styled({ whiteSpace: 'nowrap' })],
  ['position: fixed', styled({ position: 'fixed' })],
  ['width: NaN', styled({ width: Number.NaN })],
  ['no worklet', panning(Gesture.Pan())],
  [
    'takes the first press',
    <ScrollView key="form">
      <TextInput />
    </ScrollView>,
  ],
  ...(Platform.OS === 'android' ? onAndroid : []),
])('finds %s', (fault, element) => {
  expect(faultsIn(element)).toEqual([expect.stringContaining(fault)]);
});

test('lets pass what a phone draws', () => {
  const page = (
    <View style={{ width: '50%' }}>
      <Text>Hello</Text>
      {panning(Gesture.Pan().runOnJS(true))}
    </View>
  );
  expect(faultsIn(page)).toEqual([]);
});
