import type { Spec } from 'react-native-video-trim';
import { isAndroid } from '../../os';
import type { VideoEditorTexts } from '../types';

/** Codes of a failed save: iOS then closes the editor, Android leaves it behind its progress bar. */
const SAVE_FAILURES = ['TRIMMING_FAILED', 'HARDWARE_ENCODER_FAILED'];

const lookOf = (texts: VideoEditorTexts) => ({
  cancelButtonText: texts.cancel,
  saveButtonText: texts.save,
  trimmingText: texts.saving,
  enableSaveDialog: false,
  cancelDialogTitle: '',
  cancelDialogMessage: texts.discardQuestion,
  cancelDialogConfirmText: texts.discard,
  cancelDialogCancelText: texts.stay,
  enableCancelTrimmingDialog: false,
  cancelTrimmingButtonText: texts.cancel,
  // Android's name for the same.
  cancelTrimmingText: texts.cancel,
  alertOnFailTitle: '',
  alertOnFailMessage: texts.unreadable,
  alertOnFailCloseText: texts.close,
});

/** Opens the native editor over everything; the result is the path of the new file. */
export async function editInPlace(file: string, texts?: VideoEditorTexts): Promise<string> {
  const { default: module, showEditor, closeEditor } = await import('react-native-video-trim');
  const editor: Spec = module;
  return new Promise((resolve, reject) => {
    let written: string | undefined;
    function end() {
      for (const subscription of subscriptions) subscription.remove();
      if (written) resolve(written);
      else reject(new Error('cancel'));
    }
    const subscriptions = [
      editor.onFinishTrimming(({ outputPath }) => {
        written = outputPath;
      }),
      editor.onError(({ errorCode }) => {
        if (isAndroid && SAVE_FAILURES.includes(errorCode)) closeEditor();
        // It has not opened at all.
        if (errorCode === 'UNKNOWN') end();
      }),
      editor.onHide(end),
    ];
    showEditor(file, {
      enableEditTools: true,
      enablePreciseTrimming: true,
      fullScreenModalIOS: true,
      durationFormat: 'mm:ss',
      ...(texts && lookOf(texts)),
    });
  });
}
