import { StyleSheet } from 'react-native';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { useAppNavigation } from '@/navigation/navigation';
import { analytics } from '@/platform/analytics';
import { orientation } from '@/platform/orientation';
import { useAppDispatch } from '@/state/useAppDispatch';

/** Asks before the picked items, and all that was done to them, are given up. */
export function useDiscardPicks(closePreview: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  function discard(closeSheet: () => void) {
    orientation.lockPortrait();
    closeSheet();
    // The page beneath stands upright; it is shown after the turn.
    setTimeout(() => {
      closePreview();
      dispatch({ type: types.CLEAR_SELECTED_ASSETS });
    });
  }
  return () => {
    analytics.logAction('header_null_tapped');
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
