import type { AddFriendDraft } from '@/core/payloads/friendsPayloads';
import type { PickedAsset } from '@/core/records/assetRecords';
import type { PlaylistId, UploadIntent, UploadItem, UploadRequest } from '@/core/records/uploadRecords';
import type { Callback } from './callback';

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
  previewMode?: string | undefined;
  viewMode?: string | undefined;
  intent?: UploadIntent | undefined;
  /** How many more items the playlist can take. */
  remaining?: number | undefined;
  /** The getting-started to-do that the upload answers. */
  mobileOnboarding?: string | undefined;
  contentSource?: string | undefined;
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
  /** Offers the playlists of one frame only. */
  filterByFrame?: boolean | undefined;
  frameId?: number | undefined;
  playlistOnly?: boolean | undefined;
  origin?: string | undefined;
  albumId?: number | undefined;
  /** Takes the choice in place of an upload; where to go from there is its business. */
  onSend?: ((choice: DestinationChoice) => void) | undefined;
}

/** For choosing among the pictures that the user has at the service. */
interface StoredPicturesParams {
  selectLimit?: number;
  target?: string;
  goBackTo?: string;
  onFinishPreview?: Callback;
  avatarPreview?: boolean;
  getAvatar?: Callback;
}

export interface UploadRouteParams {
  SelectedContentPreview:
    | { selectLimit?: number; target?: string; goBackTo?: string; onFinishPreview?: Callback }
    | undefined;
  SocialAlbumContent:
    | {
        source?: string;
        collection?: unknown;
        albumId?: number;
        playlistId?: number;
        isNew?: boolean;
        playlistName?: string;
        onSuccess?: Callback;
        onError?: Callback;
      }
    | undefined;
  UploadPreview: UploadPreviewParams | undefined;
  SelectCloudAlbum: StoredPicturesParams | undefined;
  SelectAlbumContent: (StoredPicturesParams & { albumId?: number }) | undefined;
  Destinations: DestinationsParams | undefined;
  FacebookAlbums:
    | {
        playlistId?: number;
        isNew?: boolean;
        playlistName?: string;
        onSuccess?: Callback;
        onError?: Callback;
      }
    | undefined;
  CreateDynamicPlaylist:
    | { collection?: unknown; playlistName?: string; onSuccess?: Callback; onError?: Callback }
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
  GoogleAlbumsCategories:
    | {
        source?: string;
        playlistId?: number;
        playlistName?: string;
        onSuccess?: Callback;
        onError?: Callback;
      }
    | undefined;
  /** The screen itself sets the parameter, for its header. */
  UploadingMonitor: { onPressCancelAll?: () => void } | undefined;
}
