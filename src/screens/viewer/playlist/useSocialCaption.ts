import { useState } from 'react';
import { GET_SNS_PHOTO_COMMENT } from '@/core/actionTypes';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type { SocialCaption } from '@/core/records/socialRecords';
import { hasOwnCaption } from '@/screens/viewer/overlay/detailTexts';
import { useOnceOpen } from '@/screens/viewer/useOnceOpen';
import { useGetSNSComment } from '@/state/playlists/playlistHooks';
import { useAppDispatch } from '@/state/useAppDispatch';

const none: SocialCaption = {};

/** The caption of an item that came from another service; the state holds that of the item asked for last. */
export function useSocialCaption(playlistId: number, item: PlaylistSlide | undefined): SocialCaption {
  const dispatch = useAppDispatch();
  const stored = useGetSNSComment();
  const [askedFor, setAskedFor] = useState<string>();
  const playlistItemId = item && !hasOwnCaption(item) ? item.playlistItemId : undefined;
  useOnceOpen(() => {
    if (!playlistItemId) return;
    dispatch({ type: GET_SNS_PHOTO_COMMENT, payload: { playlistId, playlistItemId } });
    setAskedFor(playlistItemId);
  }, playlistItemId);
  return playlistItemId && askedFor === playlistItemId ? stored : none;
}
