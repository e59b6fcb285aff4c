import type { Person } from './personRecords';

export type FrameRole = 'owner' | 'admin' | 'member';

export interface FrameRecord {
  id: number;
  /** The textual identifier that live changes and gifts use. */
  frameId: string;
  name: string;
  location?: string;
  timezone?: string;
  model: string;
  color?: string;
  serial?: string;
  softwareVersion?: string;
  spaceFree?: number;
  spaceTotal?: number;
  userProfileId?: number;
  /** Present for a shared frame only. */
  sharing?: { role?: FrameRole; owner?: Person } | null;
  scheduledPlaylists?: unknown;
  campaigns?: unknown;
}

export interface FrameInvitation {
  framePk: number;
  memberId: number;
  role?: FrameRole;
  owner?: Person;
  frameName?: string;
  model?: string;
  color?: string;
  frameId?: string;
}

/** A shared frame from which the user was removed. */
export interface RemovedFrame {
  id: number;
  name?: string;
  model?: string;
  color?: string;
  ownerUsername?: string;
  ownerFirstName?: string;
  ownerLastName?: string;
  ownerFirstLastName?: string;
  ownerFriendName?: string;
  ownerEmail?: string;
}

export type FramePowerValue = 'on' | 'off' | 'screenSaver';

/** One part of the live state, with the time of its last change as its source stamps it. */
export interface FrameStatePart<Value> {
  value: Value;
  timestamp?: number;
}

export interface FrameState {
  /** The playlist that plays; -1 for all assigned ones. */
  slideshow?: FrameStatePart<number>;
  orientation?: FrameStatePart<number>;
  power?: FrameStatePart<FramePowerValue>;
}

/** What the live channel reports: any of the state parts, or a changed setting. */
export interface FrameChange extends FrameState {
  volume?: FrameStatePart<string | number>;
  shuffle?: FrameStatePart<string>;
}

export interface FrameStatus {
  online: boolean;
}

export interface FrameStatusReport {
  framePk: number;
  connected: boolean;
  lastConnected?: number;
  lastSeen?: number;
}

export interface FramesStatusResponse {
  frames?: FrameStatusReport[];
}

/** The body of the command endpoint; `data` is the JSON text of the command's own record. */
export interface FrameCommand {
  category: string;
  settingsCategory?: string;
  data: string;
}
