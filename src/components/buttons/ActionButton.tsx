import { memo } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color } from '@/kit/theme/colorPalette';
import { isIOS } from '@/platform/os';
import { GuardedButton, type GuardedButtonProps } from './GuardedButton';

type RowTouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** Android draws its own ripple; everywhere else the row darkens while it is pressed. */
function RowTouchable({ style, ...rest }: RowTouchableProps) {
  return (
    <Pressable
      android_ripple={isIOS ? null : { color: color.grey02 }}
      {...rest}
      // In a browser this is what counts for screen readers.
      disabled={rest['aria-disabled']}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

/** A whole row to press, as in action sheets and lists. */
export const ActionButton = memo(function ActionButton({ style, ...rest }: GuardedButtonProps) {
  return <GuardedButton buttonComponent={RowTouchable} {...rest} style={[styles.row, style]} />;
});

const styles = StyleSheet.create({
  row: { padding: 16, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: color.grey01 },
});
