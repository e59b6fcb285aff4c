export interface ScriptErrors {
  /** Reports every error that nothing caught; the platform's own handling follows. */
  listen(listener: (error: Error, isFatal: boolean) => void): void;
}
