/*
 * Draws an album's password in a bordered button and provides the handler that copies it. The two
 * are not tied together: the box just calls onPress, so the screen decides what a tap does, and
 * EventQRCode passes the copy handler.
 */
import { StyleSheet } from 'react-native';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { oneStop } from '@/kit/spoken/oneStop';
import { color } from '@/kit/theme/colorPalette';
import { clipboard } from '@/platform/clipboard';
import { useToast } from '@/state/notifications/toastHooks';

/** Shows the password of an album as it is: the host has to tell it to the guests. */
export function PasswordBox({
  password,
  hitSlop,
  onPress,
}: {
  password: string;
  hitSlop?: number;
  onPress: () => void;
}) {
  const t = useTranslate();
  // Without a password the box invites the user to set one, in grey. The same text goes into the
  // spoken label, so both stay in step.
  const text = password || t('events.setPassword');
  return (
    <GuardedButton
      {...oneStop(`${t('events.password')}, ${text}`)}
      testID="btnAlbumPassword"
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.box}
    >
      <NText
        text={text}
        typeScale="heading3"
        color={password ? 'neutralDark' : 'grey300'}
        numberOfLines={1}
      />
    </GuardedButton>
  );
}

/**
 * The handler keeps the password of the render that made it, so take a fresh one on each render.
 */
export function useCopyPassword(password: string) {
  const t = useTranslate();
  const toast = useToast();
  return () => {
    // With no password the clipboard keeps what it holds, and no toast claims that something was
    // copied.
    if (!password) return;
    clipboard.setText(password);
    toast.say(t('events.passwordCopied'));
  };
}

const styles = StyleSheet.create({
  box: {
    height: 56,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color.grey300,
  },
});
