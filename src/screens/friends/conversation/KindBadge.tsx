/*
 * Draws a round badge whose glyph and colour follow from the kind of an activity.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FriendActivity } from '@/core/records/friendRecords';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';

interface KindBadgeProps {
  activity: FriendActivity;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The first field that is set wins, in the order that the bubble uses too. With none of them there
 * is no look at all.
 */
function lookOf({ connectionEvent, mediaExchange, comment }: FriendActivity) {
  if (connectionEvent) return { glyph: 'checkbox-circle-o', backgroundColor: color.green } as const;
  if (mediaExchange) return { glyph: 'photo', backgroundColor: color.blue } as const;
  return comment && ({ glyph: 'chat', backgroundColor: color.orange } as const);
}

/** Tells a friendship event, photos and a comment apart at a glance. */
export function KindBadge({ activity, size, style }: KindBadgeProps) {
  // Without a look the circle keeps its size but has neither glyph nor colour, so the row's layout
  // holds. The glyph takes two thirds of the circle: 16 in a badge of 24.
  const { glyph, backgroundColor } = lookOf(activity) ?? {};
  return (
    <View
      style={[styles.badge, { width: size, height: size, borderRadius: size / 2, backgroundColor }, style]}
    >
      {glyph && <LumoraIcon name={glyph} testID={glyph} size={size / 1.5} color="white" />}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
