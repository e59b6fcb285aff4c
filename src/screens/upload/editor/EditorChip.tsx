import { StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { chosenButton } from '@/kit/spoken/chosenButton';
import { color } from '@/kit/theme/colorPalette';

interface EditorChipProps {
  label: string;
  /** Stands in place of the label, which is then only spoken. */
  icon?: GlyphName;
  /** Absent on a chip that does something rather than stands for a choice. */
  isChosen?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function EditorChip({ label, icon, isChosen, ...press }: EditorChipProps) {
  return (
    <GuardedButton
      {...press}
      accessibilityLabel={label}
      {...chosenButton(isChosen, 'aria-pressed')}
      style={[styles.chip, isChosen && styles.chosen]}
      styleDisabled={styles.disabled}
    >
      {icon ? (
        <LumoraIcon name={icon} size={22} color="white" />
      ) : (
        <NText text={label} typeScale="bodySmall" color={isChosen ? 'black' : 'white'} />
      )}
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: color.grayDarker,
  },
  chosen: { backgroundColor: color.grayLightest },
  disabled: { opacity: 0.4 },
});
