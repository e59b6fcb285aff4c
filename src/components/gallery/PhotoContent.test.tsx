import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { UPDATE_NETWORK_STATUS } from '@/core/actionTypes';
import { reducer } from '@/state/reducer';
import { PhotoContent } from './PhotoContent';

const item = { thumbnailUrl: 'https://photos.test/small.jpg', previewUrl: 'https://photos.test/large.jpg' };
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('without a connection a page shows the small version, and the large one once it is back', () => {
  const store = createStore(reducer);
  const setConnected = (payload: boolean) =>
    act(() => void store.dispatch({ type: UPDATE_NETWORK_STATUS, payload }));
  setConnected(false);
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <PhotoContent item={item} index={0} />
      </SafeAreaProvider>
    </Provider>,
  );
  const picture = () => screen.getByLabelText('Photo');
  const shown = () => [picture().props.source].flat()[0]?.uri;
  expect(shown()).toBe(item.previewUrl);
  fireEvent(picture(), 'error', { nativeEvent: { error: 'offline' } });
  expect(shown()).toBe(item.thumbnailUrl);
  expect(screen.queryByTestId('icoPhotoBroken')).toBeNull();
  setConnected(true);
  expect(shown()).toBe(item.previewUrl);
});
