/*
 * Draws one of the two answers to an invitation, with its look taken from a table. The parent
 * passes the answer on its way to both buttons: each then ignores presses and is veiled, but only
 * the chosen one shows a spinner.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/i18n/useTranslate';
import { KitButton } from '@/kit/button/KitButton';
import { Spinner } from '@/kit/display/Spinner';
import { useGuardedPress } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';

/**
 * The constant assertion keeps the translation keys and button types as literals, and the keys of
 * this table are the answers the props allow.
 */
const looks = {
  declining: {
    tl: 'common.decline',
    ink: color.red,
    inkDisabled: color.grey03,
    button: { testID: 'reject_playlist_invite', type: 'secondary', color: 'red', colorDisabled: color.white },
  },
  accepting: {
    tl: 'common.accept',
    ink: color.white,
    inkDisabled: color.white,
    button: { testID: 'accept_playlist_invite', type: 'primary', color: 'blue' },
  },
} as const;

interface InvitationAnswerProps {
  /**
   * Which of the two buttons this is.
   */
  answer: keyof typeof looks;
  /** The answer that is on its way. */
  busy: keyof typeof looks | undefined;
  /**
   * Changes the look to the disabled one; an answer on its way does not do that.
   */
  disabled: boolean;
  onPress: () => void;
}

/** One of the two buttons on the card of an invitation. */
export function InvitationAnswer({ answer, busy, disabled, onPress }: InvitationAnswerProps) {
  const t = useTranslate();
  const { tl, ink, inkDisabled, button } = looks[answer];
  // Guards against quick repeated presses, apart from the busy test below, which applies once the
  // parent has rendered again.
  const press = useGuardedPress(onPress, { wait: 600, restarts: true });
  // If "accepting" is busy, both buttons lose their handler and get the white veil, and only the
  // accept button has the spinner beside its text.
  return (
    <View style={styles.half}>
      <KitButton
        {...button}
        shadow="long"
        disabled={disabled}
        onPress={busy ? undefined : press}
        style={styles.button}
      >
        <View style={styles.content}>
          {busy === answer && <Spinner size="small" color={ink} />}
          <KitText
            textStyle="body"
            color={disabled ? inkDisabled : ink}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.5}
            style={styles.label}
          >
            {t(tl)}
          </KitText>
        </View>
      </KitButton>
      {busy && <View style={styles.cover} />}
    </View>
  );
}

/**
 * The buttons share the row equally. The veil covers the whole half and is rounded like a pill, so
 * that it does not show as a rectangle around the button.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  button: { paddingHorizontal: 8 },
  content: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flexShrink: 1 },
  cover: { ...StyleSheet.absoluteFill, borderRadius: 100, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
