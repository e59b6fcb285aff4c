import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { useAnnouncement } from '@/kit/spoken/announce';
import { KitText } from '@/kit/text/KitText';
import { isRealIPhone } from '@/platform/os';

/** The message under a control; the place stays, so that screen readers hear of a new one. */
export function ErrorLine({ message }: { message: string }) {
  const largeText = useLargeText();
  // Live regions are known to Android and browsers only.
  useAnnouncement(isRealIPhone ? message : undefined);
  return (
    <View aria-live="polite">
      {message !== '' && (
        <KitText textStyle={largeText ? 'subhead' : 'footnote'} color="red" style={styles.text}>
          {message}
        </KitText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ text: { paddingTop: 4 } });
