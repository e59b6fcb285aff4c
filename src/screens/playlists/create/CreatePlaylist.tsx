import { useStore } from 'react-redux';
import type { Action } from '@/core/action';
import { NAME_PLAYLIST_ANALYTICS } from '@/core/contentAnalyticsEvents';
import { useRouteParams } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { AssignFrameList } from '@/screens/frames/shared/AssignFrameList';
import { useChosenFrames } from '@/screens/frames/shared/useChosenFrames';
import { assignToFrames } from '@/state/playlists/fillAlbum';
import type { RootState } from '@/state/rootState';
import { answerTodos, leaveSteps, uploadInto } from './newAlbumSteps';
import { PlaylistForm } from './PlaylistForm';
import { useCreatePlaylist } from './useCreatePlaylist';

/** Makes an album from one screen: its name and its frames, for photos that are there already or come later. */
export function CreatePlaylist() {
  const params = useRouteParams<'CreatePlaylist'>();
  const { playlistName, uploadAssets, assets = [], onFinishCreatePlaylist } = params;
  const store = useStore<RootState, Action>();
  const chosen = useChosenFrames();
  const submission = useCreatePlaylist({
    content: uploadAssets && assets.length > 0 ? { frameIds: chosen.frameIds, items: assets } : undefined,
    onCreated(playlistId) {
      const { frameIds } = chosen;
      analytics.logEvent('add_new_playlist_confirm');
      assignToFrames(store, playlistId, frameIds);
      if (uploadAssets) uploadInto(store, playlistId, assets);
      leaveSteps(playlistId, onFinishCreatePlaylist);
      answerTodos(store, playlistId, { frameIds, assets });
    },
  });
  return (
    <PlaylistForm
      {...submission}
      initialName={playlistName}
      onConfirm={() => analytics.logEvent(NAME_PLAYLIST_ANALYTICS)}
    >
      <AssignFrameList chosen={chosen} />
    </PlaylistForm>
  );
}
