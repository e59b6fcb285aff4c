import { type ComponentType, memo } from 'react';
import { useSelector } from 'react-redux';
import type { PlaylistInvitation } from '@/core/records/playlistRecords';
import type { RootState } from '@/state/rootState';
import { selectPlaylist, selectPlaylistInvite } from '@/state/selectors';
import { type CardKind, chooseCard } from '../cards/chooseCard';
import { DynamicPlaylist } from '../cards/DynamicPlaylist';
import { EmailPlaylist } from '../cards/EmailPlaylist';
import { EventPlaylist } from '../cards/EventPlaylist';
import { FavoritePlaylist } from '../cards/FavoritePlaylist';
import { GiftPlaylist } from '../cards/GiftPlaylist';
import { NormalPlaylist } from '../cards/NormalPlaylist';
import { PlaylistInvite } from '../cards/PlaylistInvite';
import type { PlaylistCardProps, PlaylistHandlers } from '../cards/playlistCardProps';

/** Looked up when a card is rendered, so that only the kinds that a person has are loaded. */
const cards: Partial<Record<CardKind, () => ComponentType<PlaylistCardProps>>> = {
  normal: () => NormalPlaylist,
  gift: () => GiftPlaylist,
  event: () => EventPlaylist,
  email: () => EmailPlaylist,
  dynamic: () => DynamicPlaylist,
  favourite: () => FavoritePlaylist,
};

interface PlaylistItemProps extends PlaylistHandlers {
  /** Of a playlist, or the member id of an invitation. */
  id: number;
}

/** One entry of the Photos tab; it re-renders when its own record changes. */
export const PlaylistItem = memo(function PlaylistItem({ id, ...handlers }: PlaylistItemProps) {
  const playlist = useSelector((state: RootState) => selectPlaylist(state)[id]);
  const invitation: PlaylistInvitation | undefined = useSelector(
    (state: RootState) => selectPlaylistInvite(state)[id],
  );
  const kind = chooseCard(playlist ?? invitation);
  if (kind === 'invitation' && invitation) return <PlaylistInvite invitation={invitation} />;
  const Card = kind && cards[kind]?.();
  return Card && playlist ? <Card playlist={playlist} {...handlers} /> : null;
});
