/** An item as its source sends it, with the two URLs that every source gets. */
export interface SourceMediaItem {
  id: string;
  baseUrl?: string | null;
  thumbnailUrl?: string;
  /** Google Photos */
  filename?: string;
  mimeType?: string;
  mediaMetadata?: { width?: string; height?: string; creationTime?: string };
  /** Facebook */
  name?: string;
  picture?: string;
  images?: { source: string; width?: number; height?: number }[];
  height?: number;
  width?: number;
  created_time?: string;
  /** Instagram */
  caption?: string;
  media_type?: string;
  media_url?: string;
  permalink?: string;
  thumbnail_url?: string;
  timestamp?: string;
  username?: string;
}

/** One browsable collection of Google Photos, Facebook or Instagram. */
export interface PhotoSourceCollection {
  id?: string;
  title?: string;
  type?: 'album' | 'category' | 'allPhotos' | 'photos';
  mediaItems?: SourceMediaItem[];
  /** Empty or absent when there is no further page. */
  nextPageToken?: string;
  coverPhotoBaseUrl?: string;
  count?: number;
  /** None while the collection has pages that were not loaded. */
  mediaItemsCount?: number | string | null;
  /** One of the user's synced playlists is already fed from it. */
  alreadySynced?: boolean;
  shared?: boolean;
  loading?: boolean;
}

/** One page of a collection; a collection without items answers a record without fields. */
export type PhotoSourcePage = Pick<
  PhotoSourceCollection,
  'id' | 'title' | 'mediaItems' | 'coverPhotoBaseUrl' | 'nextPageToken' | 'mediaItemsCount'
>;

export interface GoogleAuth {
  email?: string;
  name?: string | null;
  photo?: string | null;
  accessToken?: string;
  serverAuthCode?: string | null;
  /** "canceled" when the user left the sign-in, "failed" when it was refused. */
  error?: string;
  [field: string]: unknown;
}

export interface FacebookUser {
  id: string;
  name?: string;
  email?: string;
  picture?: { data?: { url?: string } };
}

export interface FacebookAuth {
  userInfo?: FacebookUser;
  accessToken?: string;
  error?: string;
  [field: string]: unknown;
}

export interface InstagramUser {
  id?: string;
  username?: string;
  account_type?: string;
  media_count?: number;
  token?: string;
  media?: unknown;
  [field: string]: unknown;
}

export interface InstagramAuth {
  userInfo?: InstagramUser;
  accessToken?: string;
}

/** An album as the Graph API lists it. */
export interface FacebookAlbum {
  id: string;
  name: string;
  count?: number;
  photos?: { data?: unknown[] };
  picture?: { data?: { url?: string } };
}

export interface FacebookAlbums {
  albums: FacebookAlbum[];
  photos: { uploaded: SourceMediaItem[]; tagged: SourceMediaItem[] };
}

export interface InstagramMedia {
  data?: SourceMediaItem[];
  [field: string]: unknown;
}
