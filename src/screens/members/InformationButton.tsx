/*
 * Shows an information icon in a guarded button with a screen reader label.
 */
import { StyleSheet } from 'react-native';
import { GuardedButton, type GuardedButtonProps } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

export function InformationButton(props: Pick<GuardedButtonProps, 'hitSlop' | 'onPress' | 'style'>) {
  const t = useTranslate();
  // The caller's props come after the label and the throttle time, but the style is set once more
  // after them, so a given style adds to the 44 by 44 base instead of replacing it.
  return (
    <GuardedButton
      accessibilityLabel={t('common.learnMore')}
      throttleTime={800}
      {...props}
      style={[styles.button, props.style]}
    >
      <LumoraIcon name="information-circle" size={24} color="blue700" />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
