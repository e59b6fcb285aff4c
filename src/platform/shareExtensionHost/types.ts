import type { SharedData } from '@/core/records/shareExtensionRecords';

export type { SharedData, SharedItem } from '@/core/records/shareExtensionRecords';

/** The other application, from whose share sheet this one was opened. */
export interface ShareExtensionHost {
  /** Whether the application was opened to share something, and has not closed that yet. */
  isOpen(): boolean;
  data(request: { options: Record<string, unknown> }): Promise<SharedData>;
  /** Forgets what was shared and returns to the application that shared. */
  close(): void;
  openURL(url: string): void;
}
