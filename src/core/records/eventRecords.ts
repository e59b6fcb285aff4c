import type { PickedAsset } from './assetRecords';

export interface HostedEvent {
  eventHostId?: number;
  playlistId?: number;
  status?: string;
  name?: string;
  password?: string;
  /** The service shows the password in this form and takes it back in it. */
  passwordHash?: string;
  locationName?: string;
  locationCoordinateX?: number;
  locationCoordinateY?: number;
  startAt?: string;
  endAt?: string;
  contactNumber?: string;
  address?: string;
  city?: string;
  country?: string;
  occasion?: string;
  coverMessage?: string;
  coverUrl?: string;
  qrCodeUrl?: string;
  isModerated?: boolean;
  isPublic?: boolean;
  isJoinByEmail?: boolean;
  isJoinByQrCode?: boolean;
  isJoinByLocation?: boolean;
  isPasswordProtected?: boolean;
}

export interface EventMember {
  eventGuestId: number;
  contributorId?: number;
  email: string;
  firstName?: string;
  lastName?: string;
  fullName?: string;
  avatarUrl?: string;
  status?: string;
}

/** A guest's upload that waits for the host's decision. */
export interface CensoredContent {
  eventCensoredContentId: number;
  senderEmail: string;
  pictureId?: number;
  imageS3Key?: string;
  thumbnailUrl?: string;
  orientation?: number;
  id?: number;
}

/** An upload that was decided in the application, with the fields of a slide so that the viewer can show it. */
export interface DecidedContent extends CensoredContent {
  caption: string;
  category: 'zyr';
  dbDateCreated: number;
  dbId: number;
  mediaType: 'photo';
  playlistItemId?: string;
  mediaItemId?: string;
  timestamp: number;
}

export interface EventCoverPolicy {
  uploadId?: string;
  uploadPolicy?: { url: string; fields: Record<string, string> };
}

/** The marks of one event's set-up checklist. */
export interface PendingEventSteps {
  addDetail?: HostedEvent;
  addAlbumCover?: { uploadId?: string; message?: string };
  addContent?: { list: PickedAsset[]; skip: boolean };
  /** E-mail addresses, the newest batch first. */
  addContributor?: { list: string[]; skip: boolean };
}
