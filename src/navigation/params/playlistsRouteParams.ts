import type { Callback } from './callback';

export interface PlaylistsRouteParams {
  PlaylistCastLimitDialog: undefined;
  PlaylistRenameDialog: { playlistId?: number } | undefined;
  PlaylistRemoveContentDialog:
    | {
        playlistId?: number;
        selectAll?: boolean;
        selectedContents?: unknown;
        unselectedContents?: unknown;
        onSuccess?: Callback;
        onError?: Callback;
        itemIds?: string[];
        mode?: string;
      }
    | undefined;
  PlaylistAddPhotoSheet: { playlistId?: number; mobileOnboarding?: unknown } | undefined;
  PlaylistSortActionSheet: { playlistId?: number; setDragMode?: Callback } | undefined;
  PlaylistContentActionSheet:
    | {
        playlistId?: number;
        frameId?: number;
        setDragMode?: Callback;
        setSelectMode?: Callback;
        isEventPlaylist?: boolean;
        origin?: string;
        eventId?: number;
      }
    | undefined;
  EmailRequestDeleteDialog: { email?: string } | undefined;
  FramePlayingPlaylistPicker: undefined;
  FrameAssignPlaylistsActionSheet: { frameId?: number } | undefined;
  PlaylistViewerActionSheet: { frameId?: number; playlistId?: number; username?: string } | undefined;
  PlaylistOwnershipDialog: undefined;
  SharedPlaylistDeclineDialog:
    | { memberIds?: number[]; onStart?: Callback; resolve?: Callback; reject?: Callback }
    | undefined;
  PlaylistNameExistDialog: undefined;
  PlaylistUnavailableDialog: undefined;
  CreatePlaylistLoader:
    | {
        playlistName?: string;
        isConnectedAlbum?: boolean;
        collection?: unknown;
        size?: number;
        isSharedAlbum?: boolean;
        frameIds?: number[];
        uploadAssets?: unknown;
        assets?: unknown;
        onFinishCreatePlaylist?: Callback;
        onSuccess?: Callback;
        onError?: Callback;
      }
    | undefined;
  PlaylistContent:
    | {
        playlistId?: number;
        frameId?: number;
        isAdd?: boolean;
        mobileOnboarding?: unknown;
        mediaItem?: unknown;
        isExpectNewContents?: boolean;
        castPrompt?: boolean;
        uploadPrompt?: boolean;
        sharePrompt?: boolean;
        type?: string;
        goBackTo?: string;
        itemSelectable?: boolean;
        fromNotification?: boolean;
        isSocialUpload?: boolean;
        socialUploadSuccess?: boolean;
      }
    | undefined;
  FramePlaylistContent: { playlistId?: number; frameId?: number } | undefined;
  NewPlaylist: undefined;
  NewAlbumName:
    | {
        name?: string;
        isSharedAlbum?: boolean;
        isConnectedAlbum?: boolean;
        collection?: unknown;
        onSuccess?: Callback;
        onError?: Callback;
        size?: number;
      }
    | undefined;
  NewPlaylistSource: { playlistName?: string; isSharedAlbum?: boolean } | undefined;
  AssignToFrame:
    | {
        playlistName?: string;
        isConnectedAlbum?: boolean;
        collection?: unknown;
        size?: number;
        isSharedAlbum?: boolean;
        uploadAssets?: unknown;
        assets?: unknown;
        onFinishCreatePlaylist?: Callback;
        onSuccess?: Callback;
        onError?: Callback;
      }
    | undefined;
  NewConnectedAlbum: undefined;
  OfferTagList: undefined;
  CreatePlaylist:
    | { playlistName?: string; uploadAssets?: unknown; assets?: unknown; onFinishCreatePlaylist?: Callback }
    | undefined;
  FrameCreatePlaylist: { frameId?: number; playlistName?: string } | undefined;
  AddNewPlaylist: undefined;
  FrameAllPlaylistContent: { frameId?: number } | undefined;
  Photos: { redirectFilter?: string; uploadPrompt?: boolean; eventId?: number } | undefined;
}
