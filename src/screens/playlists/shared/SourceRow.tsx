/*
 * Renders one pressable row: an icon in a disc, followed by a label named by a text key. The label
 * is drawn by the kit's text when a kit style is given and by the usual type scale otherwise, so
 * one optional prop changes its look. The row holds no state, and a press goes straight to the
 * caller's handler.
 */
import { StyleSheet } from 'react-native';
import { ActionButton } from '@/components/buttons/ActionButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { KitText } from '@/kit/text/KitText';
import type { TextStyleName } from '@/kit/theme/textStyles';
import { SourceDisc } from '../addSheet/SourceDisc';

export interface SourceRowProps {
  tl: TextKey;
  icon: GlyphName;
  testID: string;
  onPress: () => void;
  /** A style of the kit in place of the usual type scale. */
  textStyle?: TextStyleName;
}

/** A row of a sheet that leads to new photos or to a new album. */
export function SourceRow({ tl, icon, testID, onPress, textStyle }: SourceRowProps) {
  // Needed for the kit's text alone, which is handed finished words; `NText` takes the key itself.
  const t = useTranslate();
  return (
    <ActionButton testID={testID} onPress={onPress} style={styles.row}>
      <SourceDisc>
        <LumoraIcon name={icon} size={24} color="blue" />
      </SourceDisc>
      {textStyle ? (
        <KitText textStyle={textStyle} color="grey700" style={styles.label}>
          {t(tl)}
        </KitText>
      ) : (
        <NText tl={tl} typeScale="bodyLarge" color="grey700" style={styles.label} />
      )}
    </ActionButton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-start', paddingHorizontal: 24, paddingVertical: 8 },
  label: { flexShrink: 1, marginLeft: 16 },
});
