/*
 * Tests how the list asks its host for data: at the start, at its end and on a pull. `getData` is
 * a mock that delivers nothing, so each test plays the host itself, by running the page callback
 * or by rendering again with other `loading` and `data` props. The list's own handlers are called
 * directly from its props, without real scrolling.
 */
import { act, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { PaginationScroll, type PaginationScrollProps } from './PaginationScroll';

type Props = Partial<PaginationScrollProps<string>>;

/**
 * Later `changes` win over the `props` of the start, but they don't add up: each `change` begins
 * again from the props first given.
 */
function show(props: Props = {}) {
  const getData = jest.fn();
  const element = (changes: Props = {}) => {
    const all = {
      getData,
      loading: false,
      data: ['a'],
      ...props,
      ...changes,
    } as PaginationScrollProps<string>;
    return (
      <PaginationScroll
        renderItem={({ item }) => <Text>{String(item)}</Text>}
        {...all}
        keyExtractor={String}
      />
    );
  };
  const { rerender } = render(element());
  // Read afresh at each call, since a render may replace the props.
  const list = () => screen.UNSAFE_getByType(FlatList).props;
  const puller = () => list().refreshControl.props;
  return { getData, list, puller, change: (changes: Props) => rerender(element(changes)) };
}

const online = (isOnline: boolean) =>
  jest.spyOn(connectivity, 'isInternetReachable').mockResolvedValue(isOnline);

test('the end of the list asks for the next page, and again for one that never came', () => {
  const { getData, list, change } = show({ asyncData: true, hasMore: true });
  // The first load comes on mounting and without arguments; later assertions skip it with
  // `slice(1)` or count it in.
  expect(getData.mock.calls).toEqual([[]]);
  list().onEndReached();
  list().onEndReached();
  // The page number moves on only when the callback runs, so the second report asks for page 2
  // again. The mapping leaves out the callback, the third argument.
  expect(getData.mock.calls.slice(1).map(([page, size]) => [page, size])).toEqual([
    [2, 20],
    [2, 20],
  ]);
  // Runs the callback of the last request, which says that page 2 has arrived; the next one is
  // then 3.
  getData.mock.lastCall[2]();
  list().onEndReached();
  expect(getData.mock.lastCall[0]).toBe(3);
  change({ hasMore: false });
  list().onEndReached();
  // The first load, page 2 twice and page 3 make four; with `hasMore` false the last report adds
  // none.
  expect(getData).toHaveBeenCalledTimes(4);
});

test('a row shows what its host knows by now', () => {
  const { change } = show();
  // The data is equal to what it was, so only the new `renderItem` can get the rows past the memo
  // comparison, which ignores other functions.
  change({ renderItem: ({ item }: { item: string }) => <Text>{`${item} is blocked`}</Text> });
  expect(screen.getByText('a is blocked')).toBeTruthy();
});

test('two pulls start one refresh, which ends with the new data', async () => {
  online(true);
  const { getData, puller, change } = show();
  // Both pulls happen before the connectivity check has answered. The second is stopped by a ref
  // that the first sets before it waits; state would not have changed yet.
  await act(async () => {
    puller().onRefresh();
    puller().onRefresh();
  });
  expect(getData.mock.calls.slice(1)).toEqual([[1, 20]]);
  expect(puller().refreshing).toBe(true);
  change({ loading: true });
  change({ loading: false, data: ['a', 'b'] });
  expect(puller().refreshing).toBe(false);
  expect(screen.getByText('b')).toBeTruthy();
});

test('a pull repeats the request for a page that never came', async () => {
  online(true);
  const { getData, list, puller, change } = show({ asyncData: true, hasMore: true });
  list().onEndReached();
  await act(async () => puller().onRefresh());
  change({ loading: true });
  change({ loading: false, data: ['a', 'b'] });
  // In order: the first load, page 2 that never came, page 1 for the pull, and page 2 again once
  // loading has ended, because it was still owed.
  expect(getData.mock.calls.map(([page]) => page)).toEqual([undefined, 2, 1, 2]);
});

test('without internet a pull loads nothing and the indicator stops', async () => {
  online(false);
  const { getData, puller } = show();
  await act(async () => puller().onRefresh());
  expect(puller().refreshing).toBe(false);
  // The one call is the load on mounting.
  expect(getData).toHaveBeenCalledTimes(1);
});
