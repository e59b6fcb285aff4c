/*
 * Draws the card of the liked photos, with a translated title in place of the playlist's own name.
 * It renders nothing while the playlist is empty, and a press opens its content by id.
 */
import { useTranslate } from '@/i18n/useTranslate';
import { useAppNavigation } from '@/navigation/navigation';
import { PlaylistContentCount, useSpokenContentCount } from '@/screens/playlists/shared/PlaylistContentCount';
import { thumbnailStyles } from '@/screens/playlists/shared/thumbnailStyles';
import { useRelayedUrl } from '@/screens/playlists/shared/useRelayedUrl';
import { CoverCard } from './CoverCard';
import { countColors } from './countColors';
import { ImageThumbnail } from './ImageThumbnail';
import { PlaylistBadge } from './PlaylistBadge';
import { PlaylistTitle } from './PlaylistTitle';
import type { PlaylistCardProps } from './playlistCardProps';

/** The card of the photos that the user likes; there is none until there is one. */
export function FavoritePlaylist({ playlist }: Pick<PlaylistCardProps, 'playlist'>) {
  const t = useTranslate();
  const { push } = useAppNavigation();
  // This goes to the cover as its createUrlParameter; the e-mail card uses the same ImageThumbnail
  // without one.
  const relayedUrl = useRelayedUrl();
  const { id, picture_count: count } = playlist;
  const details = useSpokenContentCount(id);
  // The return has to stay below the hooks: React needs the same hooks in each render, also when
  // the count goes from 0 to 1 and the card appears.
  if (!count) return null;
  const name = t('playlists.favorites');
  return (
    <CoverCard
      name={name}
      details={details}
      withBackground
      cover={<ImageThumbnail id={id} createUrlParameter={relayedUrl} />}
      badge={<PlaylistBadge id={id} />}
      onPress={() => push('PlaylistContent', { playlistId: id })}
    >
      <PlaylistTitle iconName="like" title={name} />
      <PlaylistContentCount id={id} {...countColors(true)} style={thumbnailStyles.contentDescription} />
    </CoverCard>
  );
}
