import type { DialogButton } from '@/navigation/params/dialogButton';
import type { ContentAction } from '../moreSheet/contentActions';
import type { PlaylistAction } from './playlistActions';

/** How the sheets of a playlist's card and of its screen name what can be done with it. */
export const playlistActionRows: Record<PlaylistAction | ContentAction, DialogButton> = {
  share: { testID: 'SharePlaylist', tl: 'playlists.SharePlaylist' },
  senders: { testID: 'ManageEmailSenders', tl: 'emailShield.manageSenders' },
  reconnect: { testID: 'ReconnectGoogle', tl: 'users.reconnectGoogle' },
  sort: { testID: 'ArrangePhotos', tl: 'contents.sortPhotos' },
  assign: { testID: 'AssignToFrame', tl: 'frames.assignToFrame' },
  cast: { testID: 'CastToTv', tl: 'playlists.tv.castToTv' },
  rename: { testID: 'RenamePlaylist', tl: 'playlists.renamePlaylist' },
  removePhotos: { testID: 'RemovePhotos', tl: 'common.removePhotos', textColor: 'red' },
  leave: { testID: 'ExitPlaylist', tl: 'playlists.exitPlaylist', textColor: 'red' },
  delete: { testID: 'DeletePlaylist', tl: 'playlists.deletePlaylist', textColor: 'red' },
};
