import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitImage } from './KitImage';

const answer = (status: number) => jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status } as Response);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function fail() {
  await act(async () => {
    fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: { error: 'Not found' } });
  });
}

const picture = (uri: string) => <KitImage testID="picture" source={{ uri }} />;

test('a missing picture is loaded six times with growing pauses, another URL starts afresh', async () => {
  answer(404);
  const { rerender } = render(picture('https://photos.test/1'));
  for (const pause of [100, 200, 300, 400, 500]) {
    await fail();
    act(() => jest.advanceTimersByTime(pause - 1));
    expect(screen.queryByTestId('picture')).toBeNull();
    act(() => jest.advanceTimersByTime(1));
  }
  await fail();
  expect(screen.getByTestId('icoPhotoBroken')).toBeTruthy();
  rerender(picture('https://photos.test/1'));
  expect(screen.queryByTestId('picture')).toBeNull();
  rerender(picture('https://photos.test/2'));
  expect(screen.getByTestId('picture')).toBeTruthy();
});

test('a forbidden picture is given up at once and reported', async () => {
  answer(403);
  const onForbidden = jest.fn();
  render(
    <KitImage
      testID="picture"
      source={{ uri: 'https://photos.test/1' }}
      onImageForbiddenFetch={onForbidden}
    />,
  );
  await fail();
  expect(screen.getByTestId('icoPhotoBroken')).toBeTruthy();
  expect(onForbidden).toHaveBeenCalledTimes(1);
});

test('without a network the picture stays as it is', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  render(picture('https://photos.test/1'));
  await fail();
  expect(screen.getByTestId('picture')).toBeTruthy();
});
