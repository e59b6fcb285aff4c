import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import type { RootState } from '@/state/rootState';
import { selectBadges } from '@/state/selectors';

const holds = (map: unknown, id: number) => typeof map === 'object' && map !== null && String(id) in map;

/** The dot of a playlist with changes or likes that the user has not seen. */
export function PlaylistBadge({ id }: { id: number }) {
  const isUnseen = useSelector((state: RootState) => {
    const { playlistUpdate, playlistLike } = selectBadges(state);
    return holds(playlistUpdate, id) || holds(playlistLike, id);
  });
  return isUnseen ? <View testID="PlaylistBadge" style={thumbnailStyles.badge} /> : null;
}
