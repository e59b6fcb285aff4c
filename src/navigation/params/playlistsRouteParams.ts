import type { PhotoSourceCollection } from '@/core/records/photoSourceRecords';
import type { Playlist, PlaylistSlide } from '@/core/records/playlistRecords';
import type { UploadItem } from '@/core/records/uploadRecords';

/** What the service answers for a standard album, or for a connected one. */
export interface CreatedAlbum {
  playlist?: Playlist;
  playlistId?: number;
  frameIds?: number[];
  name?: string;
}

interface ConnectedAlbumParams {
  isConnectedAlbum?: boolean | undefined;
  /** The Google album, category or whole library that the album follows. */
  collection?: PhotoSourceCollection | undefined;
  /** How many photos the album takes from there. */
  size?: number | undefined;
  onSuccess?: ((created: CreatedAlbum) => void) | undefined;
  onError?: (() => void) | undefined;
}

interface FirstPhotosParams {
  playlistName?: string | undefined;
  uploadAssets?: boolean | undefined;
  assets?: UploadItem[] | undefined;
  /** Takes the user on from the new album, in place of a return to the first screen. */
  onFinishCreatePlaylist?: ((playlistId: number) => void) | undefined;
}

export interface NewAlbumParams extends ConnectedAlbumParams, FirstPhotosParams {
  /** Invites members once the album exists. */
  isSharedAlbum?: boolean | undefined;
}

export interface CreatePlaylistLoaderParams extends NewAlbumParams {
  frameIds?: number[] | undefined;
}

export interface PlaylistsRouteParams {
  PlaylistCastLimitDialog: { onConfirm?: () => void } | undefined;
  PlaylistRenameDialog: { playlistId?: number } | undefined;
  PlaylistRemoveContentDialog:
    | {
        playlistId?: number;
        /** What is chosen in the grid, by the ids of the items. */
        selectAll?: boolean;
        selectedContents?: Readonly<Record<string, PlaylistSlide>>;
        unselectedContents?: Readonly<Record<string, PlaylistSlide>>;
        /** Takes the place of the choice. */
        itemIds?: string[];
        onSuccess?: () => void;
        onError?: () => void;
        /** The question to begin with. */
        mode?: 'remove' | 'delete';
      }
    | undefined;
  PlaylistAddPhotoSheet: { playlistId?: number; mobileOnboarding?: string | undefined } | undefined;
  PlaylistSortActionSheet:
    | { playlistId?: number; setDragMode?: ((isOn: boolean) => void) | undefined }
    | undefined;
  PlaylistContentActionSheet:
    | {
        playlistId?: number;
        frameId?: number;
        setDragMode?: ((isOn: boolean) => void) | undefined;
        setSelectMode?: ((isOn: boolean) => void) | undefined;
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
    | { memberIds?: number[]; onStart?: () => void; resolve?: () => void; reject?: () => void }
    | undefined;
  PlaylistNameExistDialog: undefined;
  PlaylistUnavailableDialog: { playlistName: string; onOK?: () => void };
  CreatePlaylistLoader: CreatePlaylistLoaderParams | undefined;
  PlaylistContent:
    | {
        playlistId?: number;
        frameId?: number;
        isAdd?: boolean;
        mobileOnboarding?: string | undefined;
        /** Opened in the viewer; the id of a photo, perhaps with its place in the playlist. */
        mediaItem?: string | number;
        isExpectNewContents?: boolean;
        castPrompt?: boolean;
        uploadPrompt?: boolean;
        sharePrompt?: boolean;
        type?: string;
        goBackTo?: string;
        isSocialUpload?: boolean;
        socialUploadSuccess?: boolean;
      }
    | undefined;
  FramePlaylistContent: { playlistId?: number; frameId?: number } | undefined;
  NewPlaylist: undefined;
  NewAlbumName: (ConnectedAlbumParams & { name?: string; isSharedAlbum?: boolean }) | undefined;
  NewPlaylistSource: Pick<NewAlbumParams, 'playlistName' | 'isSharedAlbum'> | undefined;
  AssignToFrame: NewAlbumParams | undefined;
  NewConnectedAlbum: undefined;
  OfferTagList: undefined;
  CreatePlaylist: FirstPhotosParams | undefined;
  FrameCreatePlaylist: { frameId?: number; playlistName?: string } | undefined;
  AddNewPlaylist: undefined;
  FrameAllPlaylistContent: { frameId?: number } | undefined;
  Photos: { redirectFilter?: string; uploadPrompt?: boolean; eventId?: number } | undefined;
}
