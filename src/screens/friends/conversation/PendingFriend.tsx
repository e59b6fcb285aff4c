/*
 * Fills the middle of the conversation screen with an icon, a title and an explanation, all
 * centred. It takes no props and offers no action; only the size of the explanation changes, with
 * the large text setting.
 */
import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';

/** Stands in place of the conversation until the friend has accepted. */
export function PendingFriend() {
  const textStyle = useLargeText() ? 'subhead' : 'footnote';
  return (
    <View style={styles.column}>
      <LumoraIcon name="friends" testID="friends" size={64} color="mistBlue03" />
      <LegacyTText tl="friends.Pending" textStyle="title2" color="black" />
      <LegacyTText tl="friends.PendingSubtext" textStyle={textStyle} color="grey02" textAlign="center" />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
});
