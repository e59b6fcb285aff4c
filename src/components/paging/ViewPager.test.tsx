/*
 * Tests the pager through its handle, its swipe event and its `onPageSelected` reports. No real
 * scrolling takes place: swipes are sent as events with an offset, and jumps are read from a
 * mocked `scrollToOffset`. With pages 360 wide, an offset divided by 360 gives the page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { FlatList, Text } from 'react-native';
import { ViewPager, type ViewPagerHandle } from './ViewPager';

const pageSize = { width: 360, height: 600 };

function show(letters: string) {
  const pager = createRef<ViewPagerHandle>();
  const onPageSelected = jest.fn();
  const element = (data: string) => (
    <ViewPager
      ref={pager}
      testID="pager"
      data={[...data]}
      {...{ pageSize, onPageSelected }}
      renderPage={letter => <Text>{letter}</Text>}
    />
  );
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  const { rerender } = render(element(letters));
  return { pager, onPageSelected, scroll, change: (data: string) => rerender(element(data)) };
}

const swipeTo = (x: number) =>
  fireEvent(screen.getByTestId('pager'), 'momentumScrollEnd', { nativeEvent: { contentOffset: { x } } });

test('a swipe reports the page it rests on; a jump slides to a neighbour only', () => {
  const { pager, onPageSelected, scroll } = show('abcdefgh');
  // 719 / 360 is just under 2 and 540 / 360 is exactly 1.5; both are expected to round to page 2,
  // and the repeat is reported too.
  swipeTo(719);
  swipeTo(540);
  expect(onPageSelected.mock.calls).toEqual([[2], [2]]);
  // From page 2, page 3 is a neighbour, so the move to 3 * 360 = 1080 is animated. Page 7 is four
  // pages further on and is reached without a slide.
  act(() => pager.current?.scrollToIndex(3));
  act(() => pager.current?.scrollToIndex(7));
  expect(scroll.mock.calls).toEqual([
    [{ offset: 1080, animated: true }],
    [{ offset: 2520, animated: false }],
  ]);
});

test('a shorter list leads to its last page, an empty one leaves the pages as they are', () => {
  const { onPageSelected, change } = show('abcde');
  swipeTo(4 * 360);
  // A new array with the same letters must not cause a report.
  change('abcde');
  expect(onPageSelected).toHaveBeenCalledTimes(1);
  // Page 4 is gone, so the last remaining index, 2, is reported.
  change('abc');
  expect(onPageSelected).toHaveBeenLastCalledWith(2);
  change('');
  expect(screen.getByText('a')).toBeTruthy();
  expect(onPageSelected).toHaveBeenCalledTimes(2);
});
