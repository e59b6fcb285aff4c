import type {
  UP_EDITING,
  UP_VIEW_ONLY,
  UPLOAD_PREVIEW_MULTI,
  UPLOAD_PREVIEW_SINGLE,
} from '@/core/featureConstants';
import type { AddFriendDraft } from '@/core/payloads/friendsPayloads';
import type { AlbumPicture } from '@/core/records/albumRecords';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import type { PlaylistId, UploadIntent, UploadItem, UploadRequest } from '@/core/records/uploadRecords';
import type { CreatedAlbum } from './playlistsRouteParams';

/** The picked items are in the state before the preview opens; what is given here decides where they go. */
export interface UploadPreviewParams {
  playlistId?: number | undefined;
  albumId?: number | string | undefined;
  /** An e-mail address or a user name. */
  friend?: string | undefined;
  /** Receivers of items from an outside source. */
  friends?: string[] | undefined;
  /** Gets the exported items in place of an upload; a gift or an event also gets the picked ones at Send. */
  onFinishPreview?(items: PickedAsset[] | UploadItem[]): void;
  onUploadBegin?: ((request: UploadRequest) => void) | undefined;
  frameId?: number | undefined;
  origin?: string | undefined;
  source?: string | undefined;
  previewMode?: typeof UPLOAD_PREVIEW_MULTI | typeof UPLOAD_PREVIEW_SINGLE | undefined;
  viewMode?: typeof UP_EDITING | typeof UP_VIEW_ONLY | undefined;
  intent?: UploadIntent | undefined;
  /** How many more items the playlist can take. */
  remaining?: number | undefined;
  /** The getting-started to-do that the upload answers. */
  mobileOnboarding?: string | undefined;
  contentSource?: SocialSource | undefined;
  isNew?: boolean | undefined;
  playlistName?: string | undefined;
}

export interface DestinationChoice {
  playlistIds: PlaylistId[];
  /** User names. */
  friendIds: string[];
  albumId: number;
}

export interface DestinationsParams {
  /** What is sent once the user has chosen. */
  items?: UploadItem[] | undefined;
  /** Offers the playlists of one frame only. */
  filterByFrame?: boolean | undefined;
  frameId?: number | undefined;
  playlistOnly?: boolean | undefined;
  origin?: string | undefined;
  albumId?: number | undefined;
  /** Takes the choice in place of an upload; where to go from there is its business. */
  onSend?: ((choice: DestinationChoice) => void) | undefined;
}

/** For choosing among the pictures that the user has at the service; each screen hands on what it got. */
export interface CloudPickParams {
  /** How many items the receiver has room for. */
  selectLimit?: number | undefined;
  target?: 'playlist' | 'friend' | 'avatar' | undefined;
  /** The screen that asked; absent while more is added to an open preview. */
  goBackTo?:
    | 'PlaylistContent'
    | 'FriendActivities'
    | 'ProfileScreen'
    | 'EditProfile'
    | 'AvatarPreview'
    | undefined;
  /** Sends the chosen pictures; the preview waits for the end and goes back, or stays after a refusal. */
  onFinishPreview?: ((items: AlbumPicture[]) => Promise<unknown>) | undefined;
  /** Lists photos only, and one tap hands a photo over. */
  avatarPreview?: boolean | undefined;
  /** Without it the photo opens in the avatar's preview. */
  getAvatar?: ((url: string) => void) | undefined;
}

export type SocialSource = 'google' | 'facebook' | 'instagram';

/** Where photos of an outside source go: into an album, into a new one, or where the user then says. */
interface ImportTarget {
  playlistId?: number | undefined;
  isNew?: boolean | undefined;
  playlistName?: string | undefined;
}

export interface SocialAlbumParams extends ImportTarget {
  source?: SocialSource;
  /** The row that was pressed in the source's list, and its id. */
  collection?: PhotoSourceCollection;
  albumId?: string;
}

/** Told what became of a new connected album. */
interface CreationCallbacks {
  onSuccess?: ((created: CreatedAlbum) => void) | undefined;
  onError?: (() => void) | undefined;
}

export interface UploadRouteParams {
  SelectedContentPreview: CloudPickParams | undefined;
  SocialAlbumContent: SocialAlbumParams | undefined;
  UploadPreview: UploadPreviewParams | undefined;
  SelectCloudAlbum: CloudPickParams | undefined;
  SelectAlbumContent: (CloudPickParams & { albumId?: number }) | undefined;
  Destinations: DestinationsParams | undefined;
  FacebookAlbums: ImportTarget | undefined;
  CreateDynamicPlaylist:
    | (CreationCallbacks & { collection?: PhotoSourceCollection; playlistName?: string })
    | undefined;
  PlaylistSelection:
    | {
        headerTitle?: string | undefined;
        buttonText?: string | undefined;
        /** 1 when a friend request is accepted: the photos may then go to no album at all. */
        popCount?: number | undefined;
        customSubmit?: ((choice: AddFriendDraft) => void) | undefined;
      }
    | undefined;
  /** With a `source` photos are picked for an album; without, a collection is chosen for a new connected one. */
  GoogleAlbumsCategories: (ImportTarget & CreationCallbacks & { source?: 'PlaylistContent' }) | undefined;
  /** The screen itself sets the parameter, for its header. */
  UploadingMonitor: { onPressCancelAll?: () => void } | undefined;
}
