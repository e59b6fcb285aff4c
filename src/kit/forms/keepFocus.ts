/** Phones leave the focus in a text field while a button inside it is pressed. */
export const keepFocus = {};
export function keepCaret() {}
