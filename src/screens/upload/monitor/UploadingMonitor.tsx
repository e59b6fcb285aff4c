/*
 * Lists the queued files with their progress and supplies the handler for cancelling them all. The
 * rows come from useCalmUpload and the progress from useFileProgress, matched by fullFilePath,
 * while the end of the queue is read straight from the store. Cancelling passes through a bottom
 * sheet: the handler set in the route params opens it, and its button dispatches the action.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector, useStore } from 'react-redux';
import { useHardwareBack } from '@/components/useHardwareBack';
import type { Action } from '@/core/action';
import * as types from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { analytics } from '@/platform/analytics';
import { useCalmUpload } from '@/screens/upload/shared/useCalmUpload';
import type { RootState } from '@/state/rootState';
import { CancelUploadsQuestion } from './CancelUploadsQuestion';
import { UPLOADING_ROW_HEIGHT, UploadingFileRow } from './UploadingFileRow';
import { useFileProgress } from './useFileProgress';

const selectQueue = (state: RootState) => state.upload.items;

/** Every file of the running upload; the screen closes with the end of the queue. */
export function UploadingMonitor() {
  // The store is read through getState, so cancelAll sees the queue at the moment of the press and
  // not that of the last render.
  const { dispatch, getState } = useStore<RootState, Action>();
  const navigation = useAppNavigation();
  const close = useCloseScreen();
  const insets = useSafeAreaInsets();
  const { items: queue } = useCalmUpload();
  const sent = useFileProgress();
  useHardwareBack(close);

  const isOver = useSelector((state: RootState) => selectQueue(state).length === 0);
  // Also closes the screen at once if it is opened with an empty queue.
  useEffect(() => {
    if (isOver) close();
  }, [isOver, close]);

  useEffect(() => {
    // Without a queue there is nothing to cancel, so no new handler is set.
    if (isOver) return;
    function cancelAll(closeSheet: () => void) {
      closeSheet();
      // The timeout lets the sheet's closing begin before the queue is emptied, as an empty queue
      // makes both this screen and the sheet's content call their own close.
      setTimeout(() => {
        // A second press finds nothing left to cancel.
        if (selectQueue(getState()).length === 0) return;
        dispatch({ type: types.UPLOAD_CANCEL_ALL_QUEUE, payload: { source: 'upload-monitor' } });
      });
    }
    // The button lies outside this component and gets its handler through the route params.
    navigation.setParams({
      onPressCancelAll() {
        analytics.logAction('header_null_tapped');
        navigation.navigate('BottomSheet', {
          contentComponent: <CancelUploadsQuestion />,
          buttons: [{ tl: 'common.cancelPendingItems', color: 'red', testID: 'Cancel', onPress: cancelAll }],
        });
      },
    });
  }, [isOver, dispatch, getState, navigation]);

  // extraData joins the progress numbers into one string, such as "0.5,1", so the list renders its
  // rows again when one of them changes, even if the queue is the same array. A file without
  // progress gets 0. getItemLayout relies on rows of equal height without gaps: row 3 starts at
  // 216.
  return (
    <FlatList
      data={queue}
      extraData={Object.values(sent).join()}
      keyExtractor={({ fullFilePath, uri }, index) => fullFilePath ?? uri ?? String(index)}
      getItemLayout={(_, index) => ({
        length: UPLOADING_ROW_HEIGHT,
        offset: UPLOADING_ROW_HEIGHT * index,
        index,
      })}
      renderItem={({ item }) => <UploadingFileRow item={item} sent={sent[item.fullFilePath ?? ''] ?? 0} />}
      contentContainerStyle={{
        paddingBottom: insets.bottom,
        paddingLeft: insets.left,
        paddingRight: insets.right,
      }}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
