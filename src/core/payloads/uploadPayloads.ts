import type { EditedSource, PickedAsset, PickerOptions, TrimWindow } from '@/core/records/assetRecords';
import type {
  FacebookAlbums,
  FacebookAuth,
  GoogleAuth,
  InstagramMedia,
  InstagramUser,
  PhotoSourceCollection,
  PhotoSourcePage,
} from '@/core/records/photoSourceRecords';
import type {
  AcceptedSharedData,
  SharedData,
  SharedItem,
  ShareExtensionSend,
} from '@/core/records/shareExtensionRecords';
import type {
  NewAlbum,
  ProcessingTracker,
  SocialUploadRequest,
  UploadDestinations,
  UploadIntent,
  UploadItem,
  UploadRequest,
} from '@/core/records/uploadRecords';
import type { Callbacks, ErrorPayload } from '../action';

interface Failure {
  error?: unknown;
  errorMessage?: string;
}

interface PageRequest extends Callbacks {
  albumId: string;
  pageToken?: string;
}

export interface UploadPayloads {
  /** The one door for files; `resolve` comes when the engine has taken the job. */
  UPLOAD_ITEMS: UploadRequest & { uploadBegin?: () => void } & Callbacks<{ items: { items: UploadItem[] } }>;
  /** Items of outside sources; they go by URL and no file leaves the phone. */
  UPLOAD_SOCIAL_ASSETS: { items: SocialUploadRequest } & Callbacks;
  UPLOAD_ITEM_STARTED: { items: unknown } | undefined;
  UPLOAD_ITEMS_STATE_CHANGED: {
    elapsed?: number;
    item: { status?: string; fullFilePath?: string; progress?: number };
  };
  SAVE_UPLOADED_META: { fullFilePath?: string; file?: string; status: string; statusLabel: string };
  SOCIAL_UPLOAD_STATUS: { status: 'started' | 'processing' | 'completed' };
  UPLOAD_STARTED: UploadDestinations;
  UPLOAD_SUCCESS: object | undefined;
  UPLOAD_ITEMS_ERROR: Failure & { item?: unknown; meta?: { error: unknown } };
  UPLOAD_CANCEL_ALL_QUEUE: { source?: string } | undefined;
  UPLOAD_ALL_CANCELLED: object | undefined;
  UPLOAD_RESET_DEFAULT: object | undefined;
  UPLOAD_ACK_COMPLETE: Callbacks<unknown> | undefined;
  UPLOAD_ACK_COMPLETE_SUCCESS: unknown;
  UPLOAD_ACK_COMPLETE_ERROR: ErrorPayload;
  PLAYLIST_PROCESSING_STARTED: { data: ProcessingTracker[] };

  /**
   * `resolve` gets the items as the picker gave them; a closed picker answers nothing. They take the place of what was
   * picked before; with the origin "preview" they are added to it.
   */
  GET_ASSETS: { options?: PickerOptions; origin?: 'preview' } & Callbacks<PickedAsset[]>;
  GET_ASSETS_SUCCESS: { assets: PickedAsset[] };
  GET_ASSETS_ERROR: ErrorPayload;
  GET_ASSETS_CANCELLED: object | undefined;
  GET_CAMERA_ASSETS: { options?: PickerOptions } & Callbacks<PickedAsset[]>;
  GET_CAMERA_ASSETS_SUCCESS: { assets: PickedAsset[] };
  GET_CAMERA_ASSETS_CANCELLED: object | undefined;
  /** `resolve` comes once the items are stored; offline or during an upload the user is told instead. */
  GET_SOCIAL_ASSETS: { items: PickedAsset[] } & Callbacks;
  SHOW_UPLOAD_PROGRESS_DIALOGUE: undefined;
  HIDE_UPLOAD_PROGRESS_DIALOGUE: undefined;
  CLEAR_SELECTED_ASSETS: object | undefined;
  /** The album that the service is asked for; nothing once its photos are sent, or in the user's hands again. */
  KEEP_NEW_ALBUM: NewAlbum | undefined;
  REMOVE_ASSETS: { asset: PickedAsset };
  ASSIGNED_CAPTION: { key: string; caption: string };
  TRIMED_VIDEO_LENGTH: TrimWindow;
  /** The account's longest video, in seconds. */
  UPDATE_ASSET_VIDEOLENGTH: number;
  ADD_EDITED_ASSET_SOURCE: EditedSource;
  UPDATE_SELECTED_ASSET_SOURCE: Partial<PickedAsset> & { key: string };
  /**
   * With receivers, the items go to them at the next start if the process ends before they are ready; `tries` counts how
   * often that was begun.
   */
  EXPORT_ASSETS: {
    items: PickedAsset[];
    intent?: UploadIntent;
    receivers?: UploadDestinations;
    tries?: number;
  } & Callbacks<{
    exportedAssets: UploadItem[];
  }>;
  EXPORT_ASSETS_SUCCESS: { exportedAssets: UploadItem[] };
  EXPORT_ASSETS_ERROR: ErrorPayload;
  CANCEL_EXPORT_ASSETS: undefined;

