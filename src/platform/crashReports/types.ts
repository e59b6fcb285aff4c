/** Never throws and never waits. */
export interface CrashReports {
  /** A line of the log that goes with the next report. */
  log(text: string): void;
  setUserId(id: string): void;
  setAttributes(attributes: Record<string, string>): void;
  recordError(error: Error, name?: string): void;
}
