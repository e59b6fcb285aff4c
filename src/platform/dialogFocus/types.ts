export interface DialogFocus {
  /**
   * Moves the keyboard's or the screen reader's focus into a dialog and keeps it there. The result ends that and
   * gives the focus back to where it was.
   */
  hold(dialog: unknown): () => void;
}
