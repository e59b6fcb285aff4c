/** Values that the iOS share extension reads; elsewhere nothing reads them. */
export interface AppGroupPrefs {
  /** Never waits; a failed write is ignored, the next one writes again. */
  set(key: string, value: string | number | boolean): void;
}
