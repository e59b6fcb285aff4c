/*
 * Lets the user type an event password and hands the accepted text back through a callback taken
 * from the route parameters. The text stays in local state until submit runs, from the set button
 * or from the keyboard. A complaint about its length goes to a toast and leaves the dialog open;
 * otherwise the setter gets the text first and the screen closes after it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionTitle } from '@/components/dialogs/ActionTitle';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import type { Translate } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';

const SHORTEST = 8;
/**
 * Lower than the input's own limit of 254 characters, so a longer password can be typed and is
 * answered with a complaint instead of being cut off silently.
 */
const LONGEST = 100;

/**
 * Gives the translated complaint, or undefined when the length is fine. Both bounds are inclusive:
 * 8 and 100 pass, 7 and 101 do not. Zero is tested first, because it is below 8 too and would
 * otherwise be called too short. Spaces count like other characters.
 */
function complaintAbout(t: Translate, { length }: string) {
  if (length === 0) return t('common.fieldRequired');
  if (length < SHORTEST) return t('events.tooShort', { field: 'password', length: SHORTEST });
  return length > LONGEST ? t('common.maxCharacters', { length: LONGEST }) : undefined;
}

export function EventPlaylistPasswordDialog() {
  const t = useTranslate();
  const { password = '', setter } = useRouteParams<'EventPlaylistPasswordDialog'>();
  const close = useCloseScreen();
  const toast = useToast();
  const [typed, setTyped] = useState(password);

  function submit() {
    const complaint = complaintAbout(t, typed);
    if (complaint) return toast.fail(complaint);
    // Without a setter in the route the dialog still closes and the typed text is dropped.
    setter?.(typed);
    close();
  }
  return (
    <ActionDialog
      titleTl="events.albumPass"
      contentComponent={
        <View style={styles.content}>
          <ActionTitle tl="events.albumPass" />
          <FormKitTextInput
            testID="tiAlbumPassword"
            accessibilityLabel={t('events.albumPass')}
            defaultValue={password}
            size="xmedium"
            keyboardType="email-address"
            autoComplete="off"
            autoCorrect={false}
            autoCapitalize="none"
            autoFocus
            highlight
            blurOnSubmit={false}
            maxLength={254}
            onChange={setTyped}
            onSubmitEditing={submit}
          />
        </View>
      }
      buttons={[
        { tl: 'common.cancel', textColor: 'grey04' },
        { tl: 'events.set', textColor: 'teal700', onPress: submit },
      ]}
    />
  );
}

const styles = StyleSheet.create({ content: { padding: 24, gap: 16 } });
