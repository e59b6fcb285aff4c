/*
 * Renders one friend as a pressable row with avatar, name and the latest news. `friendStatus`
 * derives the text, the age and the unseen mark from the friend record, and the row only lays them
 * out, leaving out the parts that are empty. A press hands the whole record back to the list.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { RedDot } from '@/components/avatar/RedDot';
import { splitName } from '@/components/avatar/splitName';
import { useLargeText } from '@/components/shownState';
import type { Friend } from '@/core/records/friendRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { debounceWrapper } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { friendStatus } from './friendStatus';
import { rowStyles } from './rowStyles';

interface FriendListItemProps {
  friend: Friend;
  onPress: (friend: Friend) => void;
}

const Row = debounceWrapper(TouchableOpacity);

/**
 * The memo holds only while `friend` and `onPress` keep their identity, so the list has to pass a
 * stable callback rather than a new closure for each row.
 */
export const FriendListItem = memo(function FriendListItem({ friend, onPress }: FriendListItemProps) {
  const t = useTranslate();
  const largeText = useLargeText();
  const { fullName, avatar } = friend;
  // The clock is read during the render, so a label such as "5m" stays as it is until the row
  // renders again.
  const { text, age, isUnseen } = friendStatus(t, friend, Date.now());
  const small = { textStyle: largeText ? 'subhead' : 'footnote', color: 'grey04', numberOfLines: 1 } as const;
  // The avatar and its red dot are hidden from screen readers; the empty labelled view beside the
  // name announces the unseen news in their place.
  return (
    <Row accessibilityRole="button" onPress={() => onPress(friend)} style={rowStyles.row}>
      <View aria-hidden>
        <MemberAvatar size="default" {...splitName(fullName)} source={{ uri: avatar?.url }} />
        {isUnseen && <RedDot style={styles.badge} />}
      </View>
      <View style={rowStyles.texts}>
        <KitText textStyle={largeText ? 'headline' : 'body'} color="black" numberOfLines={1} isSensitive>
          {fullName}
        </KitText>
        {isUnseen && <View role="img" aria-label={t('friends.NewMessages')} />}
        {!!text && (
          <View style={styles.status}>
            <KitText {...small} isSensitive style={styles.message}>
              {text}
            </KitText>
            {!!age && <KitText {...small} style={styles.age}>{`\u00a0·\u00a0${age}`}</KitText>}
          </View>
        )}
      </View>
    </Row>
  );
});

const styles = StyleSheet.create({
  badge: { top: 2, right: 2, width: 12, height: 12, borderRadius: 6 },
  status: { flexDirection: 'row' },
  message: { flexShrink: 1 },
  age: { flexShrink: 0 },
});
