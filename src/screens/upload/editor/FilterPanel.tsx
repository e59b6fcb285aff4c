/*
 * Shows a scrolling row of small square previews, one for the bare photo and one for each duotone.
 * The thumbnail is scaled once so that it covers the square, and each preview draws it at that
 * same place with another filter. The panel holds no state: a press reports the filter, and the
 * chosen one comes back as a prop.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { type Duotone, duotones } from '@/core/upload/editorConfiguration';
import { color } from '@/kit/theme/colorPalette';
import type { PhotoFile } from '@/platform/photoEditing/types';
import { ColoredPicture } from './ColoredPicture';
import { unadjusted } from './colorMatrix';

interface FilterPanelProps {
  thumbnail: PhotoFile;
  /**
   * Undefined stands for no filter, which is also the first preview in the row.
   */
  chosen: Duotone | undefined;
  onChoose: (filter: Duotone | undefined) => void;
}

const SIDE = 68;

/** The photo itself shows what each filter makes of it. */
export function FilterPanel({ thumbnail, chosen, onChoose }: FilterPanelProps) {
  // The shorter side becomes 68 and the longer one sticks out. A 400 by 300 thumbnail gets a scale
  // of about 0.227 and is drawn about 90.7 by 68.
  const scale = SIDE / Math.min(thumbnail.width, thumbnail.height);
  const width = thumbnail.width * scale;
  const height = thumbnail.height * scale;
  // Centres the picture, so the offset along the longer side is negative: (68 - 90.7) / 2 is about
  // -11.3, and as much is cut off on the right.
  const place = { x: (SIDE - width) / 2, y: (SIDE - height) / 2, width, height };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {[undefined, ...duotones].map(filter => (
        <GuardedButton
          key={filter ?? 'none'}
          aria-pressed={filter === chosen}
          onPress={() => onChoose(filter)}
          style={styles.filter}
        >
          <View style={[styles.frame, filter === chosen && styles.chosen]}>
            <View style={styles.picture}>
              <Svg width={SIDE} height={SIDE}>
                <ColoredPicture uri={thumbnail.uri} place={place} colors={{ filter, adjusted: unadjusted }} />
              </Svg>
            </View>
          </View>
          <NText
            tl={`imgly.filter.${filter ?? 'none'}`}
            typeScale="bodyxs"
            color={filter === chosen ? 'white' : 'grey03'}
            numberOfLines={1}
          />
        </GuardedButton>
      ))}
    </ScrollView>
  );
}

/**
 * The width of 76 is the picture's 68 plus 2 of padding and 2 of border on both sides. The border
 * is there but transparent when not chosen, so choosing moves nothing.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  filter: { width: SIDE + 8, alignItems: 'center', gap: 6 },
  frame: { padding: 2, borderWidth: 2, borderRadius: 10, borderColor: 'transparent' },
  chosen: { borderColor: color.white },
  picture: { borderRadius: 6, overflow: 'hidden', pointerEvents: 'none' },
});
