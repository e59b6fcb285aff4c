/*
 * Shows up to four pictures of a media exchange as pressable tiles and hands the pressed position
 * to onOpenMedia. It also provides the guarded pressable and the pressed style that the
 * conversation's rows use.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, View } from 'react-native';
import type { ExchangedItems } from '@/core/records/friendRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { debounceWrapper } from '@/kit/press/pressGuards';
import { MediaTile } from './MediaTile';
import { orientationOf } from './viewerParams';

interface MediaRowProps {
  content: ExchangedItems | undefined;
  onOpenMedia: (index: number) => void;
}

/**
 * Caps the tiles in all, not those in one line; the row may still wrap.
 */
const COLUMNS = 4;

/**
 * Made once at module level: wrapping during a render would give React a new component type each
 * time and mount the tiles anew.
 */
export const PressableOnce = debounceWrapper(Pressable);
export const dimWhilePressed = ({ pressed }: PressableStateCallbackType) => pressed && styles.pressed;

/**
 * Keeps the part after the first slash: 'video:a/clip' and 'a/clip' both give 'clip', which is how
 * a photo finds its video key.
 */
const fileOf = (key: string) => key.split('/')[1];

/** The first items of an exchange; the last tile counts the rest. */
export function MediaRow({ content, onOpenMedia }: MediaRowProps) {
  const t = useTranslate();
  const photos = content?.photos ?? [];
  const videos = (content?.successKeys ?? []).filter(key => key?.startsWith('video:')).map(fileOf);
  return (
    <View style={styles.row}>
      {photos.slice(0, COLUMNS).map((name, index) => {
        const isVideo = videos.includes(fileOf(name));
        // With 7 photos the tile at index 3 gets 7 − 3 = 4 and is labelled "4/7, 4+", counting
        // itself. With exactly 4 there is no overflow.
        const overflow = index === COLUMNS - 1 && photos.length > COLUMNS ? photos.length - index : undefined;
        const place = `${index + 1}/${photos.length}${overflow ? `, ${overflow}+` : ''}`;
        return (
          <PressableOnce
            // biome-ignore lint/suspicious/noArrayIndexKey: one picture can be sent twice, and the order never changes
            key={index}
            accessibilityRole="button"
            accessibilityLabel={`${t(isVideo ? 'contents.playVideo' : 'contents.Photo')} ${place}`}
            onPress={() => onOpenMedia(index)}
            style={dimWhilePressed}
          >
            <MediaTile
              name={name}
              url={content?.thumbnailUrls?.[index]}
              orientation={orientationOf(content, name)}
              isVideo={isVideo}
              overflow={overflow}
            />
          </PressableOnce>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // A narrow phone has room for three in a line.
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  pressed: { opacity: 0.7 },
});
