import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { GOOGLE_PHOTOS } from '@/core/playlists/playlistConstants';
import type { PictureSource } from '@/kit/image/PictureView';
import { withToken } from '@/state/playlists/googlePhotoUrls';
import type { RootState } from '@/state/rootState';
import { type GalleryItem, isVideoItem } from './galleryItem';
import { useVideoStill } from './useVideoStill';

interface PagePicture {
  source: PictureSource | undefined;
  /** The small version, which the lists have loaded already. */
  placeholder?: PictureSource | undefined;
}

const toSource = (uri?: string) => (uri ? { uri } : undefined);

/** The picture that fills an item's page. */
export function usePagePicture(item: GalleryItem): PagePicture {
  const isGoogle = item.category === GOOGLE_PHOTOS;
  const token = useSelector((state: RootState) => (isGoogle ? state.user.token : undefined));
  const isVideo = isVideoItem(item);
  const { thumbnailUrl, previewUrl, originalUrl } = item;
  const file = item.fullFilePath ?? item.uri;
  const remote = previewUrl ?? (isVideo ? undefined : originalUrl) ?? thumbnailUrl;
  const still = useVideoStill(isVideo && !remote ? file : undefined);
  const full = isVideo ? (remote ?? still) : (file ?? remote);

  return useMemo(() => {
    const small = thumbnailUrl === full ? undefined : thumbnailUrl;
    return { source: toSource(withToken(full, token)), placeholder: toSource(withToken(small, token)) };
  }, [full, thumbnailUrl, token]);
}
