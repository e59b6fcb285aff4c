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

/** The other application, from whose share sheet this one was opened. */
export interface ShareExtensionHost {
  /** Whether the application was opened to share something, and has not closed that yet. */
  isOpen(): boolean;
  data(request: { options: Record<string, unknown> }): Promise<SharedData>;
  /** Forgets what was shared and returns to the application that shared. */
  close(): void;
  openURL(url: string): void;
}
