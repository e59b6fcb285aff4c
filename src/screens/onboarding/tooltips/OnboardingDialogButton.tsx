/*
 * Draws the round button that opens a getting-started list, handing the press and a throttle time
 * of 800 to GuardedButton.
 */
import { StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

/**
 * The button shows only an icon, so the translated label is what a screen reader has to announce.
 */
export function OnboardingDialogButton({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  return (
    <GuardedButton
      aria-label={t('contents.letsGetStarted')}
      testID="gettingStarted"
      throttleTime={800}
      onPress={onPress}
      style={styles.button}
    >
      <LumoraIcon name="playlist-add-check" size={25} color="blue" />
    </GuardedButton>
  );
}

/**
 * A radius of 28 is more than half of 45, so the shape is a full circle and would stay one up to a
 * size of 56.
 */
const styles = StyleSheet.create({
  button: {
    width: 45,
    height: 45,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 5px 10px rgba(0, 0, 0, 0.3)',
  },
});
