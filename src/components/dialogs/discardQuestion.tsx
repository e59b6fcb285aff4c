import { StyleSheet } from 'react-native';
import { ButtonDivider } from '@/components/buttons/ButtonDivider';
import { NText } from '@/components/text/NText';
import type { RouteParams } from '@/navigation/routeParams';
import { isIOS } from '@/platform/os';

/** The sheet that asks before picks or edits are given up. */
export const discardQuestion = (discard: (closeSheet: () => void) => void): RouteParams['BottomSheet'] => ({
  contentComponent: (
    <>
      <NText
        tl="common.editsWillBeDiscarded"
        typeScale="bodySmall"
        color="grey04"
        align="center"
        style={styles.text}
      />
      {/* On an iPhone the sheet renders it. */}
      {!isIOS && <ButtonDivider />}
    </>
  ),
  buttons: [{ tl: 'common.discard', color: 'red', testID: 'Discard', onPress: discard }],
});

const styles = StyleSheet.create({ text: { padding: 20 } });
