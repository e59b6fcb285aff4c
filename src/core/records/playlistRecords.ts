import type { PlaylistKind, PlaylistSort } from '@/core/playlists/playlistConstants';
import type { Member, Person } from './personRecords';
import type { RequestMeta } from './requestMeta';

export interface Thumbnail {
  url?: string;
  /** EXIF orientation, 1 to 8. */
  orientation?: number;
  /** Degrees, clockwise. */
  rotation?: number;
}

export interface PlaylistSharing {
  is_owner?: boolean;
  owner?: Person;
  contributors?: Member[];
  invites?: Member[];
}

export interface PlaylistFeatures {
  rename: boolean;
  removeContent: boolean;
  addContent: boolean;
  sort: boolean;
  shareable: boolean;
  downloadContent: boolean;
  editContentCaption: boolean;
  showItemDetails: boolean;
}

export interface PlaylistOnFrame {
  pk: number | string;
  name?: string;
  serial_number?: string;
}

/** A playlist as the service lists it; the last group is present on records made on the phone. */
export interface Playlist {
  id: number;
  name: string;
  type?: PlaylistKind;
  picture_count?: number;
  /** Sent for the playlists of a shared frame, in place of `picture_count` or beside it. */
  pictureCount?: number;
  /** On how many frames it plays; sent for the playlists of a shared frame. */
  frameCount?: number;
  /** A shared frame's copy of a playlist may carry these in place of `name` and `type`. */
  playlist_name?: string;
  playlist_type?: PlaylistKind;
  /** Whose it is; sent for the playlists of a shared frame. */
  userProfileId?: number;
  friendName?: string;
  firstLastName?: string;
  fullName?: string;
  last_updated_date?: string | number;
  /** JSON text of a list of covers {url, orientation}. */
  cover_urls?: string;
  sharing?: PlaylistSharing | null;
  on_frames?: PlaylistOnFrame[];
  eventHostId?: number;
  giftId?: number;
  version?: number;

  /** The parsed covers; only on the entries of the playlist list. */
  thumbs?: Thumbnail[];
  count?: number;
  frames?: { id: number | string; name?: string; serial?: string }[];
  feature?: PlaylistFeatures;
  meta?: RequestMeta;
}

export interface PlaylistSlide {
  /** Selection, removal and order go by it: "media item id:number". */
  uniqueHtmlId: string;
  playlistItemId?: string;
  mediaItemId?: number | string;
  dbId?: number;
  /** Where the item lives: the service's own storage (zyr), a social network (sns) or a synced source. */
  category?: 'zyr' | 'sns' | 'google' | 'dropbox';
  mediaType?: 'photo' | 'video';
  thumbnailUrl?: string;
  previewUrl?: string;
  originalUrl?: string;
  videoUrl?: string;
  duration?: number;
  orientation?: number;
  rotation?: number;
  caption?: string;
  username?: string;
  userProfileId?: number;
}

export interface PlaylistContentPage {
  slides?: PlaylistSlide[];
  /** So many items at the end are from an earlier reading; they are read again when somebody comes near them. */
  outdated?: number;
  /** Where the next page starts. */
  offset?: number;
  hasNext?: boolean;
  sortOrder?: PlaylistSort;
  name?: string;
  playlist_name?: string;
  type?: PlaylistKind;
  pictureCount?: number;
  picture_count?: number;
  count?: number;
  meta?: RequestMeta;
}

/** A pending invitation to someone else's playlist. */
export interface PlaylistInvitation {
  memberId: number;
  owner?: Person;
  playlistName?: string;
  coverUrls?: Thumbnail[];
}

/** How the service keeps one playlist in step with Google Photos. */
export interface GooglePlaylistStatus {
  playlistId: number;
  googleId?: string;
  /** The Google album, of a playlist that follows one. */
  albumId?: string;
  lastSynced?: string | number;
  /** What some responses carry in place of `lastSynced`. */
  lastSyncedDate?: string | number;
  status?: string;
  active?: boolean;
  sync?: boolean;
  filters?: {
    contentFilter?: { includedContentCategories?: string[] };
    mediaTypeFilter?: { mediaTypes: string[] };
  } | null;
}

export interface DynamicPlaylistsResponse {
  google?: GooglePlaylistStatus[];
  error?: unknown;
}

/** The newest `size` items of one Google source: a category, the library, or an album without a category. */
export interface DynamicPlaylistRequest {
  name: string;
  playlistName?: string | undefined;
  size?: number | undefined;
  categoryId?: string;
  albumId?: string;
}

export interface AssignedPlaylistsResponse {
  data?: { playlistIds?: number[] }[];
}

export type AssignmentOperation = 'add' | 'remove';

export interface FrameAssignment {
  frameIds: number[];
  playlistIds: number[];
  operation: AssignmentOperation;
}
