/*
 * A controlled multiline input that checks each new text before its owner hears of it. A text that
 * is too long or has too many lines is not passed on, so `value` stays as the owner last set it,
 * and a toast gives the reason. The toasts are throttled, because typing against a limit would
 * otherwise raise one at each key. A local count feeds the counter in the corner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leadingAndLast } from '@/core/leadingAndLast';
import { steadyNow } from '@/core/steadyNow';
import { useTranslate } from '@/i18n/useTranslate';
import { fieldSurface } from '@/kit/forms/fieldSurface';
import { KitText } from '@/kit/text/KitText';
import { TextInput } from '@/kit/text/TextInput';
import { color } from '@/kit/theme/colorPalette';
import { FONT_FAMILY_BODY } from '@/platform/appConfig';
import { isIOS } from '@/platform/os';
import { useToast } from '@/state/notifications/toastHooks';

interface MessageFieldProps {
  value: string;
  placeholder: string;
  /** Hears only of texts that fit. */
  onChange: (text: string) => void;
  /** A toast that was held back comes when its pause ends; otherwise it is dropped. */
  repeatsToasts?: boolean;
}

const MAX_LENGTH = 120;
const MAX_LINES = 3;
const TOAST_PAUSE_MS = 4000;

/**
 * Runs the first call at once and drops those that follow within the pause. Dropped calls don't
 * prolong it: with 4000 ms, calls at 0, 3000 and 5000 run the first and the third. Starting from
 * minus infinity lets the very first call through whatever the clock says.
 */
function leadingOnly(run: () => void, pauseMs: number) {
  let last = Number.NEGATIVE_INFINITY;
  return () => {
    if (steadyNow() - last < pauseMs) return;
    last = steadyNow();
    run();
  };
}

/** A short message for a card: at most 120 characters in three lines, counted from the first change on. */
export function MessageField({ value, placeholder, onChange, repeatsToasts = false }: MessageFieldProps) {
  const t = useTranslate();
  const toast = useToast();
  // Starts at 0 even when `value` already holds text, so the counter stays away until a change has
  // been counted.
  const [count, setCount] = useState(0);
  // Kept in state because each throttle remembers when it last ran; one built anew at each render
  // would forget that and let every toast through. It follows that `repeatsToasts`, `t` and
  // `toast` are those of the first render. The two limits have separate throttles, so one toast
  // doesn't hold back the other.
  const [say] = useState(() => {
    const throttle = repeatsToasts ? leadingAndLast : leadingOnly;
    return {
      tooLong: throttle(() => {
        toast.say(t('common.maxCharactersReached'));
      }, TOAST_PAUSE_MS),
      tooManyLines: throttle(() => {
        toast.fail(t('playlists.gifting.maxLinesBreaks'));
      }, TOAST_PAUSE_MS),
    };
  });

  // With `maxLength` the system would cut a pasted text short in place of refusing it.
  function change(text: string) {
    // Exactly 120 characters still fit. The length is in UTF-16 units, so many emoji count as two
    // or more.
    if (text.length > MAX_LENGTH) return say.tooLong();
    setCount(text.length);
    // Only typed line breaks count, not lines that wrap: two breaks make three parts and pass, a
    // third break is refused.
    if (text.split('\n').length > MAX_LINES) return say.tooManyLines();
    onChange(text);
  }

  return (
    <View style={styles.box}>
      <TextInput
        testID="tiGreetMessage"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={color.grey500}
        value={value}
        multiline
        autoCorrect={false}
        allowFontScaling={false}
        keyboardType={isIOS ? 'ascii-capable' : 'default'}
        onChangeText={change}
        onKeyPress={() => value.length >= MAX_LENGTH && say.tooLong()}
        style={[fieldSurface, styles.input]}
      />
      {count > 0 && (
        <KitText
          textStyle="callout"
          color="grey600"
          style={styles.counter}
        >{`${count}/${MAX_LENGTH}`}</KitText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: color.grey300,
    backgroundColor: color.grey50,
  },
  input: {
    height: 176,
    padding: 16,
    paddingBottom: 34,
    borderRadius: 8,
    fontFamily: FONT_FAMILY_BODY,
    fontSize: 18,
    color: color.grey900,
    textAlignVertical: 'top',
  },
  counter: { position: 'absolute', right: 12, bottom: 8, pointerEvents: 'none' },
});
