/*
 * Draws the person, the groups of rows, the sign-out button and the version text in one scrolling
 * page. The rows come ready from useMoreRows, each with its own press handler, so this code lays
 * them out without knowing where they lead. Data is requested by dispatching actions and read back
 * through selectors: on each focus for the profile, cutoff and transfer details, and on a pull for
 * the profile, cutoff and avatar.
 */
import { HeaderShownContext } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useContext, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { LineDivider } from '@/components/settings/LineDivider';
import { Separator } from '@/components/settings/Separator';
import { RowArrow } from '@/components/settings/SettingLink';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { fullNameOf } from '@/core/fullNameOf';
import { useTranslate } from '@/i18n/useTranslate';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import type { RootState } from '@/state/rootState';
import { selectAvatar } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useSignOutSheet } from '../useSignOutSheet';
import { buildLines, rightsNotice, versionText } from '../versionTexts';
import { type MoreRow, useMoreRows } from './useMoreRows';

function Person() {
  const { firstName, lastName, username } = useSelector((state: RootState) => state.user);
  // The address is taken out by itself, and KitAvatar gets a null source when it is missing or
  // empty, with the names passed in either case.
  const uri = useSelector(selectAvatar).source?.uri;
  const { navigate } = useAppNavigation();
  return (
    <GuardedButton onPress={() => navigate('AccountSettings')} style={styles.person}>
      <KitAvatar
        firstName={firstName}
        lastName={lastName}
        source={uri ? { uri } : null}
        style={styles.avatar}
      />
      <View style={styles.fill}>
        <NText text={fullNameOf({ firstName, lastName })} typeScale="heading4" />
        <NText
          text={username}
          typeScale="bodySmall"
          color="neutralLight"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
        />
      </View>
    </GuardedButton>
  );
}

/**
 * The rest of the row, its onPress, is spread onto the button. A string icon is drawn as a named
 * glyph with the common size and colour, while an element is drawn as it is and must bring its
 * own. The test ID follows from the text key, as in 'more-common.tips'.
 */
function Row({ tl, icon, ...press }: MoreRow) {
  return (
    <GuardedButton testID={`more-${tl}`} {...press} style={styles.row}>
      {typeof icon === 'string' ? <LumoraIcon name={icon} size={24} color="neutralBase" /> : icon}
      <NText tl={tl} typeScale="bodyLg" style={styles.fill} />
      <RowArrow />
    </GuardedButton>
  );
}

/**
 * A press toggles the build lines between the version and the rights notice.
 */
function Version() {
  const t = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  // Each line serves as its own React key below, so no two lines may have the same text. The
  // function given to buildLines returns the branch unchanged.
  const lines = [versionText(t), ...(isOpen ? buildLines(branch => branch) : []), rightsNotice(t)];
  return (
    <GuardedButton aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.version}>
      {lines.map(line => (
        <NText key={line} text={line} typeScale="bodyxs" color="neutralLight" align="center" />
      ))}
    </GuardedButton>
  );
}

/** Who is signed in, and the way to everything about the account, the service and its rules. */
export function More() {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  // A header shown above the screen already takes up the top inset, so adding it again would leave
  // a gap. Without a header the page pads itself, for example by 47 when the inset is 47.
  const top = useContext(HeaderShownContext) ? 0 : insets.top;
  // The group without a title gets the key 'account' and neither divider nor heading. A second
  // untitled group would repeat that key.
  const groups = useMoreRows();
  const askToSignOut = useSignOutSheet();
  // The refresh spinner follows the avatar request alone, not the profile or the cutoff. Missing
  // meta counts as not loading.
  const isLoading = useSelector(selectAvatar).meta?.loading === true;
  // The callback is memoised because the focus effect below depends on it.
  const getUserData = useCallback(() => {
    dispatch({ type: types.GET_USER_PROFILE });
    dispatch({ type: types.GET_SYSTEM_CUTOFF });
  }, [dispatch]);
  // This runs on each focus, so coming back from another screen also refreshes the data. Without
  // useCallback the effect would run again after each render while the screen is focused, and
  // dispatch the requests again.
  useFocusEffect(
    useCallback(() => {
      getUserData();
      dispatch({ type: types.GET_TRANSFER_DETAILS });
    }, [getUserData, dispatch]),
  );

  // A pull adds the avatar, whose loading state drives the spinner, and leaves out the transfer
  // details.
  function pull() {
    getUserData();
    dispatch({ type: types.GET_AVATAR });
  }
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={pull} />}
        contentContainerStyle={styles.content}
      >
        <Person />
        {groups.map(({ titleTl, rows }) => (
          <Fragment key={titleTl ?? 'account'}>
            {titleTl && <LineDivider />}
            {titleTl && <Separator name={t(titleTl)} />}
            {rows.map(row => (
              <Row key={row.tl} {...row} />
            ))}
          </Fragment>
        ))}
        <GuardedButton testID="signOut" onPress={askToSignOut} style={styles.signOut}>
          <NText tl="users.logout" color="neutralBase" style={styles.underlined} />
        </GuardedButton>
        <Version />
      </ScrollView>
    </View>
  );
}

/**
 * The avatar's radius is half its side, 32 of 64, and the hidden overflow clips the picture to
 * that circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 40 },
  fill: { flex: 1 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingBottom: 16 },
  avatar: { width: 64, height: 64, borderRadius: 32, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, paddingVertical: 8 },
  signOut: { minHeight: 48, marginTop: 16, alignItems: 'center', justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  version: { alignItems: 'center', gap: 4, paddingVertical: 8 },
});
