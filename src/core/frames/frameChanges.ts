import type { FrameChange } from '@/core/records/frameRecords';

export interface FrameChangeMessage {
  subscribeFrameChangeInfoUpdate?: { changeDetails?: string | null; changedAt?: number | string } | null;
}

/** A JSON text is a valid literal of the query language, escapes included. */
export const FrameGQL = (frameId: string) =>
  'subscription subscribeFrameChangeInfoUpdate { ' +
  `subscribeFrameChangeInfoUpdate(frameId: ${JSON.stringify(frameId)}) ` +
  '{ frameId changeType changeDetails changedAt } }';

/** Each changed property with the time of the change; nothing for a message that cannot be read. */
export function readFrameChange(message: FrameChangeMessage | undefined): FrameChange | undefined {
  const { changeDetails, changedAt } = message?.subscribeFrameChangeInfoUpdate ?? {};
  if (!changeDetails) return undefined;
  const timestamp = Number(changedAt) || Date.parse(String(changedAt)) || undefined;
  try {
    const changes = Object.entries(JSON.parse(changeDetails) ?? {});
    return Object.fromEntries(changes.map(([name, value]) => [name, { value, timestamp }]));
  } catch {
    return undefined;
  }
}
