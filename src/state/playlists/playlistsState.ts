import { PLAYLIST_MAX_CONTENT } from '@/core/playlists/playlistConstants';
import type { ListedTvSession, TvSession } from '@/core/records/castRecords';
import type {
  GooglePlaylistStatus,
  Playlist,
  PlaylistContentPage,
  PlaylistInvitation,
  PlaylistSharing,
  Thumbnail,
} from '@/core/records/playlistRecords';
import type { RequestMeta } from '@/core/records/requestMeta';
import type { PhotoDetails, SocialCaption } from '@/core/records/socialRecords';

export interface CastSessions {
  /** As last listed, newest first. */
  sessions: ListedTvSession[];
  /** The login tokens of each playlist's sessions. */
  sessionIds: Record<number, string[]>;
  /** What is known of each session, by login token. */
  session: Record<string, TvSession>;
}

/** Maps are by playlist id unless they say otherwise; lists are absent until the first response. */
export interface PlaylistsState {
  config: { maxSlides?: number };
  playlists: Playlist[];
  playlistsByFrame: Playlist[];
  /** The caption of the social-network item open in a viewer. */
  snsComment: SocialCaption;
  meta: RequestMeta;
  sharedPlaylistNotOwnedCount?: number;
  /** The first playlist that someone else shares with the user; -1 when there is none. */
  sharedPlaylistIdNotOwned?: number;
  playlistIds?: number[];
  playlist: Record<number, Playlist>;
  playlistContent: Record<number, PlaylistContentPage>;
  playlistContentCount: Record<number, number>;
  playlistThumbnail: Record<number, Thumbnail[]>;
  /** The text that the thumbnails were read from; covers are read again only when it changes. */
  playlistCoverUrl: Record<number, string>;
  playlistSharing: Record<number, PlaylistSharing>;
  playlistInviteIds?: number[];
  /** By member id. */
  playlistInvite: Record<number, PlaylistInvitation>;
  playlistInviteCount?: number;
  dynamicPlaylistStatus: Record<number, GooglePlaylistStatus>;
  playlistFrameIds: Record<number, number[]>;
  normalPlaylistIds: number[];
  googleDynamicPlaylistIds: number[];
  playlistUploading: Record<number, boolean>;
  /** The tracker of uploaded items that the service still processes. */
  playlistTrackerId: Record<number, string>;
  /** By frame id: the playlists that a shared frame shows, and their records. */
  framePlaylistIds: Record<number, number[]>;
  framePlaylist: Record<number, Record<number, Playlist>>;
  /** The frames of each playlist once more, for looking one up. */
  playlistFrame: Record<number, Record<number, true>>;
  /** By frame id: changed on the phone and not yet confirmed; lists read meanwhile may be older. */
  framePreventPlaylistAssignChange: Record<number, true>;

  /** The name of the album that the service is asked to make. */
  askedName?: string | undefined;
  /** The same, once its response can no longer come: the service may have made it. */
  lostName?: string | undefined;
  favoritePlaylistId?: number;
  /** The place of the e-mail playlist in `playlistIds`; -1 when there is none. */
  emailPlaylistIndex?: number;
  emailPlaylistId?: number;
  /** By picture id. */
  exifData?: Record<number, PhotoDetails>;
  tvSession?: CastSessions;
}

export const initialState: PlaylistsState = {
  config: { maxSlides: PLAYLIST_MAX_CONTENT },
  playlists: [],
  playlistsByFrame: [],
  snsComment: {},
  meta: { loading: false, error: '' },
  playlist: {},
  playlistContent: {},
  playlistContentCount: {},
  playlistThumbnail: {},
  playlistCoverUrl: {},
  playlistSharing: {},
  playlistInvite: {},
  dynamicPlaylistStatus: {},
  playlistFrameIds: {},
  normalPlaylistIds: [],
  googleDynamicPlaylistIds: [],
  playlistUploading: {},
  playlistTrackerId: {},
  framePlaylistIds: {},
  framePlaylist: {},
  playlistFrame: {},
  framePreventPlaylistAssignChange: {},
};
