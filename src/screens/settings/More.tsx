import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { useTextsVersion } from '@/components/shownState';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import i18n from '@/i18n/i18n';
import { KitAvatar } from '@/kit/display/KitAvatar';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { RefreshControl } from '@/kit/refresh/RefreshControl';
import { color } from '@/kit/theme/colorPalette';
import { deviceInfo } from '@/platform/deviceInfo';
import type { RootState } from '@/state/rootState';
import { selectAvatar } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { type MoreRow, useMoreRows } from './useMoreRows';
import { useSignOutSheet } from './useSignOutSheet';

function Person() {
  const { firstName, lastName, username } = useSelector((state: RootState) => state.user);
  const uri = useSelector(selectAvatar).source?.uri;
  return (
    <View style={styles.person}>
      <KitAvatar
        firstName={firstName}
        lastName={lastName}
        source={uri ? { uri } : null}
        style={styles.avatar}
      />
      <View style={styles.fill}>
        <NText text={`${firstName ?? ''} ${lastName ?? ''}`} typeScale="heading4" />
        <NText text={username} typeScale="bodySmall" color="neutralLight" numberOfLines={1} />
      </View>
    </View>
  );
}

function Row({ tl, icon, ...press }: MoreRow) {
  return (
    <GuardedButton testID={`more-${tl}`} {...press} style={styles.row}>
      <LumoraIcon name={icon} size={24} color="neutralBase" />
      <NText tl={tl} typeScale="bodyLg" style={styles.fill} />
      <LumoraIcon name="arrow-right-thick-small" size={16} color="neutralLight" />
    </GuardedButton>
  );
}

function Version() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <GuardedButton onPress={() => setIsOpen(!isOpen)} style={styles.version}>
      <NText
        text={`${i18n.t('common.version')} ${deviceInfo.appVersion}`}
        typeScale="bodyxs"
        color="neutralLight"
      />
      {isOpen && <NText text={deviceInfo.buildNumber} typeScale="bodyxs" color="neutralLight" />}
    </GuardedButton>
  );
}

/** Who is signed in, and the way to everything about the account, the service and its rules. */
export function More() {
  useTextsVersion();
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const groups = useMoreRows();
  const askToSignOut = useSignOutSheet();
  const isLoading = useSelector(selectAvatar).meta?.loading === true;
  const refresh = useCallback(() => {
    dispatch({ type: types.GET_USER_PROFILE });
    dispatch({ type: types.GET_SYSTEM_CUTOFF });
  }, [dispatch]);
  useFocusEffect(refresh);

  function pull() {
    refresh();
    dispatch({ type: types.GET_AVATAR });
  }
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={pull} />}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + 16 }]}
    >
      <Person />
      {groups.map(({ titleTl, rows }, index) => (
        <Fragment key={titleTl ?? 'account'}>
          {index > 0 && <View style={styles.divider} />}
          {titleTl && (
            <NText tl={titleTl} typeScale="heading4Lg" accessibilityRole="header" style={styles.title} />
          )}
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
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: { paddingBottom: 40 },
  fill: { flex: 1 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, paddingHorizontal: 16 },
  divider: { height: 1, marginVertical: 12, marginHorizontal: 16, backgroundColor: color.grey200 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  signOut: { minHeight: 48, marginTop: 16, alignItems: 'center', justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
  version: { alignItems: 'center', gap: 4, paddingVertical: 8 },
});
