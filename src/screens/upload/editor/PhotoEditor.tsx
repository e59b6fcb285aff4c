/*
 * Runs the editing of one photo from opening to saving or leaving. The edits live here as steps
 * that can be undone, while the workspace draws them on working copies made from the photo. Saving
 * only raises a flag, which mounts the renderer; its callbacks then either store the new file and
 * close, or lower the flag so that editing can go on. Leaving with edits asks first.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loader } from '@/components/loader/Loader';
import { useHardwareBack } from '@/components/useHardwareBack';
import * as types from '@/core/actionTypes';
import type { PickedAsset } from '@/core/records/assetRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { Spinner } from '@/kit/display/Spinner';
import { covered } from '@/kit/spoken/covered';
import { color } from '@/kit/theme/colorPalette';
import { useUpright } from '@/navigation/useUpright';
import { analytics } from '@/platform/analytics';
import type { PhotoFile } from '@/platform/photoEditing/types';
import { useToast } from '@/state/notifications/toastHooks';
import { useAppDispatch } from '@/state/useAppDispatch';
import { EditorChip } from './EditorChip';
import { EditorHeader } from './EditorHeader';
import { EditorWorkspace } from './EditorWorkspace';
import { PhotoRenderer } from './PhotoRenderer';
import { isPainted, isReshaped } from './photoEdits';
import { useDiscardQuestion } from './useDiscardQuestion';
import { useEditSteps } from './useEditSteps';
import { useWorkingCopies } from './useWorkingCopies';

interface PhotoEditorProps {
  asset: PickedAsset;
  onClose: () => void;
}

const JPEG = 'image/jpeg';

/** Cuts, colours and writes on one photo; the picked list then holds the new version. */
export function PhotoEditor({ asset, onClose }: PhotoEditorProps) {
  const t = useTranslate();
  const { key = '', caption, fileName } = asset;
  // Held from the first render on, so a later change of the asset cannot swap the photo beneath
  // the edits. The full path wins over the uri when both exist.
  const [uri] = useState(asset.fullFilePath ?? asset.uri);
  const dispatch = useAppDispatch();
  const toast = useToast();
  const askToDiscard = useDiscardQuestion();
  const { top, bottom } = useSafeAreaInsets();
  const { edits, setEdits, canUndo, undo, noticeTouch } = useEditSteps();
  const [isSaving, setIsSaving] = useState(false);
  // Decides both ways out: without edits, leaving asks nothing and saving writes no file.
  const isEdited = isReshaped(edits) || isPainted(edits);

  // The callback ends the editor, because without working copies there is nothing to edit; a
  // missing file name shows as a dash.
  const copies = useWorkingCopies(uri, () => {
    toast.fail(t('common.formatNotSupported', { message: fileName ?? '-' }));
    onClose();
  });

  useUpright();

  function leave() {
    Keyboard.dismiss();
    // Unmounts a running renderer. Its cleanup marks the result as unwanted, so a file finished
    // later is discarded and never reaches keep.
    setIsSaving(false);
    if (!isEdited) return onClose();
    // The question's sheet is closed before the editor that asked it.
    askToDiscard(closeSheet => {
      closeSheet();
      onClose();
    });
  }
  useHardwareBack(leave);

  function save() {
    Keyboard.dismiss();
    // The renderer starts its work on mounting, so this flag is all that is needed to begin.
    if (isEdited) setIsSaving(true);
    else onClose();
  }

  function keep(file: PhotoFile) {
    analytics.logEvent('imgly_success_edit_photo');
    // The path is set under fullFilePath as well, because that is what the editor reads first.
    // Key, caption and name come from the asset and are written after the file's own fields, so
    // they win.
    const payload = { ...file, fullFilePath: file.uri, type: JPEG, mime: JPEG, key, caption, fileName };
    dispatch({ type: types.UPDATE_SELECTED_ASSET_SOURCE, payload });
    onClose();
  }

  function fail() {
    // The edits stay as they are. Removing the renderer also makes another try possible, since it
    // runs just once per mount.
    setIsSaving(false);
    toast.fail(t('common.errorOccured'));
  }

  // The order matters: the renderer comes first and so lies behind the black page, which hides it
  // while it is drawn and captured. The loader comes last, on top.
  return (
    <View style={styles.layer} testID="photoEditor">
      {isSaving && copies && (
        <PhotoRenderer uri={uri} soft={copies.soft} edits={edits} onDone={keep} onFail={fail} />
      )}
      <View
        {...covered(isSaving)}
        style={[styles.page, { paddingTop: top, paddingBottom: bottom + 12 }]}
        onStartShouldSetResponderCapture={noticeTouch}
      >
        <EditorHeader onCancel={leave} onSave={save}>
          <EditorChip icon="revert" label={t('imgly.undo')} disabled={!canUndo} onPress={undo} />
        </EditorHeader>
        {copies ? (
          <EditorWorkspace {...copies} edits={edits} setEdits={setEdits} />
        ) : (
          <Spinner size="large" color={color.white} style={styles.waiting} />
        )}
      </View>
      {isSaving && <Loader tl="common.preparing" withBackgroundOverlay={false} />}
    </View>
  );
}

/**
 * The renderer's sheet can be much larger than the screen, and overflow cuts it off at this layer.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10_001, overflow: 'hidden' },
  page: { flex: 1, backgroundColor: color.black },
  waiting: { flex: 1 },
});
