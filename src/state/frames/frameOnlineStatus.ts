import type { FrameStatusReport, FramesStatusResponse } from '@/core/records/frameRecords';
import { keepUnchangedMap } from '../keepUnchanged';
import type { FramesState } from './framesState';

/** A frame that was just seen counts as online for so long. */
const FRAME_STATUS_BUFFER = 60_000;

export function isOnline({
  connected,
  lastConnected,
  lastSeen,
}: Omit<FrameStatusReport, 'framePk'>): boolean {
  if (connected) return true;
  if (!lastSeen) return Boolean(lastConnected);
  const isConnectionLast = Boolean(lastConnected) && lastSeen <= (lastConnected ?? 0);
  return isConnectionLast || Date.now() - lastSeen < FRAME_STATUS_BUFFER;
}

/** Frames that the report leaves out keep their status. */
export function foldStatusReport(state: FramesState, { frames = [] }: FramesStatusResponse) {
  const reported = frames.map(report => [report.framePk, { online: isOnline(report) }]);
  return keepUnchangedMap(state.frameStatus, { ...state.frameStatus, ...Object.fromEntries(reported) });
}
