import type { FriendMediaItem } from '@/core/records/friendRecords';
import { getS3keyFromUrl } from '@/core/storageKeys';
import type { FileToSave } from '@/screens/viewer/shared/fileToSave';

/** The activity feed names a photo with its kind in front. */
export const storageKeyOf = ({ id = '' }: FriendMediaItem) => id.replace(/^photo:/i, '');

export const isMediaDeleted = (id = '') => id.endsWith('.DELETED');

const isVideo = ({ mediaKey = '' }: FriendMediaItem) => mediaKey.startsWith('video:');

/** A photo's URL here is that of its preview; the original has to be signed first. */
export function fileOf(item: FriendMediaItem): FileToSave {
  const kind = isVideo(item) ? 'video' : 'photo';
  const url = (kind === 'video' ? item.videoUrl : item.previewUrl) ?? '';
  return { url, kind, fileName: url ? getS3keyFromUrl(url).replace(/^.*[/\\]/s, '') : 'default' };
}
