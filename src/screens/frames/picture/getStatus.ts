/*
 * Picks the one status that covers the frame's picture, or none. The checks run from top to bottom
 * and the first that applies wins, so their order is the ranking.
 */
import { FRAME_POWER } from '@/core/frames/frameConstants';
import type { FrameState, FrameStatus } from '@/core/records/frameRecords';
import type { GlyphName } from '@/kit/icons/iconGlyphMap';

export interface StatusFacts {
  frameState: FrameState | undefined;
  frameStatus: FrameStatus | undefined;
  frameNeedUpdate: boolean | undefined;
  thumbs: readonly unknown[] | undefined;
  isWelcome: boolean;
  playingPlaylistCount: number | undefined;
}

interface Status {
  showStatus: boolean;
  statusIcon?: GlyphName;
}

const shown = (statusIcon: GlyphName): Status => ({ showStatus: true, statusIcon });

/** Why the frame shows no photos, the most basic reason first. */
export function getStatus(facts: StatusFacts): Status {
  const { frameState, frameStatus, frameNeedUpdate, thumbs, isWelcome, playingPlaylistCount } = facts;
  if (isWelcome) return { showStatus: false };
  // Covered but without an icon, as the reason is not known yet.
  if (!frameStatus) return { showStatus: true };
  if (!frameStatus.online) return shown('plug');
  if (frameNeedUpdate) return shown('invalid');
  // An unknown count is treated like 0.
  if (!playingPlaylistCount) return shown('playlist');
  // Only a known, empty list counts; thumbs that are still undefined go on to the power check.
  if (thumbs?.length === 0) return shown('photo-broken');
  // Any value other than ON, an unknown one included, is shown as sleep.
  return frameState?.power?.value === FRAME_POWER.ON ? { showStatus: false } : shown('sleep');
}
