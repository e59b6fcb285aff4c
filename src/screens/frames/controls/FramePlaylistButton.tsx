/*
 * Shows what the current frame is playing and leads to the picker. The count of playing playlists
 * decides the content: a spinner at none, the playlist's title at one, and a general "play all"
 * label at more. The title is looked up only when there is exactly one.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectCurrentFrameId, selectCurrentFramePlayingPlaylistIds } from '@/state/selectors';
import { playlistOnFrame, titleOnFrame } from '../playlistOnFrame';
import { isBetweenFloating, pillStyles } from './pillStyles';

/**
 * A missing list counts as 0 and so shows the spinner, the same as an empty one.
 */
const selectPlayingCount = (state: RootState) => selectCurrentFramePlayingPlaylistIds(state)?.length ?? 0;

/**
 * With ids [7] this looks up playlist 7 on the current frame; with [7, 8] or no list it gives
 * undefined, and the title isn't used.
 */
function selectOnlyPlaying(state: RootState) {
  const [only, second] = selectCurrentFramePlayingPlaylistIds(state) ?? [];
  return only && !second ? playlistOnFrame(state, selectCurrentFrameId(state), only) : undefined;
}

/** Names what the frame plays and opens the choice. */
export const FramePlaylistButton = memo(function FramePlaylistButton() {
  const t = useTranslate();
  const { returnTo } = useAppNavigation();
  const count = useSelector(selectPlayingCount);
  const playlist = useSelector(selectOnlyPlaying);
  return (
    <GuardedButton
      testID="playingPlaylist"
      throttleTime={400}
      onPress={() => returnTo('FramePlayingPlaylistPicker')}
      style={[pillStyles.pill, pillStyles.wide, styles.button]}
    >
      {count === 0 ? (
        <Spinner size="small" />
      ) : (
        <>
          <KitText
            textStyle="title3"
            color={count > 1 ? 'blue' : 'black'}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.75}
            style={pillStyles.label}
          >
            {count > 1 ? t('common.playAll') : titleOnFrame(t, playlist)}
          </KitText>
          <LumoraIcon name="video-play-solid" size={16} color="blue" style={styles.caret} />
        </>
      )}
    </GuardedButton>
  );
});

/**
 * The caret is taken out of the row and covers 18 + 16 = 34 points from the right edge. The right
 * padding of 38 or 44 keeps the label clear of it; on taller screens the equal sides also keep the
 * label centred.
 */
const styles = StyleSheet.create({
  button: isBetweenFloating ? { paddingLeft: 16, paddingRight: 38 } : { paddingHorizontal: 44 },
  caret: { position: 'absolute', right: 18, transform: [{ rotate: '90deg' }] },
});
