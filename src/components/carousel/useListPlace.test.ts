/*
 * Feeds the hook a series of lists and checks that page plus lead, the shown item's place in the
 * row, stays 0.
 */
import { renderHook } from '@testing-library/react-native';
import { useListPlace } from './useListPlace';

const list = (keys: string) => [...keys].map(key => ({ key }));

test('the shown item keeps its place in the row whatever comes and goes before it', () => {
  const { result, rerender } = renderHook(
    ({ data }: { data: { key: string }[] }) => useListPlace(data, 0, 'c'),
    {
      initialProps: { data: list('ab') },
    },
  );
  const placeOfC = (keys: string) => {
    rerender({ data: list(keys) });
    const [{ page, lead }] = result.current;
    // For 'xyabc' c has index 4 and the lead is -4; for 'bc' they are 1 and -1.
    return [keys[page], page + lead];
  };
  expect(placeOfC('abc')).toEqual(['c', 0]);
  expect(placeOfC('xyabc')).toEqual(['c', 0]);
  expect(placeOfC('bc')).toEqual(['c', 0]);
  // The wait for the wanted item is over: the carousel stays where it is.
  expect(placeOfC('ab')).toEqual(['b', 0]);
  expect(placeOfC('abc')).toEqual(['b', 0]);
});
