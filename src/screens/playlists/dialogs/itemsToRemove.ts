import type { PlaylistSlide } from '@/core/records/playlistRecords';

export interface RemovalChoice {
  /** Named by the caller, in place of a selection. */
  itemIds?: string[];
  selectAll?: boolean;
  selectedContents?: Readonly<Record<string, unknown>>;
  unselectedContents?: Readonly<Record<string, unknown>>;
}

/** Under "select all" these are the loaded items but for the exceptions. */
export function itemsToRemove(choice: RemovalChoice, slides: readonly PlaylistSlide[]): string[] {
  const { itemIds, selectAll, selectedContents = {}, unselectedContents = {} } = choice;
  if (itemIds) return itemIds;
  if (!selectAll) return Object.keys(selectedContents);
  return slides.map(({ uniqueHtmlId }) => uniqueHtmlId).filter(id => !(id in unselectedContents));
}
