import type { DialogButton } from '@/navigation/params/dialogButton';

/** A button's press that closes the dialog first and then, once that has begun, runs the task. */
export const afterClosing =
  (task: (() => void) | undefined): DialogButton['onPress'] =>
  close => {
    close();
    if (task) setTimeout(task);
  };
