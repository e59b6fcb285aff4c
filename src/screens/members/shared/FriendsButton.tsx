import { Keyboard, StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import i18n from '@/i18n/i18n';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

/** Stands beside the search field and leads to the friends sheet. */
export function FriendsButton({ onPress }: { onPress: () => void }) {
  return (
    <GuardedButton
      accessibilityLabel={i18n.t('friends.selectFriends')}
      throttleTime={800}
      onPress={() => {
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
