import type { Person } from '@/core/records/personRecords';
import type { PlaylistSharing } from '@/core/records/playlistRecords';
import type { SocialName } from '@/core/records/socialRecords';
import type { RootState } from '../rootState';

export interface PhotoLikedBy {
  /** The names of the others, in the order of their likes. */
  likedByFriends: string;
  isLikedByMe: boolean;
  friendCount: number;
}

const UNKNOWN_NAME = ' - - - - - ';

export const selectAlbum = (state: RootState, albumId: number) =>
  state.albums.albums.find(({ id }) => id === albumId);

export const selectEmailPlaylist = (state: RootState) =>
  state.playlists.playlists.find(({ type }) => type === 'email');

export function selectPhotoLikedBy(
  userProfileId: number | undefined,
  names: Record<number, SocialName>,
  likedBy: readonly number[] = [],
): PhotoLikedBy {
  const others = likedBy.filter(id => id !== userProfileId);
  return {
    likedByFriends: others.map(id => names[id]?.name ?? UNKNOWN_NAME).join(', '),
    isLikedByMe: others.length < likedBy.length,
    friendCount: others.length,
  };
}

/** Who uploaded an item, among the people of these playlists; the last mention counts. */
export function findUploader(
  sharings: readonly (PlaylistSharing | null | undefined)[],
  profileId: number,
): Person | undefined {
  return sharings
    .flatMap(sharing => [
      ...(sharing?.owner?.userProfileId === profileId ? [sharing.owner] : []),
      ...(sharing?.contributors ?? []).filter(({ contributorId }) => contributorId === profileId),
    ])
    .at(-1);
}
