/** A part of the picture as it stands after turning; all four are fractions of its sides. */
export interface CropArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Applied in this order. */
export interface PhotoEdits {
  /** Quarter turns, clockwise. */
  turns: number;
  isMirrored: boolean;
  crop: CropArea;
  /** Brightness, contrast and the like, written as a CSS filter. */
  look: string;
}

export interface EditedPhoto {
  uri: string;
  fullFilePath: string;
  fileSize: number;
  width: number;
  height: number;
  type: string;
  mime: string;
}

export interface PhotoEditing {
  /** Whether `look` has an effect on this device. */
  hasLooks: boolean;
  /** Writes a new file and leaves the old one as it is. */
  apply(address: string, edits: PhotoEdits): Promise<EditedPhoto>;
}
