import type { Callback } from './callback';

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
  UploadPreview:
    | {
        playlistId?: number;
        albumId?: number;
        friend?: unknown;
        friends?: string[];
        onFinishPreview?: Callback;
        onUploadBegin?: Callback;
        frameId?: number;
        origin?: string;
        source?: string;
        previewMode?: boolean;
        viewMode?: string;
        intent?: string;
        remaining?: number;
        mobileOnboarding?: unknown;
        contentSource?: unknown;
        isNew?: boolean;
        playlistName?: string;
      }
    | undefined;
  SelectCloudAlbum:
    | {
        selectLimit?: number;
        target?: string;
        goBackTo?: string;
        onFinishPreview?: Callback;
        avatarPreview?: boolean;
        getAvatar?: Callback;
      }
    | undefined;
  SelectAlbumContent:
    | {
        selectLimit?: number;
        target?: string;
        goBackTo?: string;
        onFinishPreview?: Callback;
        avatarPreview?: boolean;
        getAvatar?: Callback;
        albumId?: number;
      }
    | undefined;
  Destinations:
    | {
        filterByFrame?: boolean;
        frameId?: number;
        playlistOnly?: boolean;
        origin?: string;
        albumId?: number;
        onSend?: Callback;
      }
    | undefined;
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
    | { headerTitle?: string; buttonText?: string; popCount?: number; customSubmit?: Callback }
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
  UploadingMonitor: { onPressCancelAll?: Callback } | undefined;
}
