/*
 * Shows the liked photos through `EditableContent`, with the owner's header and an upload strip as
 * its child. While the record or its sharing is absent the user counts as the owner, so the screen
 * does not open in a guest's form.
 */
import { type ContentScreenProps, useShownPlaylist } from '@/screens/playlists/shared/contentScreen';
import { UploadStrip } from '@/screens/upload/shared/UploadStrip';
import { ContentTitle } from './ContentTitle';
import { EditableContent } from './EditableContent';
import { ownersHeader } from './headerShape';

/** The photos that the user likes; they come and go with the hearts. */
export function FavoritePlaylistContent({ playlistId, type }: ContentScreenProps) {
  const { playlist } = useShownPlaylist(playlistId);
  return (
    <EditableContent
      playlistId={playlistId}
      type={type}
      header={ownersHeader}
      title={<ContentTitle playlistId={playlistId} name={playlist?.name} />}
      isOwner={playlist?.sharing?.is_owner ?? true}
    >
      <UploadStrip />
    </EditableContent>
  );
}
