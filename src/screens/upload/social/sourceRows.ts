import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import type { Translate } from '@/i18n/i18n';

export interface SourceRow {
  collection: PhotoSourceCollection;
  title: string;
  line2: string;
  /** Dimmed; it can still be chosen. */
  disabled: boolean;
}

/** That a connected album already follows the collection matters only to the making of another. */
export function sourceRow(t: Translate, collection: PhotoSourceCollection, marksUsed = false): SourceRow {
  const disabled = marksUsed && !!collection.alreadySynced;
  const notes = [disabled && t('common.alreadyInUse'), collection.shared && t('common.shared')];
  return { collection, title: collection.title ?? '', line2: notes.filter(Boolean).join(' '), disabled };
}

/** The library has no name of its own. How many photos it gives is not known before the account's limits are. */
export const connectedAlbumName = ({ type, title }: PhotoSourceCollection, size: number | undefined) =>
  type !== 'allPhotos' && title ? title : ['Most Recent', size, 'Photos'].filter(Boolean).join(' ');
