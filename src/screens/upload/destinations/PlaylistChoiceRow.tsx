import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { NText } from '@/components/text/NText';
import type { Thumbnail } from '@/core/records/playlistRecords';
import { RadioIcon } from '@/kit/display/RadioIcon';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitImage } from '@/kit/image/KitImage';
import { color } from '@/kit/theme/colorPalette';

interface PlaylistChoiceRowProps {
  /** 0 for a choice that is no album. */
  id: number;
  name: string;
  description?: string;
  isOnFrame?: boolean;
  /** Absent for a choice that is no album. */
  cover?: Thumbnail | 'none';
  isChosen: boolean;
  testID: string;
  onPress: (id: number) => void;
}

/** One of several albums, of which exactly one is chosen. */
export const PlaylistChoiceRow = memo(function PlaylistChoiceRow(props: PlaylistChoiceRowProps) {
  const { id, name, description, isOnFrame = false, cover, isChosen, testID, onPress } = props;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      testID={testID}
      onPress={() => onPress(id)}
      style={styles.row}
    >
      {cover === 'none' && (
        <View style={[styles.cover, styles.empty]}>
          <LumoraIcon name="playlist" color="mistBlue03" />
        </View>
      )}
      {typeof cover === 'object' && (
        <KitImage
          source={cover.url ? { uri: cover.url } : null}
          transform={[{ rotate: `${cover.rotation ?? 0}deg` }]}
          withProgress
          style={styles.cover}
        />
      )}
      <View style={styles.texts}>
        <NText text={name} numberOfLines={cover ? 1 : 2} />
        {description && (
          <NText
            typeScale="bodySmall"
            color={isOnFrame ? 'blue' : 'grey04'}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {description}
          </NText>
        )}
      </View>
      <RadioIcon active={isChosen} />
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 76, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  cover: { width: 60, height: 60, borderRadius: 5 },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue01 },
  texts: { flex: 1 },
});
