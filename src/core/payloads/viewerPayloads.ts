import type { AlbumPicture } from '@/core/records/albumRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type {
  AlbumLikesResponse,
  PhotoDetails,
  PlaylistLikesResponse,
  SocialCaption,
  SocialNamesResponse,
} from '@/core/records/socialRecords';
import type { Callbacks, ErrorPayload } from '../action';

/** What names an item in a request about its likes. */
export type LikeableSlide = Partial<Pick<PlaylistSlide, 'uniqueHtmlId' | 'playlistItemId' | 'mediaItemId'>>;

/** What was asked for, with the outcome. */
type Returned<Asked> = Asked & { data?: unknown; error?: unknown };

interface PlaylistItems {
  playlistId: number;
  slides?: LikeableSlide[];
}

interface AlbumItems {
  contents?: Pick<AlbumPicture, 'id'>[];
}

type PlaylistLikeRequest = Required<PlaylistItems> & {
  /**
   * Whether the likes stay as they are on the phone. Only `false` reads them again, and only then does `resolve`
   * come; left out, it means true.
   */
  doNotRefreshData?: boolean;
} & Callbacks<Returned<PlaylistItems>>;

type AlbumLikeRequest = Required<AlbumItems> & Callbacks<Returned<AlbumItems>>;

interface PlaylistLikeResult {
  playlistId: number;
  slides: LikeableSlide[];
  data?: unknown;
}

interface AlbumLikeResult {
  contents: Pick<AlbumPicture, 'id'>[];
  data?: unknown;
}

export interface ViewerPayloads {
  GET_PLAYLIST_LIKES: Returned<PlaylistItems> & Callbacks<Returned<PlaylistItems>>;
  GET_PLAYLIST_LIKES_SUCCESS: {
    playlistId: number;
    slides?: LikeableSlide[];
    data?: PlaylistLikesResponse;
    userProfileId?: number;
  };
  GET_PLAYLIST_LIKES_ERROR: ErrorPayload;
  GET_ALBUM_LIKES: Returned<AlbumItems> & Callbacks<Returned<AlbumItems>>;
  GET_ALBUM_LIKES_SUCCESS: { contents?: Pick<AlbumPicture, 'id'>[]; data?: AlbumLikesResponse };
  GET_ALBUM_LIKES_ERROR: ErrorPayload;
  GET_SOCIAL_NAMES: Callbacks<SocialNamesResponse> | undefined;
  GET_SOCIAL_NAMES_SUCCESS: { data?: SocialNamesResponse };
  GET_SOCIAL_NAMES_ERROR: ErrorPayload;
  LIKE_PLAYLIST_CONTENT: PlaylistLikeRequest;
  LIKE_PLAYLIST_CONTENT_SUCCESS: PlaylistLikeResult;
  LIKE_PLAYLIST_CONTENT_ERROR: ErrorPayload;
  UNLIKE_PLAYLIST_CONTENT: PlaylistLikeRequest;
  UNLIKE_PLAYLIST_CONTENT_SUCCESS: PlaylistLikeResult;
  UNLIKE_PLAYLIST_CONTENT_ERROR: ErrorPayload;
  LIKE_ALBUM_CONTENT: AlbumLikeRequest;
  LIKE_ALBUM_CONTENT_SUCCESS: AlbumLikeResult;
  LIKE_ALBUM_CONTENT_ERROR: ErrorPayload;
  UNLIKE_ALBUM_CONTENT: AlbumLikeRequest;
  UNLIKE_ALBUM_CONTENT_SUCCESS: AlbumLikeResult;
  UNLIKE_ALBUM_CONTENT_ERROR: ErrorPayload;

  /** From the caption editor, for every kind of item. */
  UPDATE_UPLOAD_CONTENT_CAPTION: {
    caption: string;
    /** An album picture's id, or a playlist item's database id. */
    itemId: number;
    /** The album or the playlist. */
    contentId: number;
    contentGroup?: string;
    category?: string;
    playlistItemId?: string;
  } & Callbacks<{ contentId: number; itemId: number; caption: string }>;
  UPDATE_UPLOAD_CONTENT_CAPTION_SUCCESS: { itemId?: number; error?: unknown };
  UPDATE_UPLOAD_CONTENT_CAPTION_ERROR: { itemId?: number } & ErrorPayload;
  /** Reads the caption of an item that lives in a social network. */
  GET_SNS_PHOTO_COMMENT: { playlistId: number; playlistItemId: string; playlist?: unknown } & Callbacks;
  GET_SNS_PHOTO_COMMENT_SUCCESS: SocialCaption;
  GET_EXIF_DATA: { pictureId: number } & Callbacks;
  GET_EXIF_DATA_SUCCESS: { exifData: PhotoDetails; pictureId: number };
}
