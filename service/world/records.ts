/** The service's own records. What the application receives is made from them by each domain's routes. */

export interface Person {
  /** The user profile id. */
  id: number;
  /** The full frame address in lower case: name@frame mail domain. */
  username: string;
  password: string;
  /** One line for people who choose an account to try. */
  about?: string;
  email: string;
  firstName: string;
  lastName: string;
  country: string;
  locale: string;
  signupDate: string;
  acceptedTerms: boolean;
  archive: 'active' | 'archived' | 'unarchiving';
  /** Names of account features that are switched on. */
  features: string[];
  /** Named values the application keeps at the service, such as seen marks. */
  details: Record<string, string>;
  emailShieldOn: boolean;
  acceptsFriendsByHand: boolean;
  defaultPlaylistId: number;
  maxSlides: number;
  avatarKey?: string;
  /** The name of a drawn profile picture; an uploaded one takes its place. */
  portrait?: string;
  googleAccount?: string;
  /** Belongs to the audience of the running campaign. */
  getsContentCards?: boolean;
}

export interface Picture {
  id: number;
  /** "<profile id>/<digits>_<digest>.jpg", the name in the storage. */
  key: string;
  ownerId: number;
  albumId: number;
  /** Which of the drawn scenes it shows; an uploaded file has none. */
  scene?: number;
  /** EXIF code of the way the stored pixels are turned. */
  orientation: number;
  filename: string;
  caption: string;
  takenAt: number;
  /** Seconds; 0 for a photo. */
  duration: number;
  width: number;
  height: number;
  bytes: number;
  /** A file that cannot be read: its URLs answer 403. */
  broken?: boolean;
}

export type ItemCategory = 'zyr' | 'sns' | 'google' | 'dropbox';

export interface PlaylistItem {
  id: number;
  mediaItemId: number;
  pictureId: number;
  category: ItemCategory;
  addedBy: number;
  addedAt: number;
  /** Only items of social sources have a caption of their own. */
  caption?: string;
  likedBy: number[];
}

export interface Membership {
  memberId: number;
  /** Absent while an invitation goes to an address that belongs to no account yet. */
  personId?: number;
  email: string;
  accepted: boolean;
  role: 'admin' | 'member';
}

export type PlaylistType = 'normal' | 'google' | 'dropbox' | 'unshared' | 'favourite' | 'email';
export type SortOrder = 'MOST_RECENTLY_ADDED' | 'LEAST_RECENTLY_ADDED' | 'CUSTOM';

export interface Playlist {
  id: number;
  ownerId: number;
  name: string;
  type: PlaylistType;
  /** In the order they were added, or in the owner's own order when `sortOrder` is CUSTOM. */
  items: PlaylistItem[];
  sortOrder: SortOrder;
  updatedAt: number;
  version: number;
  members: Membership[];
  giftId?: number;
  eventHostId?: number;
  google?: { account: string; lastSynced: number; albumId?: string; filters?: object };
}

export interface Album {
  id: number;
  ownerId: number;
  title: string;
  kind: 'Web' | 'Email';
  email: string;
  createdAt: number;
}

export interface Frame {
  /** The numeric key, `framePk` in most responses. */
  id: number;
  /** The text id by which the frame reports its changes. */
  frameId: string;
  ownerId: number;
  name: string;
  location: string;
  timezone: string;
  model: string;
  color: string;
  serial: string;
  playlistIds: number[];
  members: Membership[];
  /** Starts without a connection. */
  offline?: boolean;
  /** The current one when missing. */
  softwareVersion?: string;
}

export interface Friendship {
  requesterId: number;
  /** Absent while the request goes to an address without an account. */
  receiverId?: number;
  email: string;
  accepted: boolean;
  requestedAt: number;
}
