/*
 * Shows the warning inside the cancel sheet and watches the upload queue while it is open. Uploads
 * may finish before the user answers; the emptied queue then closes the sheet.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { RootState } from '@/state/rootState';

/** The text of the sheet, which closes when there is nothing left to cancel. */
export function CancelUploadsQuestion() {
  const close = useCloseScreen();
  // Selects a boolean, so progress within the queue does not render the text again.
  const isOver = useSelector((state: RootState) => state.upload.items.length === 0);
  useEffect(() => {
    if (isOver) close();
  }, [isOver, close]);
  return (
    <NText
      tl="contents.allUploadingItemsWillBeCancelled"
      typeScale="bodySmall"
      color="grey04"
      align="center"
      style={styles.text}
    />
  );
}

const styles = StyleSheet.create({ text: { padding: 20 } });
