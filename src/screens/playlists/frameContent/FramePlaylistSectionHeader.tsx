/*
 * Draws the header row of one playlist in a frame's list. The playlist is looked up both among the
 * user's playlists and in the frame's records, as either may lack it, and the name, the owner line
 * and the target page follow from the two. The folded state is not held here: a press reports the
 * id through onToggleHide, and the change comes back as isHidden.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { EMAIL_PLAYLIST } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import {
  selectIsSharedFrameEnabled,
  useCreateSelectFramePlaylistById,
  useCreateSelectPlaylistById,
} from '@/state/selectors';
import { isAnotherUsers } from './isAnotherUsers';

interface SectionHeaderProps {
  playlistId: number;
  frameId: number;
  /**
   * FrameSection counts its rows from below this height, so the row takes it as given and does not
   * grow with its texts.
   */
  height: number;
  isHidden: boolean;
  onToggleHide: (playlistId: number) => void;
}

/** Names a playlist of the frame; a press folds its items away, and the arrow at the end opens it alone. */
export const FramePlaylistSectionHeader = memo(function FramePlaylistSectionHeader(
  props: SectionHeaderProps,
) {
  const { playlistId, frameId, height, isHidden, onToggleHide } = props;
  const t = useTranslate();
  const { push } = useAppNavigation();
  const own = useSelector(useCreateSelectPlaylistById({ playlistId }));
  const record = useSelector(useCreateSelectFramePlaylistById({ frameId, playlistId }));
  // Also picks the page behind the arrow: another user's playlist opens in FramePlaylistContent,
  // the user's own in PlaylistContent.
  const isForeign = useSelector((state: RootState) => isAnotherUsers(state, frameId, playlistId));
  // The selector hook has to stand before the &&. Behind it, the hook would be skipped for own
  // playlists, and the order of hooks would change between renders.
  const hasOwnerLine = useSelector(selectIsSharedFrameEnabled) && isForeign;
  // playlist_type goes before type; without a record this is false and the plain name is used.
  const isEmail = (record?.playlist_type ?? record?.type) === EMAIL_PLAYLIST;
  // The name in the user's own list wins over both names of the record. Mailed-in photos get a
  // fixed title, because their stored name is an address.
  const name = isEmail
    ? t('emailShield.emailedPhotos')
    : (own?.name ?? record?.playlist_name ?? record?.name);
  // The toggle and the arrow button are siblings, so opening the playlist does not fold it as
  // well.
  return (
    <View style={[styles.row, { height }]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={!isHidden}
        onPress={() => onToggleHide(playlistId)}
        style={styles.toggle}
      >
        <LumoraIcon
          name={isHidden ? 'arrow-right-thick' : 'arrow-down-thick'}
          testID="Arrow"
          size={14}
          color="grey900"
        />
        <View style={styles.texts}>
          <KitText textStyle="bigHeadline" color="black" numberOfLines={1}>
            {name}
          </KitText>
          {hasOwnerLine && (
            <KitText color="mistBlue04" numberOfLines={1}>
              {record?.firstLastName || record?.fullName}
            </KitText>
          )}
        </View>
      </Pressable>
      <GuardedButton
        accessibilityLabel={`${name}: ${t('playlists.goToPlaylist')}`}
        throttleTime={1200}
        onPress={() => push(isForeign ? 'FramePlaylistContent' : 'PlaylistContent', { playlistId, frameId })}
        style={styles.goTo}
      >
        <View style={styles.badge}>
          <LumoraIcon name="arrow-right-thick" testID="GoTo" size={12} color="white" />
        </View>
      </GuardedButton>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: color.white },
  toggle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    paddingTop: 16,
    paddingBottom: 8,
  },
  texts: { flex: 1 },
  goTo: { justifyContent: 'center', paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.mistBlue04,
  },
});
