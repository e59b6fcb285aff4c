import { splitName } from '@/components/avatar/splitName';
import { FriendCheckboxRow } from '@/components/rows/FriendCheckboxRow';
import { PlaylistCheckboxRow } from '@/components/rows/PlaylistCheckboxRow';
import type { Friend } from '@/core/records/friendRecords';
import type { Playlist, Thumbnail } from '@/core/records/playlistRecords';
import { useTranslate } from '@/i18n/useTranslate';

export type Destination = Playlist | Friend;

interface DestinationRowProps {
  destination: Destination;
  index: number;
  isChosen: boolean;
  /** An album that takes nothing more. */
  isFull: boolean;
  covers: readonly Thumbnail[];
  onPress: () => void;
}

/** An album or a friend, with the mark that the photos go there. */
export function DestinationRow(props: DestinationRowProps) {
  const t = useTranslate();
  const { destination, index, isChosen, isFull, covers, onPress } = props;
  const shared = { index, testID: String(index), onPress };
  if ('username' in destination) {
    const { fullName, email = '', avatar } = destination;
    return (
      <FriendCheckboxRow
        {...shared}
        {...splitName(fullName)}
        email={email}
        source={avatar?.url ? { uri: avatar.url } : null}
        checked={isChosen}
      />
    );
  }
  const count = destination.on_frames?.length ?? 0;
  const place = t(count > 0 ? 'frames.onNFrame' : 'frames.noFrameAssigned', { count });
  return (
    <PlaylistCheckboxRow
      {...shared}
      name={destination.name}
      description={isFull ? t('playlists.playlistFull') : place}
      thumbs={covers.flatMap(({ url, rotation }) => (url ? [{ url, rotation }] : []))}
      checked={isChosen && !isFull}
      disabled={isFull}
    />
  );
}
