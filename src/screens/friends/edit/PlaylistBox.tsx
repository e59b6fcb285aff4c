import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import type { Playlist } from '@/core/records/playlistRecords';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { debounceWrapper } from '@/kit/press/pressGuards';
import { color } from '@/kit/theme/colorPalette';
import type { RootState } from '@/state/rootState';
import { selectPlaylistFrameIds, selectPlaylistThumbnail } from '@/state/selectors';

interface PlaylistBoxProps {
  playlist: Playlist | undefined;
  isChosen: boolean;
  onPress: () => void;
}

const Touchable = debounceWrapper(TouchableOpacity);

function ThumbNail({ playlistId = -1 }: { playlistId: number | undefined }) {
  const cover = useSelector((state: RootState) => selectPlaylistThumbnail(state)[playlistId]?.[0]);
  return (
    <View style={[styles.cover, styles.ground]}>
      {cover?.url ? (
        <KitImage
          source={{ uri: cover.url }}
          transform={[{ rotate: `${cover.rotation ?? 0}deg` }]}
          withProgress
          style={styles.cover}
        />
      ) : (
        <LumoraIcon name="playlist" color="mistBlue03" />
      )}
    </View>
  );
}

function secondLine(t: Translate, playlist: Playlist | undefined, count: number | undefined) {
  if (!playlist) return t('playlists.addNewPlaylist');
  return count === 0 ? t('frames.noFrameAssigned') : t('frames.onNFrame', { count: count ?? 0 });
}

/** The receiving album with its cover; it leads to the others, or to a new one where there is none. */
export function PlaylistBox({ playlist, isChosen, onPress }: PlaylistBoxProps) {
  const t = useTranslate();
  const frameIds = useSelector((state: RootState) => selectPlaylistFrameIds(state)[playlist?.id ?? -1]);
  // A new album's record names no frames until the list is read again.
  const count = (frameIds ?? playlist?.on_frames)?.length;
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.box}>
      <ThumbNail playlistId={playlist?.id} />
      <View style={styles.texts}>
        <NText
          text={playlist?.name ?? t('playlists.noPlaylistAvailable')}
          color={isChosen ? 'black' : 'grey02'}
          numberOfLines={1}
        />
        <NText
          text={secondLine(t, playlist, count)}
          typeScale="bodySmall"
          color={isChosen && count !== 0 ? 'blue' : 'grey02'}
          numberOfLines={1}
        />
      </View>
      <LumoraIcon name="arrow-right-thick-small" size={20} color="grey02" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.borderMistBlue,
  },
  cover: { width: 60, height: 60, borderRadius: 5 },
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue01 },
  texts: { flex: 1 },
});
