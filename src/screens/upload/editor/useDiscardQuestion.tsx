import { StyleSheet } from 'react-native';
import { NText } from '@/components/text/NText';
import { useAppNavigation } from '@/navigation/navigation';

/** Asks before edits are given up; `discard` closes the sheet. */
export function useDiscardQuestion() {
  const navigation = useAppNavigation();
  return (discard: (closeSheet: () => void) => void) => {
    navigation.navigate('ContentViewerBottomSheet', {
      contentComponent: (
        <NText
          tl="common.editsWillBeDiscarded"
          typeScale="bodySmall"
          color="grey04"
          align="center"
          style={styles.text}
        />
      ),
      buttons: [{ tl: 'common.discard', color: 'red', testID: 'Discard', onPress: discard }],
    });
  };
}

const styles = StyleSheet.create({ text: { padding: 20 } });
