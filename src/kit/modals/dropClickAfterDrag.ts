/** On a phone a drag ends the press that it began with. */
export function dropClickAfterDrag() {}
