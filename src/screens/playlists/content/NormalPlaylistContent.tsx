/*
 * Builds the screen of an ordinary playlist on `EditableContent`, in variants that follow from two
 * facts in the record: whether the user owns it and whether it belongs to an event. Ownership
 * picks the header and, outside events, whether the owner is named. An event brings its own counts
 * with the contributors and leaves out `AddPlaylistContentButton`.
 */
import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/navigation/navigation';
import { EventPlaylistContentCount } from '@/screens/playlists/cards/EventPlaylistContentCount';
import { type ContentScreenProps, useShownPlaylist } from '@/screens/playlists/shared/contentScreen';
import { UploadStrip } from '@/screens/upload/shared/UploadStrip';
import { AddPlaylistContentButton } from './AddPlaylistContentButton';
import { ContentTitle } from './ContentTitle';
import { ContributorsChip } from './ContributorsChip';
import { EditableContent } from './EditableContent';
import { guestsHeader, ownersHeader } from './headerShape';
import { OwnerLabel } from './OwnerLabel';
import { PlaylistContentShareButton } from './PlaylistContentShareButton';
import { useAddOnArrival } from './useAddOnArrival';

/** A playlist that the user fills, alone or with others. */
export function NormalPlaylistContent({ playlistId, type }: ContentScreenProps) {
  const { frameId } = useRouteParams<'PlaylistContent'>();
  // The page can carry a name too, and the title falls back on it while the record has none.
  const { playlist, page, count } = useShownPlaylist(playlistId);
  // Without a record or sharing the user counts as the owner, so the owner's header is the one
  // shown until the record says otherwise.
  const isOwner = playlist?.sharing?.is_owner ?? true;
  // Tested for truth throughout, so 0 means "no event" just as an absent id does.
  const eventId = playlist?.eventHostId;
  const header = isOwner ? ownersHeader : guestsHeader;
  useAddOnArrival(playlistId);

  const eventCounts = eventId ? (
    <View style={styles.counts}>
      <EventPlaylistContentCount id={playlistId} iconSize={24} />
      <ContributorsChip playlistId={playlistId} eventId={eventId} />
    </View>
  ) : undefined;
  return (
    <EditableContent
      playlistId={playlistId}
      type={type}
      header={header}
      title={
        <ContentTitle playlistId={playlistId} name={playlist?.name ?? page?.name} counts={eventCounts} />
      }
      renderSubtitle={position => (
        <>
          {!isOwner && !eventId && <OwnerLabel playlistId={playlistId} {...position} />}
          <PlaylistContentShareButton playlistId={playlistId} frameId={frameId} isEventPlaylist={!!eventId} />
        </>
      )}
      isOwner={isOwner}
      isEventPlaylist={!!eventId}
      withLiking
    >
      <UploadStrip hasButton={!eventId} />
      {!eventId && <AddPlaylistContentButton playlistId={playlistId} count={count} />}
    </EditableContent>
  );
}

const styles = StyleSheet.create({ counts: { flexDirection: 'row', alignItems: 'center' } });
