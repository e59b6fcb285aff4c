import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionDialog } from '@/components/dialogs/ActionDialog';
import { ActionTitle } from '@/components/dialogs/ActionTitle';
import { FormKitTextInput } from '@/components/forms/FormKitTextInput';
import i18n from '@/i18n/i18n';
import { useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useToast } from '@/state/notifications/toastHooks';

const SHORTEST = 8;
const LONGEST = 100;

function complaintAbout({ length }: string) {
  if (length === 0) return i18n.t('common.fieldRequired');
  if (length < SHORTEST) return i18n.t('events.tooShort', { field: 'password', length: SHORTEST });
  return length > LONGEST ? i18n.t('common.maxCharacters', { length: LONGEST }) : undefined;
}

export function EventPlaylistPasswordDialog() {
  const { password = '', setter } = useRouteParams<'EventPlaylistPasswordDialog'>();
  const close = useCloseScreen();
  const toast = useToast();
  const [typed, setTyped] = useState(password);

  function submit() {
    const complaint = complaintAbout(typed);
    if (complaint) return toast.fail(complaint);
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
            accessibilityLabel={i18n.t('events.albumPass')}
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
