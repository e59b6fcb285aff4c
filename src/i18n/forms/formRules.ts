export type FormValues = Readonly<Record<string, unknown>>;

/** Answers with its message when the value breaks it. */
export type FormRule = (value: unknown, values: FormValues) => string | undefined;

const isMissing = (value: unknown) => value === undefined || value === null;

/** Apart from this rule, every rule lets a missing value pass: a field without it is optional. */
export const presence =
  (message: string): FormRule =>
  value =>
    isMissing(value) || (typeof value === 'string' && !value.trim()) ? message : undefined;

export const minimumLength =
  (minimum: number, message: string): FormRule =>
  value =>
    !isMissing(value) && String(value).length < minimum ? message : undefined;

export const maximumLength =
  (maximum: number, message: string): FormRule =>
  value =>
    !isMissing(value) && String(value).length > maximum ? message : undefined;

/** The patterns are anchored at both ends. */
export const format =
  (pattern: RegExp, message: string): FormRule =>
  value =>
    !isMissing(value) && !pattern.test(String(value)) ? message : undefined;

export const notFormat =
  (pattern: RegExp, message: string): FormRule =>
  value =>
    !isMissing(value) && pattern.test(String(value)) ? message : undefined;

export const equality =
  (field: string, message: string): FormRule =>
  (value, values) =>
    !isMissing(value) && value !== values[field] ? message : undefined;
