/*
 * Shows a button with the comment count of one item, read from the store by its md5. An unseen
 * comment by the friend makes the button swell and settle once, and the same timer marks the
 * comment as seen. Both wait until the count is above zero.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
} from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { seenFriendComment } from '@/core/notifications/badgeDocuments';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { Text } from '@/kit/text/Text';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { markSeen } from '@/platform/graphqlClient';
import type { RootState } from '@/state/rootState';
import { contentViewerStyles } from '../shared/contentViewerStyles';

/**
 * Leaving the item within this time cancels both the bounce and the marking, so the comment still
 * counts as unseen.
 */
const BOUNCE_DELAY_MS = 50;
const MOST_COUNTED = 99;
/**
 * A damping ratio below 1 lets the spring overshoot a little before it rests.
 */
const spring = { duration: 250, dampingRatio: 0.6 };

/** The number of comments on an item; it bounces when the friend has written something new. */
export function CommentIcon({ md5, onPress }: { md5: string; onPress: () => void }) {
  const t = useTranslate();
  const count = useSelector(
    (state: RootState) => state.friendActivities.mediaViewer.commentLengthList?.[md5] ?? 0,
  );
  const isUnseen = useSelector((state: RootState) => !!state.badges.unseenFriendComment?.includes(md5));
  const scale = useSharedValue(1);

  useEffect(() => {
    // The badge can arrive before the count does; the effect runs again when either changes.
    if (!isUnseen || count === 0) return;
    const timer = setTimeout(() => {
      // Grows to one and a half times the size and then returns to 1, the resting scale.
      scale.value = withSequence(withSpring(1.5, spring), withSpring(1, spring));
      markSeen(seenFriendComment(md5));
    }, BOUNCE_DELAY_MS);
    // Also runs when the md5 changes, so a timer for the previous item can't fire on this one.
    return () => clearTimeout(timer);
  }, [isUnseen, count, md5, scale]);

  const bounce = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  // 99 is shown as 99, and 100 as 99+. The accessibility label reads out the same shortened text.
  const shown = count > MOST_COUNTED ? `${MOST_COUNTED}+` : String(count);
  return (
    <GuardedButton
      accessibilityLabel={`${t('contents.comment')}, ${shown}`}
      testID="btnComment"
      onPress={onPress}
    >
      <Animated.View style={[styles.button, bounce]}>
        <LumoraIcon name="chat" size={24} color="white" testID="chat" style={contentViewerStyles.shadow} />
        <Text allowFontScaling={false} style={[styles.count, contentViewerStyles.shadow]}>
          {shown}
        </Text>
      </Animated.View>
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 15 },
  count: { fontFamily: FONT_FAMILY_BODY, fontSize: 17, color: color.white },
});
