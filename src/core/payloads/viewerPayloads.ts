import type { AlbumPicture } from '@/core/records/albumRecords';
import type { PlaylistSlide } from '@/core/records/playlistRecords';
import type {
  AlbumLikesAnswer,
  PhotoDetails,
  PlaylistLikesAnswer,
  SocialCaption,
  SocialNamesAnswer,
} from '@/core/records/socialRecords';
import type { Callbacks, ErrorPayload } from '../action';

/** What names an item in a request about its likes. */
export type LikeableSlide = Partial<Pick<PlaylistSlide, 'uniqueHtmlId' | 'playlistItemId' | 'mediaItemId'>>;

/** The whole payload comes back to the caller, with the fields that it added for itself. */
interface Returned {
  data?: unknown;
  error?: unknown;
  [field: string]: unknown;
}

type PlaylistLikeRequest = {
  playlistId: number;
  slides: LikeableSlide[];
  /** Only when it is false are the likes read again, and only then does `resolve` come. */
  doNotRefreshData?: boolean;
  [field: string]: unknown;
} & Callbacks<Returned>;

type AlbumLikeRequest = {
  contents: Pick<AlbumPicture, 'id'>[];
  [field: string]: unknown;
} & Callbacks<Returned>;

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
  GET_PLAYLIST_LIKES: {
    playlistId: number;
    slides?: LikeableSlide[];
    [field: string]: unknown;
  } & Callbacks<Returned>;
  GET_PLAYLIST_LIKES_SUCCESS: {
    playlistId: number;
    slides?: LikeableSlide[];
    data?: PlaylistLikesAnswer;
    userProfileId?: number;
  };
  GET_PLAYLIST_LIKES_ERROR: ErrorPayload;
  GET_ALBUM_LIKES: {
    contents?: Pick<AlbumPicture, 'id'>[];
    [field: string]: unknown;
  } & Callbacks<Returned>;
  GET_ALBUM_LIKES_SUCCESS: { contents?: Pick<AlbumPicture, 'id'>[]; data?: AlbumLikesAnswer };
  GET_ALBUM_LIKES_ERROR: ErrorPayload;
  GET_SOCIAL_NAMES: Callbacks<SocialNamesAnswer> | undefined;
  GET_SOCIAL_NAMES_SUCCESS: { data?: SocialNamesAnswer };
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
