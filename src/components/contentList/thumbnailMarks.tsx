import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import type { RootState } from '@/state/rootState';
import { selectLikedContent } from '@/state/selectors';
import { isSelected, useIsDragged, useSelection } from './selectContext';

/** Lies over a cell while it is chosen. */
export function SelectedIndicator({ id }: { id: string }) {
  const selected = useSelection(selection => isSelected(selection, id));
  if (!selected) return null;
  return (
    <>
      <View style={styles.selectedVeil} />
      <View style={styles.selectedBadge}>
        <LumoraIcon name="checkbox-circle-on" testID="Selected" color="blue" size={24} />
      </View>
    </>
  );
}

/** Leaves the place of the item empty that a finger carries about. */
export function DraggingIndicator({ id }: { id: string }) {
  return useIsDragged(id) ? <View style={[StyleSheet.absoluteFill, styles.cover]} /> : null;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

const durationText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(Math.floor(seconds % 60))}`;

interface VideoDurationProps {
  videoDuration: number;
  textStyle?: 'caption2' | 'callout';
}

export function VideoDuration({ videoDuration, textStyle = 'caption2' }: VideoDurationProps) {
  const t = useTranslate();
  return (
    <View style={styles.duration}>
      <LumoraIcon
        name="video-solid"
        testID="Video"
        accessibilityLabel={t('contents.Video')}
        size={12}
        color="textGrey"
      />
      <KitText textStyle={textStyle} color="textGrey">
        {durationText(videoDuration)}
      </KitText>
    </View>
  );
}

interface LikedMarkProps {
  mediaItemId: string | number;
  withShadow: boolean;
}

export function LikedMark({ mediaItemId, withShadow }: LikedMarkProps) {
  const t = useTranslate();
  const isLiked = useSelector((state: RootState) => !!selectLikedContent(state)?.[mediaItemId]);
  if (!isLiked) return null;
  return (
    <View style={styles.liked}>
      <LumoraIcon
        name="like-solid"
        testID="Liked"
        accessibilityLabel={t('onboarding.mobile.photoLiked')}
        size={20}
        color="white"
        style={withShadow && styles.shadow}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  selectedVeil: { position: 'absolute', inset: 1, backgroundColor: '#00000050' },
  selectedBadge: {
    position: 'absolute',
    top: 4,
    right: 4,
    zIndex: 1,
    borderRadius: 12,
    backgroundColor: color.white,
  },
  cover: { backgroundColor: color.white },
  duration: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: '#FFFFFFCC',
  },
  liked: {
    position: 'absolute',
    right: 5,
    bottom: isIOS ? 5 : 8,
    width: 24,
    height: isIOS ? 24 : 20,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.25)',
    textShadowOffset: { width: 1, height: 2 },
    textShadowRadius: 2,
  },
});
