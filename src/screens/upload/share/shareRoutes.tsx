import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Platform, StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';

export type ShareRoutes = { ShareExtPreview: undefined; ShareExtPlaylist: undefined };

export const ShareStack = createNativeStackNavigator<ShareRoutes>();

interface HeaderActionProps {
  tl: TextKey;
  disabled?: boolean;
  onPress: () => void;
}

/** A word at one end of the header. */
export function HeaderAction({ tl, disabled, onPress }: HeaderActionProps) {
  return (
    <GuardedButton throttleTime={300} disabled={disabled} onPress={onPress} style={styles.action}>
      <NText tl={tl} color={disabled ? 'grey03' : 'blue'} />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  // Phones keep a header's buttons off the edges themselves.
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Platform.OS === 'web' ? 16 : 4 },
});
