/*
 * Draws the icon button that hides the keyboard and then hands over to its parent, which decides
 * what opens; presses are throttled to one in 800 ms.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

/** Stands beside the search field and leads to the friends sheet. */
export function FriendsButton({ onPress }: { onPress: () => void }) {
  const t = useTranslate();
  return (
    <GuardedButton
      accessibilityLabel={t('friends.selectFriends')}
      throttleTime={800}
      onPress={() => {
        // Comes before `onPress`, so that the keyboard is already told to leave when the parent
        // opens something over the search field.
        Keyboard.dismiss();
        onPress();
      }}
      style={styles.button}
    >
      <LumoraIcon name="friends-existing" size={28} color="mistBlue05" />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginLeft: 8, alignItems: 'center', justifyContent: 'center' },
});
