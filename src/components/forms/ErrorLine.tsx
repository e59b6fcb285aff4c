import { StyleSheet, View } from 'react-native';
import { useLargeText } from '@/components/shownState';
import { KitText } from '@/kit/text/KitText';

/** The message under a control; the place stays, so that screen readers hear of a new one. */
export function ErrorLine({ message }: { message: string }) {
  const largeText = useLargeText();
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
