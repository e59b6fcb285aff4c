/*
 * Shows the inks as a row of round swatches and reports the name of the pressed one. Which swatch
 * is ringed depends only on the chosen prop, so the parent has to store the new ink for the ring
 * to move.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { color } from '@/kit/theme/colorPalette';
import { inkNames, inks, type Pen } from './photoMarks';

export function InkRow({ chosen, onChoose }: { chosen: Pen['ink']; onChoose: (ink: Pen['ink']) => void }) {
  // A swatch has no text, so the translated colour name is its only label for a screen reader.
  const t = useTranslate();
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.inks}
    >
      {inkNames.map(name => (
        <GuardedButton
          key={name}
          accessibilityLabel={t(`imgly.color.${name}`)}
          {...chosenButton(name === chosen, 'aria-pressed')}
          onPress={() => onChoose(name)}
          style={[styles.ring, name === chosen && styles.chosen]}
        >
          <View style={[styles.ink, { backgroundColor: inks[name] }]} />
        </GuardedButton>
      ))}
    </ScrollView>
  );
}

/**
 * Of the 44 points, border and padding take 6 on each side, which leaves 32 for the ink; its
 * radius of 16 makes that a circle. The thin gray line keeps a dark ink visible on a black page.
 */
const styles = StyleSheet.create({
  inks: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 16 },
  ring: { width: 44, height: 44, padding: 4, borderRadius: 22, borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: color.white },
  ink: { flex: 1, borderRadius: 16, borderWidth: 1, borderColor: color.gray },
});
