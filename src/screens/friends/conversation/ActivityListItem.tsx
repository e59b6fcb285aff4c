/*
 * Renders one activity of a conversation as a bubble with a time line and a badge for its kind.
 * The activity's own fields decide the content: a connection event becomes text, a media exchange
 * a row of tiles, a comment a tile with words. Presses go up through onMediaItemPress, from a
 * single tile with its index or from a whole comment row without one.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { splitName } from '@/components/avatar/splitName';
import type { FriendActivity } from '@/core/records/friendRecords';
import { activityMessage, isOutgoingActivity } from '@/i18n/activityMessage';
import { timeFromNow } from '@/i18n/timeFromNow';
import { useTranslate } from '@/i18n/useTranslate';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { KindBadge } from './KindBadge';
import { dimWhilePressed, MediaRow, PressableOnce } from './MediaRow';
import { MediaTile } from './MediaTile';
import { orientationOf } from './viewerParams';

export interface ActivityListItemProps {
  activity: FriendActivity;
  fullName: string | undefined;
  avatarUrl: string | undefined;
  languageCode: string;
  largeText: boolean;
  /**
   * The index is the position in the exchange's photos; a press on a comment leaves it out.
   */
  onMediaItemPress: (activity: FriendActivity, index?: number) => void;
}

/**
 * The first field that is set wins, in the same order as in KindBadge, so bubble and badge agree
 * on the kind. An activity with none of the three leaves the bubble empty.
 */
function BubbleContent({ activity, largeText, onMediaItemPress }: ActivityListItemProps) {
  const { connectionEvent, mediaExchange, comment } = activity;
  const words = { textStyle: largeText ? 'body' : 'subhead', color: 'black', isSensitive: true } as const;
  if (connectionEvent) return <KitText {...words}>{activityMessage(activity)}</KitText>;
  if (mediaExchange) {
    return (
      <MediaRow content={mediaExchange.content} onOpenMedia={index => onMediaItemPress(activity, index)} />
    );
  }
  if (!comment) return null;
  // The default keeps the tile's name a string, which MediaTile needs for its endsWith check. When
  // the first photo's key contains DELETED, the words are left out and the broken tile stands
  // alone.
  const { s3key = '', photoUrl, content } = comment;
  return (
    <View style={styles.comment}>
      <MediaTile name={s3key} url={photoUrl} orientation={orientationOf(content, s3key)} />
      {!content?.photos?.[0]?.includes('DELETED') && (
        <KitText {...words} numberOfLines={2} style={styles.shrinking}>
          {activityMessage(activity)}
        </KitText>
      )}
    </View>
  );
}

function NewMessagesLine({ largeText }: { largeText: boolean }) {
  const t = useTranslate();
  return (
    <View style={styles.divider}>
      <View style={styles.line} />
      <KitText textStyle={largeText ? 'callout' : 'caption2'} color="grey04">
        {t('friends.NewMessages')}
      </KitText>
      <View style={styles.line} />
    </View>
  );
}

/** One entry of a conversation: the friend's at the left, the user's at the right. */
export const ActivityListItem = memo(function ActivityListItem(props: ActivityListItemProps) {
  const t = useTranslate();
  const { activity, fullName, avatarUrl, languageCode, largeText, onMediaItemPress } = props;
  const isOutgoing = isOutgoingActivity(activity);
  const time = timeFromNow(activity.timestamp ?? 0, languageCode);
  // Follows the order in BubbleContent: a connection event is shown as text even if an exchange is
  // present, so it keeps the padding and margin of a text bubble.
  const hasTiles = !activity.connectionEvent && !!activity.mediaExchange;

  // Built once and placed below either inside a button or bare. The friend's side carries an
  // avatar with a small badge on it, the user's side just a larger badge after the bubble.
  const row = (
    <View style={styles.row}>
      {!isOutgoing && (
        <View aria-hidden style={styles.avatar}>
          <MemberAvatar {...splitName(fullName)} source={{ uri: avatarUrl }} />
          <KindBadge activity={activity} size={16} style={styles.onAvatar} />
        </View>
      )}
      <View style={[styles.column, isOutgoing && styles.atRight]}>
        <KitText textStyle={largeText ? 'footnote' : 'description'} color="grey03" numberOfLines={1}>
          {isOutgoing ? `${t('common.meAsAuthor')} · ${time}` : time}
        </KitText>
        <View
          style={[styles.bubble, isOutgoing ? styles.outgoing : styles.incoming, hasTiles && styles.tiled]}
        >
          <BubbleContent {...props} />
        </View>
      </View>
      {isOutgoing && <KindBadge activity={activity} size={24} />}
    </View>
  );
  // Only a row with a comment is pressable as a whole. The tiles of an exchange are buttons of
  // their own, and a connection event alone has nothing to open.
  return (
    <View>
      {activity.newMessage && <NewMessagesLine largeText={largeText} />}
      {activity.comment ? (
        <PressableOnce
          accessibilityRole="button"
          onPress={() => onMediaItemPress(activity)}
          style={dimWhilePressed}
        >
          {row}
        </PressableOnce>
      ) : (
        row
      )}
    </View>
  );
});

/**
 * In the bubble's style list tiled comes last, so its zero margins beat the 35 of incoming and
 * outgoing. In a list as wide as a 390 window, four tiles need 4 × (65 + 6) = 284; an outgoing row
 * leaves 390 − 24 − 8 − 24 = 334, less 18 of padding 316. With the margin of 35 it would be 281,
 * and the fourth tile would wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  avatar: { width: 36, height: 36 },
  onAvatar: { position: 'absolute', right: -2, bottom: -2 },
  column: { flex: 1, alignItems: 'flex-start', gap: 4 },
  atRight: { alignItems: 'flex-end' },
  bubble: { padding: 12, borderRadius: 8 },
  incoming: { marginRight: 35, backgroundColor: color.grey01 },
  outgoing: { marginLeft: 35, backgroundColor: color.mistBlue02 },
  // The tiles bring a margin of their own, and four of them need the whole width.
  tiled: { padding: 9, marginLeft: 0, marginRight: 0 },
  comment: { flexDirection: 'row', alignItems: 'center', gap: 8, margin: -3 },
  shrinking: { flexShrink: 1 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 12 },
  line: { flex: 1, height: 1, backgroundColor: color.mistBlue03 },
});
