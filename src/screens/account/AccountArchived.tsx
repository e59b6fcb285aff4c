import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import unarchiveAnimation from '@/assets/animations/unarchive.json';
import { ButtonCTA } from '@/components/buttons/ButtonCTA';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { NText } from '@/components/text/NText';
import { useNewHeading } from '@/components/useFrontAnnouncement';
import * as types from '@/core/actionTypes';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { VectorAnimation } from '@/kit/animation/VectorAnimation';
import { color } from '@/kit/theme/colorPalette';
import { useTermsCheck } from '@/listeners/useTermsCheck';
import { useAppNavigation } from '@/navigation/navigation';
import { FONT_FAMILY_BODY_BOLD } from '@/platform/appConfig';
import { appState } from '@/platform/appState';
import { screenWidth } from '@/platform/screenSize';
import { useToast } from '@/state/notifications/toastHooks';
import type { RootState } from '@/state/rootState';
import { selectUserEmail } from '@/state/selectors';
import { useAppDispatch } from '@/state/useAppDispatch';
import { useSignOutOnLeaving } from './useSignOutOnLeaving';

const POLL_INTERVAL = 5000;

const texts: Record<string, { title: TextKey; description: TextKey } | undefined> = {
  archived: { title: 'users.accountArchived', description: 'users.accountArchiveDescription' },
  archiving: { title: 'users.accountArchiving', description: 'users.accountArchivingDescription' },
  unarchiving: { title: 'users.accountUnarchiving', description: 'users.yourAccountUnarchiving' },
};

const bold = { style: { fontFamily: FONT_FAMILY_BODY_BOLD } };
const underlined = { textDecorationLine: 'underline' } as const;

/** Follows the account's state: whenever the application comes to the front, and steadily while it is being archived. */
function useArchiveStatus() {
  const dispatch = useAppDispatch();
  const status = useSelector((state: RootState) => state.user.archiveStatus);
  useEffect(() => {
    const ask = () => dispatch({ type: types.GET_ACCOUNT_ARCHIVE_STATUS });
    ask();
    return appState.subscribe(current => current === 'active' && ask());
  }, [dispatch]);
  useEffect(() => {
    if (status !== 'archiving') return;
    const ask = () => dispatch({ type: types.GET_ACCOUNT_ARCHIVE_STATUS, joins: true });
    const timer = setInterval(ask, POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [status, dispatch]);
  return status;
}

function UnarchivingGround() {
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = withTiming(1, { duration: 600 });
  }, [opacity]);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, useAnimatedStyle(() => ({ opacity: opacity.value }))]}>
      <LinearGradient
        colors={['#09819C', '#24A7C5']}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={styles.fill}
      />
    </Animated.View>
  );
}

function UnarchiveButton({ isArchiving }: { isArchiving: boolean }) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const { navigate } = useAppNavigation();
  const [isLoading, setIsLoading] = useState(false);
  function unarchive() {
    if (isLoading) return;
    setIsLoading(true);
    const resolve = () => setIsLoading(false);
    function reject(reason?: unknown) {
      setIsLoading(false);
      const { errorMessage: text } = (reason ?? {}) as { errorMessage?: string };
      toast.fail(text);
    }
    dispatch({ type: types.UNARCHIVE_ACCOUNT, payload: { resolve, reject } });
  }
  const explain = () =>
    isLoading ||
    navigate('Dialog', {
      descriptionTl: 'users.accountArchivingTryLater',
      buttons: [{ tl: 'common.ok' }],
      cancelButtonIndex: 0,
    });
  return (
    <ButtonCTA
      type="extended-fab"
      tl="users.unarchiveAccount"
      testID="unarchive"
      disabled={isArchiving}
      loading={isLoading}
      checkConnection
      onPress={unarchive}
      onPressDisabled={explain}
    />
  );
}

/** All that an archived account gets to see, with the way back to an active one. */
export function AccountArchived() {
  const t = useTranslate();
  const { navigate, returnTo } = useAppNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const email = useSelector(selectUserEmail);
  const status = useArchiveStatus();
  const firstFrame = useSharedValue(0);
  useTermsCheck();
  useSignOutOnLeaving();

  const isUnarchiving = status === 'unarchiving';
  const shown = texts[status ?? ''];
  useNewHeading(shown ? t(shown.title) : '');
  const textColor = isUnarchiving ? 'white' : undefined;
  const toLogin = useMemo(() => ({ style: underlined, onPress: () => returnTo('Login') }), [returnTo]);
  return (
    <View style={styles.page}>
      {isUnarchiving && <UnarchivingGround />}
      <View style={[styles.header, { marginTop: top }]}>
        {!isUnarchiving && (
          <HeaderButton
            icon="arrow-left"
            size={22}
            label={t('common.goBack')}
            testID="headerBack"
            onPress={() => returnTo('Login')}
          />
        )}
      </View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <VectorAnimation
          key={String(isUnarchiving)}
          source={unarchiveAnimation}
          {...(isUnarchiving ? { loop: true } : { progress: firstFrame })}
          style={styles.picture}
        />
        <NText
          tl={shown?.title}
          typeScale="heading1"
          color={textColor ?? 'grey700'}
          align="center"
          accessibilityRole="header"
        />
        <NText
          tl={shown?.description}
          tp={{ email }}
          linkTextParams={bold}
          color={textColor}
          align="center"
        />
        <View style={styles.actions}>
          {isUnarchiving ? (
            <NText tl="users.anotherAccountLogin" linkTextParams={toLogin} color="white" align="center" />
          ) : (
            <UnarchiveButton isArchiving={status === 'archiving'} />
          )}
          <NText
            tl="users.termsOfService"
            accessibilityRole="link"
            onPress={() => navigate('TermsAndConditions')}
            color={textColor ?? 'teal700'}
            align="center"
            style={isUnarchiving && underlined}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const side = Math.min(screenWidth / 2, 240);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  fill: { flex: 1 },
  header: { height: 60, justifyContent: 'center', alignItems: 'flex-start', paddingHorizontal: 16 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 24,
    paddingTop: 24,
  },
  picture: { width: side, height: side },
  actions: { alignSelf: 'stretch', alignItems: 'center', gap: 24, marginTop: 16 },
});
