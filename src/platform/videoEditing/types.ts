import type { PickedAsset } from '@/core/records/assetRecords';
import type { EditorConfiguration } from '@/core/upload/editorConfiguration';

/** Android answers with the edited item; iOS with its identifier in the photo library and its file. */
export type VideoEditorResult = { NEW_OUT: Partial<PickedAsset>[] } | { phasset?: string; video: string };

export interface VideoEditor {
  setLanguage(languageCode: string): void;
  /** Rejects when the user leaves without a result. */
  open(file: string, configuration: PickedAsset & EditorConfiguration): Promise<VideoEditorResult>;
}

export interface VideoEditing {
  /** Absent on a device that cannot render a video anew. */
  editor?: VideoEditor;
}
