import { useStore } from 'react-redux';
import { useAppNavigation } from '@/navigation/navigation';
import type { NewAlbumParams } from '@/navigation/params/playlistsRouteParams';
import type { RootState } from '@/state/rootState';
import { selectFrameCount } from '@/state/selectors';

/** Everything about the album is known; people with frames choose where it is shown before it is made. */
export function useAssignStep() {
  const { getState } = useStore<RootState>();
  const { push } = useAppNavigation();
  return (params: NewAlbumParams) =>
    push(Number(selectFrameCount(getState())) > 0 ? 'AssignToFrame' : 'CreatePlaylistLoader', params);
}
