import type { Member, MembersResponse } from './personRecords';

export interface FrameMembersResponse extends MembersResponse {
  /** The most members that the frame may have. */
  contributorsLimit?: number;
}

/** The same answer with its lists turned into identifiers and a look-up by each of them. */
export interface SharedFrameMembers extends Omit<FrameMembersResponse, 'contributors' | 'invites'> {
  contributors: string[];
  contributorById: Record<string, Member>;
  invites: string[];
  inviteById: Record<string, Member>;
}

export interface AudienceEntry {
  email?: string;
  username?: string;
}

/** Whom to invite: picked entries, or one typed address. */
export interface FrameAudience {
  existingFriend?: boolean;
  allSelected?: string | AudienceEntry | AudienceEntry[];
}
