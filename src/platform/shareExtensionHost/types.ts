import type { SharedData } from '@/core/records/shareExtensionRecords';

export type { SharedData } from '@/core/records/shareExtensionRecords';

/** The other application, from whose share sheet this one was opened. */
export interface ShareExtensionHost {
  /** Whether the application was opened to share something, and has not closed that yet. */
  isOpen(): boolean;
  /** Tells when a share begins in the running application, and when one has ended; the result stops that. */
  subscribe(listener: () => void): () => void;
  data(request: { options: Record<string, unknown> }): Promise<SharedData>;
  /** For what has been sent: no later screens and no later process offer it again, but those that show it go on. */
  forget(): void;
  /** Forgets what was shared and returns to the application that shared. */
  close(): void;
  /** Deletes what was shared, but for the named files and while a share is open; the upload may outlive its share. */
  deleteFiles(inUse: string[]): void;
  openURL(url: string): void;
}
