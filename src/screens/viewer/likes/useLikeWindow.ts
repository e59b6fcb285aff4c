import { useRef } from 'react';
import { useOnceOpen } from '@/screens/viewer/useOnceOpen';
import { type LikeRange, rangeAhead, rangeAround, rangeOfGrowth } from './likeWindow';

interface LikeWindow<Item> {
  items: readonly Item[];
  index: number;
  /** False: only the likes around the first item are read. */
  grows?: boolean;
  load: ((items: Item[]) => void) | undefined;
}

/** Reads the likes of the items around the current one, never those of a whole album. */
export function useLikeWindow<Item>({ items, index, grows = true, load }: LikeWindow<Item>) {
  const asked = useRef<LikeRange>(undefined);
  const knownLength = useRef(items.length);

  function ask(range: LikeRange | undefined) {
    if (!range || !load) return;
    const lower = Math.max(0, range.lower);
    const higher = Math.min(items.length - 1, range.higher);
    if (lower > higher) return;
    const before = asked.current ?? { lower, higher };
    asked.current = { lower: Math.min(lower, before.lower), higher: Math.max(higher, before.higher) };
    load(items.slice(lower, higher + 1));
  }

  useOnceOpen(() => {
    const lengthBefore = knownLength.current;
    knownLength.current = items.length;
    if (!asked.current) return ask(rangeAround(index));
    if (!grows) return;
    if (items.length > lengthBefore) ask(rangeOfGrowth(asked.current, lengthBefore));
    ask(rangeAhead(asked.current, index));
  }, `${index} ${items.length} ${!load}`);
}
