/*
 * Draws the add button and, beside it, a scrolling row of thumbnails with a border on the current
 * one. It keeps no selection of its own: a tap reports an index to the parent, and the mark moves
 * when the parent passes a new position. The same position goes to useFollowingStrip, which
 * scrolls the row so that the marked thumbnail stays visible.
 */
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { timeFormat } from '@/core/formatNumbers';
import type { AlbumPicture } from '@/core/records/albumRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { Thumbnail } from '@/kit/display/Thumbnail';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { useFollowingStrip } from '@/screens/upload/useFollowingStrip';

const SIZE = 56;
/**
 * The distance from one thumbnail's left edge to the next, 56 for the picture and 8 for the
 * margin. The slot style derives its margin from the two constants, and the hook computes offsets
 * from them, so the thumbnail at index 3 starts at 192.
 */
const STEP = 64;

interface SelectedStripProps {
  /**
   * The ids serve as list keys, so no picture may appear twice.
   */
  pictures: AlbumPicture[];
  /**
   * Counts from 0, whereas the spoken labels count from 1: the thumbnail at position 0 is read out
   * as number 1.
   */
  position: number;
  onPressThumbnail: (index: number) => void;
  onAddMore: () => void;
}

/** The picked pictures in a row, behind the button that picks more. */
export function SelectedStrip({ pictures, position, onPressThumbnail, onAddMore }: SelectedStripProps) {
  const t = useTranslate();
  // The settings include a fixed item layout, which holds only while each slot takes up exactly
  // STEP. The list also gets position as extraData, because the border depends on it and the
  // pictures array stays the same when it moves.
  const following = useFollowingStrip<AlbumPicture>(position, SIZE, STEP);
  return (
    <View style={styles.row}>
      <GuardedButton
        throttleTime={1000}
        accessibilityLabel={t('common.add')}
        testID="PhotoAdd"
        onPress={onAddMore}
        style={styles.add}
      >
        <LumoraIcon name="photo-add" size={32} color="white" />
      </GuardedButton>
      <FlatList
        {...following}
        data={pictures}
        extraData={position}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { thumbnailUrl, filename, rotation = 0, video, videoDuration = 0 }, index }) => (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${index + 1}. ${filename ?? t('contents.Photo')}`}
            {...chosenButton(index === position, 'aria-current')}
            testID={`selected${index}`}
            onPress={() => onPressThumbnail(index)}
            style={styles.slot}
          >
            <Thumbnail
              source={{ uri: thumbnailUrl }}
              transform={[{ rotate: `${rotation}deg` }]}
              style={styles.picture}
            />
            {index === position && <View style={styles.border} />}
            {video && (
              <View style={styles.badge}>
                <LumoraIcon name="video-solid" size={12} color="textGrey" />
                <KitText textStyle="caption2" color="textGrey">
                  {timeFormat(videoDuration, true)}
                </KitText>
              </View>
            )}
          </TouchableOpacity>
        )}
      />
    </View>
  );
}

/**
 * The border lies over the picture and not around it, so marking a thumbnail doesn't change its
 * size or shift its neighbours.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingLeft: 8, paddingVertical: 8 },
  add: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  slot: { marginRight: STEP - SIZE },
  picture: { width: SIZE, height: SIZE, borderRadius: 10 },
  border: { ...StyleSheet.absoluteFill, borderWidth: 2, borderRadius: 10, borderColor: color.blue },
  badge: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: color.white,
  },
});
