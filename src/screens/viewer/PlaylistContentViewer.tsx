/*
 * Opens the playlist viewer once the slide at the requested index is in the store, and fetches it
 * first if it is not. The outer component settles which playlist is meant; the inner one asks for
 * the content and shows a placeholder meanwhile.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { GET_PLAYLIST_CONTENT } from '@/core/actionTypes';
import { CONTENT_PAGE_SIZE } from '@/core/playlists/playlistConstants';
import { useRouteParams } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectIsConnected, selectPlaylistContent } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { MissingPhoto } from './MissingPhoto';
import { PlaylistViewer } from './playlist/PlaylistViewer';

/** The items of a playlist on the full screen. A link leads here without them, and may name one that is gone. */
export function PlaylistContentViewer() {
  const { index = 0, mode, contentGroupId, playlistId: linkedId } = useRouteParams<'PlaylistContentViewer'>();
  // A content group wins over the linked playlist. The id is also the key below, so another
  // playlist starts with fresh state.
  const playlistId = contentGroupId ?? linkedId ?? -1;
  return (
    <LoadedViewer key={playlistId} playlistId={playlistId} index={index} isViewOnly={mode === 'view_only'} />
  );
}

function LoadedViewer({
  playlistId,
  index,
  isViewOnly,
}: {
  playlistId: number;
  index: number;
  isViewOnly: boolean;
}) {
  const dispatch = useAppDispatch();
  const isConnected = useSelector(selectIsConnected);
  const isHeld = useSelector(
    (state: RootState) =>
      isViewOnly || selectPlaylistContent(state)[playlistId]?.slides?.[index] !== undefined,
  );
  // Never goes back to false, so the viewer stays when the slide later leaves the store.
  const [isFound, setIsFound] = useState(isHeld);
  if (isHeld && !isFound) setIsFound(true);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    // A returning connection runs the effect again and so sends the request then.
    if (isFound || !isConnected) return;
    setIsLoading(true);
    const settle = () => setIsLoading(false);
    // Reading starts at offset 0, so index 40 needs at least 41 items, even if a page is smaller.
    const size = Math.max(CONTENT_PAGE_SIZE, index + 1);
    dispatch({
      type: GET_PLAYLIST_CONTENT,
      key: `viewerLink-${playlistId}`,
      payload: { playlistId, offset: 0, size, resolve: settle, reject: settle },
    });
  }, [dispatch, isFound, isConnected, playlistId, index]);

  if (isFound) return <PlaylistViewer playlistId={playlistId} />;
  if (!isConnected) return <MissingPhoto isLoading={false} tl="common.noInternetConnection" />;
  return <MissingPhoto isLoading={isLoading} />;
}
