export interface ShareSheet {
  /** Offers a text to the phone's other applications. Rejects when the sheet cannot open, not when it is dismissed. */
  share(content: { message: string }): Promise<void>;
}