  SET_GOOGLE_INFO: GoogleAuth;
  GET_GOOGLE_TOKEN_SUCCESS: { googleToken: { valid?: boolean; googleId?: string } };
  GET_GOOGLE_ALBUMS: Callbacks | undefined;
  GET_GOOGLE_ALBUMS_SUCCESS: PhotoSourceCollection[];
  GET_GOOGLE_ALBUMS_ERROR: ErrorPayload;
  GET_GOOGLE_CATEGORIES: Callbacks | undefined;
  GET_GOOGLE_CATEGORIES_SUCCESS: { categories: PhotoSourceCollection[]; allPhotos: PhotoSourceCollection };
  GET_GOOGLE_CATEGORIES_ERROR: ErrorPayload;
  GET_GOOGLE_ALBUM_CONTENT: PageRequest;
  GET_GOOGLE_ALBUM_CONTENT_SUCCESS: PhotoSourcePage;
  GET_GOOGLE_ALBUM_CONTENT_ERROR: ErrorPayload;
  GET_GOOGLE_CATEGORIES_CONTENT: { category: string; pageToken?: string } & Callbacks;
  GET_GOOGLE_CATEGORIES_CONTENT_SUCCESS: PhotoSourcePage;
  GET_GOOGLE_CATEGORIES_CONTENT_ERROR: ErrorPayload;
  GET_GOOGLE_PHOTOS_CONTENT: ({ pageToken?: string } & Callbacks) | undefined;
  GET_GOOGLE_PHOTOS_CONTENT_SUCCESS: PhotoSourcePage;
  GET_GOOGLE_PHOTOS_CONTENT_ERROR: ErrorPayload;

  SET_FACEBOOK_INFO: FacebookAuth;
  GET_FACEBOOK_ALBUMS: Callbacks | undefined;
  GET_FACEBOOK_ALBUMS_SUCCESS: FacebookAlbums;
  GET_FACEBOOK_ALBUMS_ERROR: ErrorPayload;
  GET_FACEBOOK_ALBUM_CONTENT: PageRequest;
  GET_FACEBOOK_ALBUM_CONTENT_SUCCESS: PhotoSourcePage;
  GET_FACEBOOK_ALBUM_CONTENT_ERROR: ErrorPayload;
  /** Absent when the user signed out of Instagram. */
  SET_INSTAGRAM_INFO: InstagramUser | undefined;
  GET_INSTAGRAM_MEDIA_ITEMS: Callbacks | undefined;
  GET_INSTAGRAM_MEDIA_ITEMS_SUCCESS: InstagramMedia | [];
  GET_INSTAGRAM_MEDIA_ITEMS_ERROR: ErrorPayload;

  GET_SIGNED_URL: { bucket: string; s3Key: string } & Callbacks<string>;
  GET_SIGNED_URL_SUCCESS: object;
  GET_SIGNED_URL_ERROR: ErrorPayload;

  SET_SHARE_EXT: Record<string, unknown>;
  GET_SHARE_EXT_PERMISSION: Callbacks<{ granted: string } | undefined> | undefined;
  GET_SHARE_EXT_PERMISSION_SUCCESS: { granted?: string };
  GET_SHARE_EXT_PERMISSION_ERROR: ErrorPayload;
  GET_SHARE_EXT_AUTH: Callbacks<unknown> | undefined;
  GET_SHARE_EXT_AUTH_ERROR: ErrorPayload;
  GET_SHARE_EXT_DATA: { options?: PickerOptions } & Callbacks<AcceptedSharedData>;
  GET_SHARE_EXT_DATA_SUCCESS: Pick<SharedData, 'fileProvider'> & { images: SharedItem[] };
  GET_SHARE_EXT_DATA_ERROR: ErrorPayload;
  SHARE_EXT_SEND: ShareExtensionSend;
  DEFAULT_SHARE_EXT: object | undefined;
}
