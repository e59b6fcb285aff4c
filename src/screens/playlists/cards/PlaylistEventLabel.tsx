/*
 * Draws the colored label of an event's status and requests the event's details when it appears.
 * The component does not read the answer itself; label and status come back to it as props from
 * the card.
 */
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { LegacyTText } from '@/components/text/LegacyTText';
import { SHOW_EVENT_ID } from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { playlistLabelStyles } from '@/screens/playlists/shared/playlistLabelStyles';
import { useAppDispatch } from '@/state/hooks';

/**
 * Only these two have a color of their own; "ongoing", an unknown status and a missing one all
 * become green.
 */
const backgrounds = new Map([
  ['pending', color.blue700],
  ['closed', color.grey700],
]);

interface PlaylistEventLabelProps {
  eventId: number;
  label?: string | undefined;
  /** Where the event stands: "pending", "ongoing" or "closed". */
  styleType?: string | undefined;
}

/** Where an event stands; it has the details loaded that say so. */
export const PlaylistEventLabel = memo(function PlaylistEventLabel(props: PlaylistEventLabelProps) {
  const { eventId, label, styleType = '' } = props;
  const dispatch = useAppDispatch();
  // Runs on mount and again for another event, not when only the label or color changes.
  useEffect(() => {
    dispatch({ type: SHOW_EVENT_ID, payload: { eventId } });
  }, [dispatch, eventId]);
  // An empty label is passed as undefined, so that it counts as no text at all.
  return (
    <View
      style={[playlistLabelStyles.box, { backgroundColor: backgrounds.get(styleType) ?? color.green700 }]}
    >
      <LegacyTText
        tl="events.eventPlaylist"
        text={label || undefined}
        color="white"
        numberOfLines={1}
        style={playlistLabelStyles.text}
      />
    </View>
  );
});
