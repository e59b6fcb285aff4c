import type { GooglePlaylistStatus } from '@/core/records/playlistRecords';

/** Why the service could not bring a playlist in step with Google Photos. */
const GOOGLE_PHOTOS_ERRORS = {
  ALBUM_NOT_FOUND: 'AlbumNotFoundError',
  ACCOUNT_UNMATCH: 'GoogleAccountUnmatchedError',
  ACCOUNT_SYNC_LIMIT: 'GooglePlaylistLimitError',
} as const;

export type GoogleSyncState =
  | 'SYNC_INIT'
  | 'SYNC_IN_PROGRESS'
  | 'SYNC_SUCCESS'
  | 'SYNC_ALBUM_NOT_FOUND'
  | 'SYNC_ACCOUNT_DISCONNECTED'
  | 'SYNC_ACCOUNT_LIMIT'
  /** Nothing to tell. */
  | '';

/** How far a playlist is in step with Google Photos; one without a record is new. */
export function getGooglePlaylistState(
  record?: Partial<GooglePlaylistStatus>,
  userGoogleId?: string,
  count?: number,
): GoogleSyncState {
  if (!record) return 'SYNC_INIT';
  const { status, googleId, active = false, sync = false } = record;
  const isUnmatched = status === GOOGLE_PHOTOS_ERRORS.ACCOUNT_UNMATCH;
  if (status === GOOGLE_PHOTOS_ERRORS.ALBUM_NOT_FOUND) return 'SYNC_ALBUM_NOT_FOUND';
  if (isUnmatched && userGoogleId !== googleId) return 'SYNC_ACCOUNT_DISCONNECTED';
  if (active && !sync) return 'SYNC_SUCCESS';
  if (sync && count !== undefined && count > 0) return 'SYNC_IN_PROGRESS';
  if (!active && isUnmatched) return 'SYNC_IN_PROGRESS';
  if (!active && status === GOOGLE_PHOTOS_ERRORS.ACCOUNT_SYNC_LIMIT) return 'SYNC_ACCOUNT_LIMIT';
  if (sync && count === 0) return 'SYNC_INIT';
  return active ? '' : 'SYNC_ACCOUNT_DISCONNECTED';
}

export const lastSyncOf = (record: GooglePlaylistStatus | undefined) =>
  record?.lastSynced ?? record?.lastSyncedDate;
