import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { CensoredContent } from '@/core/records/eventRecords';
import type { RootState } from '@/state/rootState';
import { useCreateSelectApprovedItems } from '@/state/selectors';

/**
 * What the host has approved of one guest. The phone has kept these with the URLs of that day, which stop working;
 * the album has later ones of the same pictures.
 */
export function useApprovedPhotos(
  guest: { eventId: number; eventGuestId: number },
  playlistId: number | undefined,
) {
  const approved = useSelector(useCreateSelectApprovedItems(guest));
  const page = useSelector(({ playlists }: RootState) => playlists.playlistContent[playlistId ?? -1]);
  return useMemo(() => {
    const slides = new Map(page?.slides?.map(slide => [Number(slide.dbId), slide]));
    const items = approved.map(item => {
      const url = slides.get(Number(item.pictureId))?.previewUrl;
      return url ? { ...item, thumbnailUrl: url } : item;
    });
    const isWhole = !!page?.slides && !page.hasNext;
    const isGone = ({ pictureId }: CensoredContent) => isWhole && !slides.has(Number(pictureId));
    return { items, isGone };
  }, [approved, page]);
}
