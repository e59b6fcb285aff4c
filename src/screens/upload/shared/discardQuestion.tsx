import { StyleSheet } from 'react-native';
import { NText } from '@/components/text/NText';
import type { RouteParams } from '@/navigation/routeParams';

/** The sheet that asks before a preview is left with all that was picked. */
export const discardQuestion = (discard: (closeSheet: () => void) => void): RouteParams['BottomSheet'] => ({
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

const styles = StyleSheet.create({ text: { padding: 20 } });
