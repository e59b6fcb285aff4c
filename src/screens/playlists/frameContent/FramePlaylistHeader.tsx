/*
 * Heads the view-only page of a playlist with a back button, the title with its count, and an
 * owner block that explains why nothing can be edited. The scroll offset arrives as a shared value
 * and feeds two animated styles: one moves the whole column, the other shrinks the name inside it.
 * Scrolling therefore moves the header without a React render.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NORMAL } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { FramePlaylistContentCount } from '../shared/PlaylistContentCount';

interface FramePlaylistHeaderProps {
  playlistId: number;
  frameId: number;
  title: string;
  owner: string;
  type: string | undefined;
  scroll: SharedValue<number>;
}

/**
 * Scroll offset from which the title sits in its final place and moves no further.
 */
const DOCKED = 80;
/**
 * Pulling the grid down takes the title along for 20 units at most.
 */
const PULLED = -20;
const SIDE = 50;

/** Says whose playlist this is; the title hangs over the top of the grid and docks when that is scrolled. */
export const FramePlaylistHeader = memo(function FramePlaylistHeader(props: FramePlaylistHeaderProps) {
  const { playlistId, frameId, title, owner, type, scroll } = props;
  const t = useTranslate();
  const { goBack, push } = useAppNavigation();
  // The column rises one for one with the scroll: offset 0 puts it 80 down, 80 or more puts it at
  // 0, and a pull to -20 or beyond at 100.
  const hanging = useAnimatedStyle(() => ({
    transform: [{ translateY: DOCKED - clamp(scroll.value, PULLED, DOCKED) }],
  }));
  const growing = useAnimatedStyle(() => {
    // way runs from 100 at the furthest pull to 0 when docked, taking the scale from 1 to 0.6. At
    // rest it is 80, which gives a scale of 0.92 and a shift of 8 upwards.
    const way = DOCKED - clamp(scroll.value, PULLED, DOCKED);
    return { transform: [{ translateY: -way / 10 }, { scale: 0.6 + (0.4 * way) / (DOCKED - PULLED) }] };
  });
  // Any type but NORMAL, an undefined one included, gets the text about collections.
  const explain = () =>
    push('OnClickDialog', {
      tl: type === NORMAL ? 'playlists.playlistViewerDialog' : 'sharedFrame.youCanOnlyViewCollection',
    });
  // The back button comes last and so lies over the column. box-none on the column and none on the
  // name let touches pass, while the owner block can still be pressed.
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.column, hanging]}>
        <Animated.View style={[styles.name, growing]}>
          <KitText accessibilityRole="header" textStyle="title1" color="black" numberOfLines={1}>
            {title}
          </KitText>
          <FramePlaylistContentCount playlistId={playlistId} frameId={frameId} withSeparator />
        </Animated.View>
        <GuardedButton testID="btnViewOnly" throttleTime={800} onPress={explain} style={styles.owner}>
          <LegacyTText
            tl="sharedFrame.ownedBy"
            tp={{ owner }}
            color="mistBlue04"
            textAlign="center"
            numberOfLines={2}
          />
          <LegacyTText tl="playlists.viewOnly" color="blue" textAlign="center" />
        </GuardedButton>
      </Animated.View>
      <GuardedButton
        accessibilityLabel={t('common.goBack')}
        testID="headerBack"
        throttleTime={1800}
        onPress={goBack}
        style={styles.back}
      >
        <LumoraIcon name="arrow-left-thick" testID="ArrowLeft" size={24} color="mistBlue04" />
      </GuardedButton>
    </View>
  );
});

/**
 * translateY does not change the layout, so the column hangs out of the row's box; zIndex keeps it
 * above the grid that follows.
 */
const styles = StyleSheet.create({
  row: { zIndex: 1, backgroundColor: color.white },
  back: { position: 'absolute', width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  column: { alignItems: 'center', paddingHorizontal: 8, paddingBottom: 6, pointerEvents: 'box-none' },
  name: { maxWidth: '100%', alignItems: 'center', pointerEvents: 'none' },
  owner: { maxWidth: '100%', minHeight: 44, justifyContent: 'center' },
});
