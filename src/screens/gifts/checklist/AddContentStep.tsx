/*
 * Draws the checklist row for a gift's photos and videos. The content hook tells what was picked
 * and how many of the user's items the playlist holds; the row takes its title, description and
 * done look from these. A press opens the gift picker, whose finished preview hands the picked
 * items back to the same hook.
 */
import { StyleSheet } from 'react-native';
import { SetupStep } from '@/components/checklist/SetupStep';
import { UPLOAD_PREVIEW_MULTI } from '@/core/featureConstants';
import { analytics } from '@/platform/analytics';
import { useGiftPicker } from '../useGiftPicker';
import { contentDescription } from './checklistTexts';
import type { StepProps } from './stepProps';
import { useGiftContent } from './useGiftContent';

export function AddContentStep({ giftId, doneKey, playlistId }: StepProps & { playlistId: number }) {
  const { picked, ownCount, isUploading, lostUploads, notePicked } = useGiftContent(giftId, playlistId);
  const pick = useGiftPicker('gift_add_content', {
    playlistId,
    previewMode: UPLOAD_PREVIEW_MULTI,
    onFinishPreview: notePicked,
  });
  // Picked items count before the playlist holds them: 3 picked with 0 own items already make a
  // done row.
  const hasContent = picked.length > 0 || ownCount > 0;
  const animate = doneKey === 'addContent';

  function add() {
    analytics.logAction('gift_setup_add_content');
    pick();
  }
  // When lostUploads goes from 0 to 1 the key changes, and a fresh, open row is mounted.
  return (
    <SetupStep
      // A row that has been done keeps that look while it is mounted.
      key={lostUploads}
      titleTl={hasContent ? 'gifting.contentItemTitle' : 'gifting.addPhotosAndVideos'}
      {...contentDescription(picked, ownCount, isUploading)}
      iconName="photo-add"
      iconStyle={styles.glyph}
      isDone={hasContent || animate}
      animate={animate}
      onPress={add}
    />
  );
}

const styles = StyleSheet.create({ glyph: { left: 1.3, top: 1.3 } });
