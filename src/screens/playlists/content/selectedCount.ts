/*
 * Counts chosen items from either form of a selection: directly, or as the total less the
 * exceptions.
 */
import type { Selection } from '@/components/contentList/selectContext';

/** How many of a playlist's `count` items are chosen. */
export function selectedCount({ selectAll, selectedContents, unselectedContents }: Selection, count: number) {
  const chosen = Object.keys(selectAll ? unselectedContents : selectedContents).length;
  return selectAll ? Math.max(0, count - chosen) : chosen;
}

/**
 * An empty playlist with nothing chosen counts as everything selected, since 0 equals 0.
 */
export const isEverythingSelected = (selection: Selection, count: number) =>
  selectedCount(selection, count) === count;
