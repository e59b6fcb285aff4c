/*
 * Works out the pick list after a tap and words the limit and the count, without changing the
 * lists it is given.
 */
import type { AlbumPicture } from '@/core/records/albumRecords';
import type { Translate } from '@/i18n/i18n';
import type { CloudPickParams } from '@/navigation/params/uploadRouteParams';

/** The list after a tap on the picture; undefined when it has no room for another. */
export function togglePick(picks: AlbumPicture[], picture: AlbumPicture, limit: number) {
  const others = picks.filter(({ id }) => id !== picture.id);
  // A shorter list means that the picture was already picked. This comes before the limit check,
  // so a full list can still lose a picture.
  if (others.length < picks.length) return others;
  return picks.length < limit ? [...picks, picture] : undefined;
}

export function limitText(
  t: Translate,
  target: CloudPickParams['target'],
  remaining: number,
  playlistLimit: number,
) {
  if (target === 'friend') return t('contents.selectItemsLimit', { limit: remaining });
  const key = remaining === 1 ? 'playlists.onlyOneRemaining' : 'playlists.onlyXRemaining';
  return t(key, { limit: playlistLimit, remaining });
}

/**
 * Photo or video wording needs picks of one kind. Three picks with one video get the item wording,
 * and so does an empty list.
 */
export function picksLabel(t: Translate, picks: AlbumPicture[]) {
  const count = picks.length;
  const videos = picks.filter(({ videoUrl }) => videoUrl).length;
  if (count > 0 && videos === 0) return t('contents.nPhotosSelected', { count });
  if (count > 0 && videos === count) return t('contents.nVideosSelected', { count });
  return t('contents.nItemsSelected', { count });
}
