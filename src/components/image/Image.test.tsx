import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { UPDATE_NETWORK_STATUS } from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { Image, type ImageProps } from './Image';

const makeStore = () => createStore(reducer);
const picture = () => screen.getByTestId('picture');

function show(props: ImageProps, store = makeStore()) {
  const element = (changes: ImageProps = {}) => (
    <Provider store={store}>
      <Image testID="picture" width={300} height={200} {...props} {...changes} />
    </Provider>
  );
  const { rerender } = render(element());
  return { store, change: (changes: ImageProps) => rerender(element(changes)) };
}

const url = (signature: string) => `https://photos.test/7/7_a.jpg?expires=1&signature=${signature}`;
const loaded = () => ({ source: { width: 4000, height: 3000, url: '', mediaType: null }, cacheType: 'none' });
const shownUrl = () => [picture().props.source].flat()[0]?.uri;

test.each([
  [1, 300, 200, '0deg', 4000],
  [2, 300, 200, '0deg', 4000],
  [3, 300, 200, '180deg', 4000],
  [6, 200, 300, '90deg', 3000],
  [7, 200, 300, '270deg', 3000],
])(
  'a photo of orientation %i stands upright in its box',
  (orientation, width, height, rotate, uprightWidth) => {
    const onLoad = jest.fn();
    show({ source: { uri: `https://photos.test/${orientation}` }, orientation, onLoad });
    expect(StyleSheet.flatten(picture().props.style)).toMatchObject({
      width,
      height,
      transform: [{ rotate }],
    });
    fireEvent(picture(), 'load', { nativeEvent: loaded() });
    expect(onLoad.mock.lastCall[0].width).toBe(uprightWidth);
  },
);

test('a photo that failed without a connection loads again when it is back', () => {
  const { store } = show({ source: { uri: 'https://photos.test/1' }, isDisplayBroken: true });
  act(() => void store.dispatch({ type: UPDATE_NETWORK_STATUS, payload: false }));
  const failed = picture();
  fireEvent(failed, 'error', { nativeEvent: { error: 'offline' } });
  expect(screen.getByTestId('icoPhotoBroken')).toBeTruthy();
  act(() => void store.dispatch({ type: UPDATE_NETWORK_STATUS, payload: true }));
  fireEvent(picture(), 'loadStart');
  expect(screen.queryByTestId('icoPhotoBroken')).toBeNull();
  fireEvent(picture(), 'error', { nativeEvent: { error: 'broken' } });
  expect(screen.getByTestId('icoPhotoBroken')).toBeTruthy();
});

test('a photo keeps the URL it was loaded from until that one fails', () => {
  const onError = jest.fn();
  const { change } = show({ source: { uri: url('first') }, onError });
  fireEvent(picture(), 'load', { nativeEvent: loaded() });
  change({ source: { uri: url('second') } });
  expect(shownUrl()).toBe(url('first'));
  fireEvent(picture(), 'error', { nativeEvent: { error: 'expired' } });
  expect(shownUrl()).toBe(url('second'));
  expect(onError).not.toHaveBeenCalled();
  change({ source: { uri: 'https://photos.test/8/8_b.jpg' } });
  expect(shownUrl()).toBe('https://photos.test/8/8_b.jpg');
});
