import { StyleSheet } from 'react-native';
import Animated, { FadeIn, LinearTransition } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import type { TextKey } from '@/i18n/i18n';
import type { RootState } from '@/state/rootState';
import { selectIsGiftingEnabled, selectUser } from '@/state/selectors';

const FADE_MS = 800;
const OLD_MESSAGE_DELAY_MS = 2200;

const selectFirstName = (state: RootState) => selectUser(state).firstName ?? '';

interface WelcomeTitleProps {
  titleTl?: TextKey;
}

interface WelcomeMessageProps {
  messageDelayMs?: number;
}

function WelcomeTitle({ titleTl = 'common.welcomeUser' }: WelcomeTitleProps) {
  const tp = { user: useSelector(selectFirstName) };
  return useSelector(selectIsGiftingEnabled) ? (
    <NText role="heading" typeScale="heading1" align="center" tl={titleTl} tp={tp} />
  ) : (
    <LegacyTText
      role="heading"
      textStyle="largeTitle"
      color="black"
      textAlign="center"
      tl="common.hiUser"
      tp={tp}
    />
  );
}

function WelcomeMessage({ messageDelayMs = 2500 }: WelcomeMessageProps) {
  const isNew = useSelector(selectIsGiftingEnabled);
  return (
    <Animated.View entering={FadeIn.duration(FADE_MS).delay(isNew ? messageDelayMs : OLD_MESSAGE_DELAY_MS)}>
      {isNew ? (
        <NText align="center" tl="onboarding.mobile.whatWouldYouLikeToDoNext" />
      ) : (
        <LegacyTText textStyle="body" textAlign="center" tl="onboarding.mobile.whatWouldYouLikeToDo" />
      )}
    </Animated.View>
  );
}

/** Greets the user, then asks; it glides up when the choices take their room. The older look has fixed words and times. */
export function WelcomeHeader({ titleTl, messageDelayMs }: WelcomeTitleProps & WelcomeMessageProps) {
  return (
    <Animated.View layout={LinearTransition.duration(FADE_MS)} style={styles.header}>
      <WelcomeTitle titleTl={titleTl} />
      <WelcomeMessage messageDelayMs={messageDelayMs} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ header: { margin: 24, marginBottom: 16, gap: 12 } });
