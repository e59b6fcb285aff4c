/** Phones keep the focus where it is until a press has ended. */
export function afterPress(action: () => void) {
  action();
}
