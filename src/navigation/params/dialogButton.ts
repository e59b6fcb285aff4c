import type { ReactElement } from 'react';
import type { TextKey, TextOptions } from '@/i18n/i18n';

/** An answer of a dialog or a row of a sheet; the design system adds how it may look. */
export interface DialogButton {
  key?: string | number;
  tl?: TextKey | undefined;
  /** Shown as it is, for a button without `tl`. */
  text?: string | undefined;
  /** The dialog stays until `close` runs; a button without `onPress` closes it. */
  onPress?: ((close: () => void) => void) | undefined;
}

/** What every dialog shows above its buttons. */
export interface DialogTexts {
  titleTl?: TextKey | undefined;
  descriptionTl?: TextKey | undefined;
  descriptionParam?: TextOptions | undefined;
  /** Takes the place of title and description. */
  contentComponent?: ReactElement | readonly ReactElement[] | null | undefined;
  buttons?: readonly DialogButton[] | undefined;
  /** The answer that an iPhone shows in a row of its own. */
  cancelButtonIndex?: number | undefined;
}
