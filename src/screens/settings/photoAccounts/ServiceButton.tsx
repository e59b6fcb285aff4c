/*
 * Wraps GuardedButton in the look shared by the photo service cards, with an optional logo before
 * the label. Connection checking is switched on for all of these buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GuardedButton, type GuardedButtonProps } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/**
 * Callers can set the press, the pause between presses and the test ID; the style stays fixed
 * here.
 */
interface ServiceButtonProps extends Pick<GuardedButtonProps, 'onPress' | 'throttleTime' | 'testID'> {
  tl: TextKey;
  logo?: ReactNode;
}

/** Connects or disconnects another photo service. */
export function ServiceButton({ tl, logo, throttleTime = 800, ...rest }: ServiceButtonProps) {
  return (
    <GuardedButton checkConnection throttleTime={throttleTime} {...rest} style={styles.button}>
      {logo}
      <NText tl={tl} style={styles.label} />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: color.mistBlue03,
    backgroundColor: color.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
  label: { flexShrink: 1 },
});
