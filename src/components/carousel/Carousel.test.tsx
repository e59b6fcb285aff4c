/*
 * Runs the carousel on a fake clock and judges it by the pages it reports and the items it has
 * built. Each letter of a text stands for one page.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel } from './Carousel';
import type { CarouselOptions } from './useCarousel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function show(letters: string, options: CarouselOptions<string> = {}) {
  const onPageChange = jest.fn();
  const element = (data: string) => (
    <Carousel
      {...options}
      data={[...data]}
      onPageChange={onPageChange}
      renderItem={letter => <Text>{letter}</Text>}
    />
  );
  const { rerender } = render(element(letters));
  // Flattens the calls into one list of page numbers, counted from 0.
  const pages = () => onPageChange.mock.calls.flat();
  return { pages, change: (data: string) => rerender(element(data)) };
}

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('it plays on by itself and starts again after the last page', () => {
  const { pages } = show('abc', { autoPlay: true, autoPlayDuration: 2000 });
  for (let turn = 0; turn < 4; turn++) wait(2000);
  expect(pages()).toEqual([1, 2, 0, 1]);
});

test('it opens at the wanted item and builds only the pages around it', () => {
  const { pages, change } = show('abcdef', { initialKey: 'd', saveMemory: true });
  expect(pages()).toEqual([3]);
  // Hidden elements are included, so a neighbour that is built but hidden from assistive
  // technology still counts.
  const built = () =>
    [...'abcdef'].filter(letter => screen.queryByText(letter, { includeHiddenElements: true }));
  expect(built()).toEqual(['c', 'd', 'e']);
  change('abcd');
  expect(pages()).toEqual([3]);
  // Page 3 is gone now; the move to the new last page, 2, is reported after 600 ms, not at once.
  change('abc');
  wait(599);
  expect(pages()).toEqual([3]);
  wait(1);
  expect(pages()).toEqual([3, 2]);
});
