import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface PickerBarProps {
  /** What a screen reader says: the question and the choice. */
  label: string;
  isOpen: boolean;
  onPress: () => void;
  disabled?: boolean | undefined;
  testID?: string | undefined;
  style?: StyleProp<ViewStyle>;
  /** The end of the bar; an arrow unless told otherwise. */
  arrow?: ReactNode;
  children: ReactNode;
}

export const downArrow = (
  <LumoraIcon name="arrow-down-thick-small" testID="ArrowDown" color="textMistBlue05" />
);

/** The box that shows a choice and opens the list behind it. */
export function PickerBar(props: PickerBarProps) {
  const { label, isOpen, onPress, disabled = false, testID, style, arrow = downArrow, children } = props;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.bar, style]}
    >
      {children}
      {arrow}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    borderRadius: 4,
    backgroundColor: color.white,
  },
});
