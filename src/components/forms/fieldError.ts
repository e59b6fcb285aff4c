/** What the controls read of a field's state; `errorModeDetection` may name any other flag. */
export interface FieldMeta {
  initial?: unknown;
  error?: unknown;
  touched?: boolean;
  [flag: string]: unknown;
}

/** The message to show under a control: the first one when a field breaks several rules. */
export function fieldError(meta: FieldMeta | undefined, armedBy = 'touched'): string {
  if (!meta?.[armedBy]) return '';
  const error = Array.isArray(meta.error) ? meta.error[0] : meta.error;
  return typeof error === 'string' ? error : '';
}
