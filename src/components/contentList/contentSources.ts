import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { decodeText } from '@/core/decodeText';
import type { PictureSource } from '@/kit/image/PictureView';
import { withToken } from '@/state/playlists/googlePhotoUrls';
import { selectUserToken } from '@/state/selectors';

/** The URLs that items of albums, playlists and uploads may have. */
export interface PicturedItem {
  thumbnailUrl?: string;
  microThumbnailUrl?: string;
  previewUrl?: string;
  originalUrl?: string;
  /** Of a file on this phone. */
  fullFilePath?: string;
  uri?: string;
}

const source = (uri: string | undefined, token?: string): PictureSource =>
  uri ? { uri: withToken(uri, token) } : {};

export function getContentThumbnailSource(item: PicturedItem | undefined, token?: string): PictureSource {
  const { microThumbnailUrl, thumbnailUrl } = item ?? {};
  // Dropbox URLs reach us escaped once too often.
  const readable = thumbnailUrl?.includes('dropbox') ? decodeText(thumbnailUrl) : thumbnailUrl;
  return source(microThumbnailUrl || readable, token);
}

/** What can be shown at once in place of the original: a local file, else the thumbnail. */
function getContentPreviewSource(item: PicturedItem | undefined, token?: string): PictureSource {
  const { fullFilePath, uri, thumbnailUrl, originalUrl, previewUrl } = item ?? {};
  return source(fullFilePath || uri || thumbnailUrl || originalUrl || previewUrl, token);
}

/** The session is part of the source, so that nobody sees pictures with the session of the user before. */
export function useGetContentThumbnailSource(item: PicturedItem | undefined): PictureSource {
  const token = useSelector(selectUserToken);
  return useMemo(() => getContentThumbnailSource(item, token), [item, token]);
}

/** @public */
export function useGetContentPreviewSource(item: PicturedItem | undefined): PictureSource {
  const token = useSelector(selectUserToken);
  return useMemo(() => getContentPreviewSource(item, token), [item, token]);
}
