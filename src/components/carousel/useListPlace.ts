import { useState } from 'react';
import { type ListStep, stepForNewList } from './carouselRules';

export interface ListPlace {
  page: number;
  /** Added to an item's position to get its place in the row, so that the shown item never changes place. */
  lead: number;
  /** What the latest list asks for; a new object with every list. */
  step: ListStep;
}

interface Place extends ListPlace {
  data: readonly unknown[];
  keys: string[];
  wanted: string | undefined;
}

export const keyOf = (item: unknown) =>
  String(typeof item === 'object' && item !== null && 'key' in item ? item.key : item);

function placeFor(
  data: readonly unknown[],
  { keys: before, page, lead, wanted }: Omit<Place, 'data' | 'step'>,
) {
  const keys = data.map(keyOf);
  const step = stepForNewList(before, keys, page, wanted);
  if (step.type !== 'follow') return { data, keys, page, lead, wanted, step };
  const stillWanted = wanted !== undefined && !keys.includes(wanted) ? wanted : undefined;
  return { data, keys, page: step.page, lead: lead + page - step.page, wanted: stillWanted, step };
}

/** Where a carousel stands in its list while the list changes under it. */
export function useListPlace(data: readonly unknown[], initialIndex: number, initialKey?: string) {
  const [place, setPlace] = useState<Place>(() =>
    placeFor(data, {
      keys: data.map(keyOf),
      page: initialIndex,
      lead: 0,
      wanted: initialKey,
    }),
  );
  let current = place;
  if (place.data !== data) {
    current = placeFor(data, place);
    setPlace(current);
  }
  const showPage = (page: number) =>
    setPlace(latest => (latest.page === page ? latest : { ...latest, page }));
  return [current as ListPlace, showPage] as const;
}
