import type { AlbumPicture } from '@/core/records/albumRecords';
import i18n from '@/i18n/i18n';
import type { CloudPickParams } from '@/navigation/params/uploadRouteParams';

/** The list after a tap on the picture; undefined when it has no room for another. */
export function togglePick(picks: AlbumPicture[], picture: AlbumPicture, limit: number) {
  const others = picks.filter(({ id }) => id !== picture.id);
  if (others.length < picks.length) return others;
  return picks.length < limit ? [...picks, picture] : undefined;
}

export function limitText(target: CloudPickParams['target'], remaining: number, playlistLimit: number) {
  if (target === 'friend') return i18n.t('contents.selectItemsLimit', { limit: remaining });
  const key = remaining === 1 ? 'playlists.onlyOneRemaining' : 'playlists.onlyXRemaining';
  return i18n.t(key, { limit: playlistLimit, remaining });
}

export function picksLabel(picks: AlbumPicture[]) {
  const count = picks.length;
  const videos = picks.filter(({ videoUrl }) => videoUrl).length;
  if (count > 0 && videos === 0) return i18n.t('contents.nPhotosSelected', { count });
  if (count > 0 && videos === count) return i18n.t('contents.nVideosSelected', { count });
  return i18n.t('contents.nItemsSelected', { count });
}
