export interface AvatarPicture {
  url?: string;
}

/** A person as the service describes owners, members and invitees. */
export interface Person {
  userProfileId?: number;
  username?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  firstLastName?: string;
  friendName?: string;
  avatar?: AvatarPicture;
}

export interface Member extends Person {
  memberId?: number;
  /** Absent while the invitation is open. */
  contributorId?: number;
  isFriend?: boolean;
  role?: 'owner' | 'admin' | 'member';
  frameLimitReached?: boolean;
}

export interface SharableFriend {
  hasOwnAccount?: boolean;
  username?: string;
  contactEmail?: string;
  fullName?: string;
  avatar?: AvatarPicture;
  status?: string;
}

/** One person to invite: a user name for an address of the frame mail domain, else an e-mail address. */
export type Invitee = { username: string } | { email: string };

export interface MembersResponse {
  owner?: Person;
  contributors?: Member[];
  invites?: Member[];
}
