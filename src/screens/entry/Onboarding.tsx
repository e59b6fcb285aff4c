/*
 * Lays the controls of the welcome screens over a full-screen pager: back and skip at the top,
 * page dots and the two ways out at the bottom. The current page is held here, because both a
 * swipe in the pager and a press on a dot change it. Skip, login and sign-up all go through
 * leaveFor, which marks the first start as done before the navigation begins; the back button does
 * not.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import i18n, { type TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { SafeAreaViewFixed } from '@/kit/screenFrame/SafeAreaViewFixed';
import { StatusBar } from '@/kit/screenFrame/StatusBar';
import { KitText } from '@/kit/text/KitText';
import { useAppNavigation } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routeParams';
import { markStarted } from './firstStart';
import { useStartAt } from './useStartAt';
import { WelcomePager, welcomePages } from './WelcomePager';

/**
 * The name serves as test identifier and also picks the look: SignUp is the filled main button,
 * Login the outlined one.
 */
function LeaveButton({ name, tl, onPress }: { name: 'SignUp' | 'Login'; tl: TextKey; onPress: () => void }) {
  const t = useTranslate();
  const isMain = name === 'SignUp';
  return (
    <GuardedButton
      testID={name}
      throttleTime={800}
      onPress={onPress}
      style={[styles.button, isMain ? styles.main : styles.other]}
    >
      <KitText
        textStyle="headlineBold"
        color={isMain ? 'teal900' : 'white'}
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.label}
      >
        {t(tl).toLocaleUpperCase(i18n.locale)}
      </KitText>
    </GuardedButton>
  );
}

/** What the service is about, before anybody has signed in on this phone. */
export function Onboarding() {
  const t = useTranslate();
  const { goBack } = useAppNavigation();
  const startAt = useStartAt();
  const [page, setPage] = useState(0);

  // The mark is written first so that a later start does not count as the first. markStarted
  // swallows its own failures, so a storage error cannot keep the user here. Sign-up passes two
  // routes, Login and then SignUpUserInfo, while login and skip pass Login alone.
  async function leaveFor(...names: RouteName[]) {
    await markStarted();
    startAt(...names);
  }
  const signIn = () => leaveFor('Login');

  return (
    <View style={styles.page}>
      <StatusBar translucent backgroundColor="#00000000" barStyle="light-content" />
      <WelcomePager page={page} onChange={setPage} />
      <SafeAreaViewFixed edges={['top', 'left', 'right']} style={styles.top}>
        <View style={styles.topRow}>
          <GuardedButton
            aria-label={t('common.goBack')}
            testID="back"
            hitSlop={6}
            onPress={goBack}
            style={styles.back}
          >
            <LumoraIcon name="arrow-left-thick" size={20} color="white" style={styles.arrow} />
          </GuardedButton>
          <GuardedButton testID="skip" hitSlop={6} onPress={signIn} style={styles.skip}>
            <KitText color="white">{t('common.Skip')}</KitText>
          </GuardedButton>
        </View>
      </SafeAreaViewFixed>
      <SafeAreaViewFixed edges={['bottom', 'left', 'right']} style={styles.bottom}>
        <View role="tablist" style={styles.dots}>
          <View style={styles.dotsGround} />
          {welcomePages.map(({ title }, index) => (
            <Pressable
              key={title}
              role="tab"
              aria-label={t(title)}
              aria-selected={index === page}
              onPress={() => setPage(index)}
              style={styles.dotArea}
            >
              <View style={[styles.dot, index !== page && styles.otherDot]} />
            </Pressable>
          ))}
        </View>
        <View style={styles.buttons}>
          <LeaveButton name="SignUp" tl="users.signUp" onPress={() => leaveFor('Login', 'SignUpUserInfo')} />
          <LeaveButton name="Login" tl="users.login" onPress={signIn} />
        </View>
      </SafeAreaViewFixed>
    </View>
  );
}

/**
 * The top and bottom bars lie over the pager. Their box-none lets touches between the buttons fall
 * through, so a swipe that starts there still turns the page; without it the bars would swallow
 * the gesture. A dot is 8 points wide, but its padding makes the pressable area 12 wide and 32
 * high. The ground behind the dots is inset by 7 above and below, which leaves 18 points, and with
 * a radius of 9 its ends are fully round. The label takes the full width so that
 * adjustsFontSizeToFit has a fixed width to shrink a long translation into.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0E3F4C' },
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  topRow: {
    margin: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  back: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000080',
  },
  arrow: { transform: [{ scaleY: 0.85 }] },
  skip: { minHeight: 38, justifyContent: 'center', paddingHorizontal: 4 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  dots: { flexDirection: 'row', alignSelf: 'center', paddingHorizontal: 6 },
  // On a small phone the dots lie over the bright parts of the pictures.
  dotsGround: {
    position: 'absolute',
    top: 7,
    bottom: 7,
    left: 0,
    right: 0,
    borderRadius: 9,
    backgroundColor: '#0E3F4C80',
  },
  dotArea: { paddingVertical: 12, paddingHorizontal: 2 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: 'white',
  },
  otherDot: { opacity: 0.6 },
  buttons: { flexDirection: 'row', gap: 4, marginTop: 13, marginBottom: 14, marginHorizontal: 18 },
  button: {
    flex: 1,
    minHeight: 48,
    borderRadius: 4,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  main: { backgroundColor: 'white' },
  other: { backgroundColor: '#0E3F4CB3', borderWidth: 1, borderColor: 'white' },
  label: { width: '100%', fontSize: 16 },
});
