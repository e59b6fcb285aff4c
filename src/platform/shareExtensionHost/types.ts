export interface SharedItem {
  id: string;
  uri: string;
  type?: string;
  [field: string]: unknown;
}

export interface SharedData {
  images: SharedItem[];
  /** Names where the items came from. */
  fileProvider: string;
  [field: string]: unknown;
}

/** The other application's share sheet, from which the share extension was opened. */
export interface ShareExtensionHost {
  data(request: { options: Record<string, unknown> }): Promise<SharedData>;
  /** Closes the extension and returns to the application that shared. */
  close(): void;
  openURL(url: string): void;
}
