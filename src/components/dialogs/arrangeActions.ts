import type { DialogButton } from '@/navigation/params/dialogButton';

interface ArrangedActions {
  rows: readonly DialogButton[];
  /** The row that stands apart, on an iPhone only. */
  cancel?: DialogButton;
}

/**
 * Takes the cancel action out of a sheet's rows. Android closes a sheet without one; an iPhone shows it apart, and
 * a plain one when no button has the index. A negative index means none at all.
 */
export function arrangeActions(
  buttons: readonly DialogButton[] = [],
  cancelButtonIndex: number | undefined,
  isIOS: boolean,
): ArrangedActions {
  const rows = buttons.filter((_, index) => index !== cancelButtonIndex);
  if (!isIOS || (cancelButtonIndex ?? 0) < 0) return { rows };
  const chosen = cancelButtonIndex === undefined ? undefined : buttons[cancelButtonIndex];
  return { rows, cancel: { ...chosen, tl: chosen?.tl ?? 'common.cancel' } };
}
