/*
 * Shows a sender's address and a button that sends a friend request to it. Pressing the button
 * returns to the Friends screen at once and leaves the request running; when it succeeds, the
 * senders are requested again so that their friendship flags in the store are brought up to date.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { throttleWrapper } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { color, transparentize } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useAppDispatch } from '@/state/useAppDispatch';

/**
 * The friend request here concerns no playlist, but its payload still carries a playlistId, so
 * this value fills the place.
 */
const NO_PLAYLIST = -1;
/**
 * The wrapping happens once, at module level. Done during render it would yield a new component
 * type each time, and the button would remount and lose its throttling.
 */
const OnceButton = throttleWrapper(KitButton);

/** Asks a sender to be a friend. */
export function EmailRequestsAddFriend() {
  const { email = '', mobileLegibilityDisabled } = useRouteParams<'EmailRequestsAddFriend'>();
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const { returnTo } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const textStyle = mobileLegibilityDisabled ? 'subhead' : 'body';
  // The German words would not fit.
  const buttonStyle = !mobileLegibilityDisabled && i18n.locale === 'de' ? 'caption1' : textStyle;

  function send() {
    // The screen is left before the request goes out, so nothing here depends on the outcome, and
    // resolve uses only dispatch, which works without the screen.
    returnTo('Friends');
    const resolve = () => dispatch({ type: types.GET_EMAIL_SHIELD_SENDERS });
    // The address serves both as the key to find the person by and as the name, since the route
    // brings no other name.
    dispatch({
      type: types.ADD_FRIEND,
      payload: { lookupKey: email, playlistId: NO_PLAYLIST, friendName: email, resolve },
    });
  }
  return (
    <View style={styles.page}>
      <View style={styles.field}>
        <KitText textStyle={textStyle}>{t('users.email')}</KitText>
        <KitText textStyle={textStyle} color="black">
          {email}
        </KitText>
      </View>
      <View style={[styles.strip, { paddingBottom: bottom + 16 }]}>
        <OnceButton testID="SendFriendRequest" onPress={send} style={styles.button}>
          <KitButton.Text textStyle={buttonStyle}>{t('friends.sendFriendRequest')}</KitButton.Text>
        </OnceButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  field: { flex: 1, gap: 6, padding: 24 },
  strip: {
    alignItems: 'center',
    paddingTop: 16,
    backgroundColor: color.white,
    boxShadow: `0 -2px 8px ${transparentize(color.mistBlue05, 85)}`,
  },
  button: { width: '80%' },
});
