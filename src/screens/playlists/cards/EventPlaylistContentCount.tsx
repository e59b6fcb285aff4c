/*
 * Shows the photos, the videos and, if there is one, the date of an event's album in a single row.
 * It prefers to count the loaded slides and falls back on the stored total.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconCount, type IconCountProps } from '@/screens/playlists/shared/IconCount';
import type { RootState } from '@/state/rootState';
import { selectPlaylistContent, selectPlaylistContentCount } from '@/state/selectors';

interface EventPlaylistContentCountProps extends Omit<IconCountProps, 'count' | 'iconName'> {
  /** Of the playlist. */
  id: number;
  /** When the event opens or ends, in words. */
  eventDate?: string | undefined;
}

/** The photos, the videos and the date of an event's album. */
export function EventPlaylistContentCount(props: EventPlaylistContentCountProps) {
  const { id, eventDate, style, ...look } = props;
  const count = useSelector((state: RootState) => selectPlaylistContentCount(state)[id]) ?? 0;
  const slides = useSelector((state: RootState) => selectPlaylistContent(state)[id]?.slides);
  // Whatever is not a photo counts as a video. Of 5 slides with 2 such items the row shows 3 and
  // 2; before slides are loaded, a stored total of 5 shows as 5 photos and 0 videos.
  const videos = slides?.filter(({ mediaType }) => mediaType !== 'photo').length ?? 0;
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      <IconCount {...look} iconName="photo-small" count={slides ? slides.length - videos : count} />
      <IconCount {...look} iconName="video" count={videos} />
      {!!eventDate && <IconCount {...look} iconName="clock" count={eventDate} />}
    </View>
  );
}
