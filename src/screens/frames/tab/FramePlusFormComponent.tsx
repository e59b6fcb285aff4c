/*
 * Lists the choice between pairing an own frame and setting up a gift. Either row closes the sheet
 * first and then opens the next screen through frontNavigation.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { frontNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { SourceRow } from '@/screens/playlists/shared/SourceRow';
import { selectIsFrameLimitReached } from '@/state/selectors';

/** The two ways to a new frame. `onClose` runs however the sheet leaves. */
export function FramePlusFormComponent({ onClose }: { onClose?: () => void }) {
  const close = useCloseScreen();
  const isLimitReached = useSelector(selectIsFrameLimitReached);
  // The effect does nothing but return onClose as its cleanup, which React runs on unmount. A
  // caller must pass a function that stays the same, as a new one would make the old one run
  // early.
  useEffect(() => onClose, [onClose]);

  // At the frame limit a dialog takes the place of pairing; the gift row does not ask for the
  // limit.
  function pair() {
    close();
    frontNavigation.navigate(isLimitReached ? 'MaxFrameDialog' : 'FramePairing');
  }
  function setUpGift() {
    close();
    frontNavigation.navigate('GiftSetupReceiver');
  }
  return (
    <View style={styles.form}>
      <NText
        tl="frames.setUp"
        typeScale="heading5"
        color="grey500"
        accessibilityRole="header"
        mh={24}
        mv={8}
      />
      <SourceRow tl="frames.myOwnFrame" icon="frame" testID="OwnFrame" onPress={pair} />
      <SourceRow tl="frames.aFrameAsAGift" icon="gift" testID="FrameAsGift" onPress={setUpGift} />
    </View>
  );
}

// The rows reach the edges of the sheet.
const styles = StyleSheet.create({ form: { marginHorizontal: -24, marginTop: -12, paddingBottom: 10 } });
