import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { color } from '@/kit/theme/colorPalette';
import { type PhotoFilter, photoFilters } from './photoLooks';

interface FilterPanelProps {
  uri: string;
  chosen: PhotoFilter;
  onChoose: (filter: PhotoFilter) => void;
}

const names = Object.keys(photoFilters) as PhotoFilter[];

/** The photo itself shows what each filter makes of it. */
export function FilterPanel({ uri, chosen, onChoose }: FilterPanelProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {names.map(name => (
        <GuardedButton
          key={name}
          aria-pressed={name === chosen}
          onPress={() => onChoose(name)}
          testID={`filter-${name}`}
          style={styles.filter}
        >
          <View style={[styles.frame, name === chosen && styles.chosen]}>
            <View style={photoFilters[name] ? { filter: photoFilters[name] } : null}>
              <Image source={{ uri }} style={styles.picture} />
            </View>
          </View>
          <NText
            tl={`imgly.filter.${name}`}
            typeScale="bodyxs"
            color={name === chosen ? 'white' : 'grey03'}
            numberOfLines={1}
          />
        </GuardedButton>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  filter: { width: 76, alignItems: 'center', gap: 6 },
  frame: { padding: 2, borderWidth: 2, borderRadius: 10, borderColor: 'transparent' },
  chosen: { borderColor: color.blue },
  picture: { width: 68, height: 68, borderRadius: 6 },
});
