import type { UploadItem, UploadRequest } from '@/core/records/uploadRecords';
import type { DestinationsParams, UploadPreviewParams } from '@/navigation/params/uploadRouteParams';

export type Destination =
  | { kind: 'upload'; request: UploadRequest }
  /** The opener takes the items and closes the preview. */
  | { kind: 'opener' }
  | { kind: 'choice'; params: DestinationsParams };

/** Where exported items go: what the opener named, else the opener itself, else the user chooses. */
export function destinationOf(
  params: UploadPreviewParams,
  items: UploadItem[],
  defaultAlbumId: number,
): Destination {
  const { playlistId, albumId, friend, onFinishPreview, frameId = 0, origin = '' } = params;
  const namedAlbum = Number(albumId) || 0;
  const upload = (to: Omit<UploadRequest, 'items'>): Destination => ({
    kind: 'upload',
    request: { items, playlistIds: [], friends: [], albumId: namedAlbum || defaultAlbumId, ...to },
  });
  if (playlistId) return upload({ playlistIds: [playlistId] });
  if (namedAlbum) return upload({});
  if (friend) return upload({ friends: [friend] });
  if (onFinishPreview) return { kind: 'opener' };
  return { kind: 'choice', params: { items, filterByFrame: frameId !== 0, origin, frameId } };
}
