import { StyleSheet } from 'react-native';
import { DimmingPressable } from '@/components/buttons/DimmingPressable';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

interface MoreButtonProps {
  /** Whose row it ends; part of what a screen reader says. */
  name: string | undefined;
  onPress: () => void;
}

/** Opens what can be done with a person; offline it stays silent. */
export function MoreButton({ name = '', onPress }: MoreButtonProps) {
  const t = useTranslate();
  return (
    <GuardedButton
      buttonComponent={DimmingPressable}
      accessibilityLabel={`${t('common.more')}: ${name}`}
      hitSlop={15}
      throttleTime={1000}
      checkConnection
      disableErrorToast
      onPress={onPress}
      style={styles.button}
    >
      <LumoraIcon name="more-solid" size={24} color="mistBlue04" />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginRight: -10, alignItems: 'center', justifyContent: 'center' },
});
