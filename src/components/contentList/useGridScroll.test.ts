import { renderHook } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { useGridScroll } from './useGridScroll';

test('a list of which only the first page still counts asks for the next one if that page ends near', () => {
  const onEndReached = jest.fn();
  const top = makeMutable(0);
  const view = { scroll: top, header: top, viewHeight: 750, cellHeight: 130, threshold: 2, onEndReached };
  const { rerender } = renderHook((rows: number) => useGridScroll({ ...view, endHeight: 130 * rows }), {
    initialProps: 60,
  });
  expect(onEndReached).not.toHaveBeenCalled();
  rerender(16);
  expect(onEndReached).toHaveBeenCalledTimes(1);
});
