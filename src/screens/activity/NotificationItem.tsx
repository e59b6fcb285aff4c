import { memo, useContext, useMemo } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { TimeIntervalContext } from '@/components/clock/TimeInterval';
import { Image } from '@/components/image/Image';
import { NText } from '@/components/text/NText';
import type { ActivityFeedItem } from '@/core/records/activityRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { selectSeenNotification } from '@/state/activity/activitySelectors';
import type { RootState } from '@/state/rootState';
import { convertToTimeTag } from './convertToTimeTag';
import { feedRowStyles, THUMBNAIL_SIDE } from './feedRowStyles';
import { sentencePieces } from './sentencePieces';

interface NotificationItemProps {
  item: ActivityFeedItem;
  onPressItem: (item: ActivityFeedItem, seen: boolean) => void;
}

const withoutPicture = new Set(['digital-succession-transfer-complete', 'shared-frame-playlist']);

const seenLook = { style: { backgroundColor: color.white }, underlayColor: color.mistBlue02 };
const unseenLook = { style: { backgroundColor: color.mistBlue02 }, underlayColor: color.mistBlue03 };

/** Lets a long address wrap between its two parts, not within a word. */
const BREAK_AFTER_AT = '@\u200b';

/** One row of the feed: who, what, when, and a picture of it. */
export const NotificationItem = memo(function NotificationItem({ item, onPressItem }: NotificationItemProps) {
  const { notificationId, timestamp } = item;
  const t = useTranslate();
  const seen = useSelector(
    (state: RootState) => selectSeenNotification(state)[notificationId] === true || !!item.seen,
  );
  if (!notificationId) return null;
  return (
    <GuardedButton
      id="NotificationItem"
      testID="feedRow"
      throttleTime={1200}
      buttonComponent={TouchableHighlight}
      activeOpacity={1}
      {...(seen ? seenLook : unseenLook)}
      onPress={() => onPressItem(item, seen)}
    >
      <View style={feedRowStyles.row}>
        <Actor item={item} />
        <NText typeScale="bodySmall" color={seen ? 'grey04' : 'black'} style={feedRowStyles.sentence}>
          {sentencePieces(t, item).map(({ text, isBold }, index) =>
            isBold ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence never change places
              <Text key={index} style={styles.bold}>
                {text.replace('@', BREAK_AFTER_AT)}
              </Text>
            ) : (
              text
            ),
          )}
          <TimeText timestamp={timestamp} />
        </NText>
        <Thumbnail item={item} />
      </View>
    </GuardedButton>
  );
});

function TimeText({ timestamp }: { timestamp: number }) {
  const t = useTranslate();
  // Each tick renders the tag again.
  useContext(TimeIntervalContext);
  // A day must not wrap apart from its month.
  const tag = convertToTimeTag(t, timestamp).replaceAll(' ', '\u00a0');
  return <Text style={styles.time}>{`  ${tag}`}</Text>;
}

const Actor = memo(function Actor({ item: { avatar, data } }: { item: ActivityFeedItem }) {
  const [firstName, lastName] = (data?.actorName ?? '').trim().split(/\s+/);
  const source = avatar?.url ? { uri: avatar.url } : undefined;
  return (
    <KitAvatar aria-hidden size="small" {...{ firstName, lastName, source }} style={feedRowStyles.avatar} />
  );
});

const Thumbnail = memo(function Thumbnail({ item: { type, data } }: { item: ActivityFeedItem }) {
  const uri = data?.s3link;
  const source = useMemo(() => ({ uri }), [uri]);
  if (withoutPicture.has(type)) return <View style={feedRowStyles.thumbnail} />;
  return (
    <View aria-hidden style={[feedRowStyles.thumbnail, styles.ground]}>
      {uri ? (
        <Image
          source={source}
          width={THUMBNAIL_SIDE}
          height={THUMBNAIL_SIDE}
          orientation={data?.orientation}
          isDisplayBroken
        />
      ) : (
        <LumoraIcon name="photo-broken" size={26} color="mistBlue04" />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bold: { fontFamily: FONT_FAMILY_BODY_BOLD },
  time: { fontSize: 12, color: color.grey04 },
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: color.mistBlue03 },
});
