import type { PickedAsset } from '@/core/records/assetRecords';
import type { EditorConfiguration } from '@/core/upload/editorConfiguration';

/**
 * Android answers with the edited item; iOS with its identifier in the photo library, its file and, as the item keeps
 * its other fields, its length in seconds.
 */
export type VideoEditorResult =
  { NEW_OUT: Partial<PickedAsset>[] } | { phasset?: string; video: string; duration?: number };

/** What the editor says, in the language of the application. */
export interface VideoEditorTexts {
  cancel: string;
  save: string;
  /** While the new file is written. */
  saving: string;
  discardQuestion: string;
  discard: string;
  stay: string;
  unreadable: string;
  close: string;
}

export interface VideoEditor {
  setLanguage(texts: VideoEditorTexts): void;
  /** Rejects when the user leaves without a result. */
  open(file: string, configuration: PickedAsset & EditorConfiguration): Promise<VideoEditorResult>;
}

export interface VideoEditing {
  /** Absent on a device that cannot render a video anew. */
  editor?: VideoEditor;
}
