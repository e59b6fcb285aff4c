export interface ToastOptions {
  text?: string;
  /** Name of a glyph of the icon font. */
  icon?: string;
  /** Identity in the queue: the same key replaces the toast instead of stacking a copy; default: the text. */
  toastKey?: string;
  /** How long it stays fully visible, in ms. */
  time?: number;
  maxShowing?: number;
  /** An element rendered after the text. */
  action?: unknown;
  /** Goes with the message; the card has its own look. */
  textStyle?: object;
  theme?: 'dark' | 'light' | 'green' | 'error';
}
