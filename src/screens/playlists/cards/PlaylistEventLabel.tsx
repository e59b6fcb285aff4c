import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NText } from '@/components/text/NText';
import { SHOW_EVENT_ID } from '@/core/actionTypes';
import { color } from '@/kit/theme/colorPalette';
import { useAppDispatch } from '@/state/hooks';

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
  useEffect(() => {
    dispatch({ type: SHOW_EVENT_ID, payload: { eventId } });
  }, [dispatch, eventId]);
  return (
    <View style={[styles.box, { backgroundColor: backgrounds.get(styleType) ?? color.green700 }]}>
      <NText
        typeScale="bodyxss"
        color="white"
        numberOfLines={1}
        {...(label ? { text: label } : { tl: 'events.eventPlaylist' })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    marginTop: 2,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
  },
});
