import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectFrameIds, selectOwnedFrameIds } from '@/state/selectors';

export interface ChosenFrames {
  /** Ascending. */
  frameIds: number[];
  choose: (frameId: number, value: boolean) => void;
}

/** The frames that will play an album which does not exist yet: the user's own ones, until told otherwise. */
export function useChosenFrames(): ChosenFrames {
  const all = useSelector(selectFrameIds);
  const owned = useSelector(selectOwnedFrameIds);
  const [choices, setChoices] = useState<Readonly<Record<number, boolean>>>({});
  const choose = useCallback(
    (frameId: number, value: boolean) => setChoices(before => ({ ...before, [frameId]: value })),
    [],
  );
  const frameIds = all.filter(id => choices[id] ?? owned.includes(id)).sort((a, b) => a - b);
  return { frameIds, choose };
}
