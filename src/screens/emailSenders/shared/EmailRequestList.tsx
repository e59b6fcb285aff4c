/*
 * Shows a floating card over the album while sender requests wait: collapsed it is one button with
 * their number, opened it is a scrolling list with a closing button. The requests come from the
 * Redux store, so the card follows changes there and vanishes when none are left. Two shared
 * values from the caller drive it on the UI thread: the scroll offset slides the card upwards and
 * also collapses an open one. Whether it is open is React state, so that worklet has to hand the
 * change back to the RN runtime.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  FadeIn,
  FadeInUp,
  interpolate,
  LinearTransition,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { useIsShownFor } from '@/components/useIsShownFor';
import type { EmailSenderRequest } from '@/core/records/emailSenderRecords';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { screenHeight } from '@/platform/screenSize';
import { selectEmailRequests } from '@/state/selectors';
import { EmailRequestItem, NO_ROW } from './EmailRequestItem';

interface EmailRequestListProps {
  scroll: SharedValue<number>;
  /** The room above the first photo. */
  listHeaderHeight: SharedValue<number>;
}

const OPENING_MS = 300;
/** The card's distance from the top of the safe area: under the title, and once the title has risen. */
const [UNDER_TITLE, UNDER_BAR] = [154, 56];
/**
 * At an offset of 99 an open card stays open; on reaching 100 it collapses.
 */
const CLOSING_SCROLL = 100;

/** Floats over the e-mail album while senders wait for an answer. */
export function EmailRequestList({ scroll, listHeaderHeight }: EmailRequestListProps) {
  const { navigate } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const requests = useSelector(selectEmailRequests);
  const isShown = useIsShownFor(OPENING_MS);
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  // One value for all rows. It is held here, outside the keyed card, so a remount of the card does
  // not replace it.
  const currentIndex = useSharedValue(NO_ROW);

  useAnimatedReaction(
    () => scroll.value < CLOSING_SCROLL,
    (isNearTop, wasNearTop) => {
      // Acts on the crossing alone. On the first run wasNearTop is null, so nothing closes, and a
      // card opened while the album is already scrolled past the limit stays open. State setters
      // belong to the RN runtime, hence scheduleOnRN from this worklet.
      if (wasNearTop && !isNearTop) scheduleOnRN(setIsOpen, false);
    },
  );
  const place = useAnimatedStyle(() => {
    const way = [UNDER_TITLE, UNDER_BAR];
    // With a header of 200, offset 0 gives 154, 100 gives 105, and 200 or more gives 56. The clamp
    // also holds 154 when the list is pulled below its start.
    const shift = interpolate(scroll.value, [0, listHeaderHeight.value], way, Extrapolation.CLAMP);
    return { transform: [{ translateY: top + shift }] };
  });

  // The request's requestId travels under the route's name requestIds. Collapsing here means the
  // user finds the small card on coming back.
  function open({ senderEmail: email, requestId: requestIds }: EmailSenderRequest) {
    navigate('EmailRequestsContent', { email, requestIds });
    setIsOpen(false);
  }
  // Unlike open, this leaves the list as it is, so it is still open after the dialog.
  const remove = ({ senderEmail: email }: EmailSenderRequest) =>
    navigate('EmailRequestDeleteDialog', { email });

  const count = requests.length;
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!isShown || count === 0) return null;
  return (
    <Animated.View testID="emailRequests" style={[styles.place, place]}>
      {/* Starts afresh whenever the screen is covered or uncovered. */}
      <Animated.View key={String(isFocused)} layout={LinearTransition} style={styles.card}>
        {isOpen ? (
          <>
            <ScrollView bounces={false}>
              <NText tl="emailShield.emailRequest" role="heading" typeScale="heading5" m={14} mb={6} />
              {requests.map((item, index) => (
                <EmailRequestItem
                  key={item.senderEmail}
                  {...{ item, index, currentIndex }}
                  onPressItem={open}
                  onRemoveItem={remove}
                />
              ))}
            </ScrollView>
            <Animated.View entering={FadeIn} style={styles.closing}>
              <GuardedButton onPress={() => setIsOpen(false)} style={styles.button}>
                <NText tl="common.close" typeScale="heading5" color="blue" align="center" />
              </GuardedButton>
            </Animated.View>
          </>
        ) : (
          <GuardedButton onPress={() => setIsOpen(true)} style={styles.button}>
            <Animated.View key={count} entering={FadeInUp}>
              <NText
                tl={
                  count === 1
                    ? 'emailShield.youHaveEmailRequests.one'
                    : 'emailShield.youHaveEmailRequests.many'
                }
                tp={{ count }}
                typeScale="bodySmall"
                align="center"
              />
            </Animated.View>
          </GuardedButton>
        )}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: '5%', width: '90%', zIndex: 2 },
  card: {
    maxHeight: screenHeight * 0.75,
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: color.white,
    boxShadow: `0 2px 10px ${transparentize(color.mistBlue05, 70)}`,
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 14 },
  closing: { marginTop: 4, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.mistBlue03 },
});
