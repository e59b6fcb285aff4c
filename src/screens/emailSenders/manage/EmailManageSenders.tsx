/*
 * Shows the allowed senders and, below them, the first few blocked ones as two sections of one
 * list. The rows are read from the store; the screen asks for them on mount and again a second
 * after gaining focus, unless a refresh is still running. Pressing an allowed sender requests that
 * sender's photos and opens their screen, while unblocking goes through the question that
 * useUnblock supplies. A link to the full blocked list follows when some of it is cut off here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useDispatchRefreshControl } from '@/components/loader/useDispatchRefreshControl';
import { NoInternetBar } from '@/components/NoInternetBar';
import { useLargeText } from '@/components/shownState';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { selectAllowedSenders, selectBlockedSenders } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { AllowedSenderRow, BlockedSenderRow, keyOfSender } from './senderRows';
import { useUnblock } from './useUnblock';

/**
 * With exactly 5 blocked senders all of them show and the link stays away; with 6, five show and
 * the link appears.
 */
const BLOCKED_SHOWN = 5;
const WAIT_MS = 1000;

/** Who may e-mail photos, and the first of those who may not. */
export function EmailManageSenders() {
  const params = useRouteParams<'EmailManageSenders'>();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const allowed = useSelector(selectAllowedSenders);
  const blocked = useSelector(selectBlockedSenders);
  const { askToUnblock, unblockQuestion } = useUnblock();

  const [refreshControl, refresh] = useDispatchRefreshControl({ type: types.GET_EMAIL_SHIELD_SENDERS });
  // The focus timer calls this a second after it was set, so it has to see the refresh state of
  // that moment. An effect event reads the latest render without becoming a dependency that would
  // restart the timer.
  const refreshUnlessRunning = useEffectEvent(() => refreshControl.props.refreshing || refresh());
  // The void keeps the result of dispatch from being taken for the effect's cleanup function.
  useEffect(() => void dispatch({ type: types.GET_EMAIL_SHIELD_SENDERS }), [dispatch]);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(refreshUnlessRunning, WAIT_MS);
      // Losing focus within the second cancels the reload, so a quick visit causes no request.
      return () => clearTimeout(timer);
    }, []),
  );

  // The guarded callback takes no argument, so the address travels through this ref. It is read
  // when the callback runs, which makes the row pressed last the one that opens.
  const pressed = useRef('');
  const openPressed = useGuardedPress(
    () => {
      const email = pressed.current;
      // The next screen reads the photos from the store and does not request them itself, so this
      // has to go out along with the navigation.
      dispatch({ type: types.GET_EMAIL_SHIELD_REQUEST_DETAIL_BY_USER, payload: { email } });
      navigate('EmailManageSendersContent', { ...params, email });
    },
    { wait: WAIT_MS, restarts: true },
  );
  function openSender(email: string) {
    // The address must be in place before the guard is called, since the callback reads it.
    pressed.current = email;
    openPressed();
  }

  return (
    <View style={styles.page}>
      <SectionList
        sections={[
          { key: 'allowed', data: allowed },
          { key: 'blocked', data: blocked.slice(0, BLOCKED_SHOWN) },
        ]}
        keyExtractor={keyOfSender}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { key, data } }) =>
          key === 'blocked' && data.length > 0 ? (
            <NText
              tl="emailShield.blockedEmails"
              role="heading"
              typeScale="heading5"
              color="white"
              style={styles.strip}
            />
          ) : null
        }
        renderItem={({ item }) =>
          item.status === 'blocked' ? (
            <BlockedSenderRow sender={item} onPress={askToUnblock} checkConnection />
          ) : (
            <AllowedSenderRow sender={item} onPress={openSender} />
          )
        }
        ListFooterComponent={blocked.length > BLOCKED_SHOWN ? <ShowAllLink /> : null}
        refreshControl={refreshControl}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
      {unblockQuestion}
      <NoInternetBar />
    </View>
  );
}

/** Opens the whole list a moment after the last press. */
function ShowAllLink() {
  const navigation = useAppNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this cleanup a pending timer would outlive the link, for example when an unblocking
  // brings the list down to five.
  useEffect(() => () => clearTimeout(timer.current), []);
  function press() {
    // Each press starts the wait afresh, so several quick presses open the list once.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // The user may have moved to another screen during the wait; the check keeps a late timer
      // from pulling them away from it.
      if (navigation.isFocused()) navigation.returnTo('EmailManageSendersBlocked');
    }, WAIT_MS);
  }
  return (
    <GuardedButton onPress={press} style={styles.showAll}>
      <LegacyTText tl="emailShield.showAll" textStyle={useLargeText() ? 'headline' : 'body'} color="blue" />
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  strip: { marginTop: 16, paddingHorizontal: 16, paddingVertical: 6, backgroundColor: color.red },
  showAll: { alignItems: 'center', padding: 16 },
});
