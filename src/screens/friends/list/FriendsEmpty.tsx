/*
 * Fills the friends page when it has no rows. Without a connection it offers a retry through
 * `onRetry`, and otherwise a picture, a short text and a button that starts an invitation through
 * `onInvite`.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { OfflineEmpty } from '@/components/contentList/OfflineEmpty';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { selectIsConnected } from '@/state/selectors';

export function FriendsEmpty({ onInvite, onRetry }: { onInvite: () => void; onRetry: () => void }) {
  const largeText = useLargeText();
  // The selector runs on every render, ahead of either return, so the order of hooks stays the
  // same when the connection comes or goes. Offline comes first because an empty list may then
  // only mean that nothing could be loaded.
  if (!useSelector(selectIsConnected)) return <OfflineEmpty onPress={onRetry} />;
  return (
    <View style={styles.column}>
      <LumoraIcon name="friends" size={80} color="mistBlue03" />
      <LegacyTText tl="friends.startInviteFriends" textStyle="title2" color="black" textAlign="center" />
      <LegacyTText
        tl="friends.asFriendsText"
        textStyle={largeText ? 'callout' : 'subhead'}
        textAlign="center"
      />
      <PrimaryButton
        tl="friends.inviteFriends"
        iconName="friends-add"
        iconSize={20}
        testID="FriendsAdd"
        onPress={onInvite}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, paddingTop: 96, paddingHorizontal: 32, paddingBottom: 24 },
  button: { marginTop: 16 },
});
