/*
 * Collects addresses for an event and sends them as invitations. Typed text goes through addTyped
 * into the list kept by useGuestInvitations, which also checks, removes and sends; this component
 * draws the field, the rows and the send button. The parent keeps it mounted while the member list
 * is showing, so the collected addresses outlive a switch of view.
 */
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { afterClosing } from '@/components/dialogs/afterClosing';
import type { FormKitTextInputHandle } from '@/components/forms/FormKitTextInput';
import { KeyboardSpace } from '@/components/pages/KeyboardSpace';
import { EVENT_MAX_MEMBER_LIMIT } from '@/core/playlists/playlistConstants';
import { createConstrains, validator } from '@/i18n/forms/validators';
import type { TextKey } from '@/i18n/i18n';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { BaseItem } from '@/screens/members/shared/BaseItem';
import { LimitGuard } from '@/screens/members/shared/LimitGuard';
import { ListHeaderShadowContainer } from '@/screens/members/shared/ListHeaderShadowContainer';
import { MoreButton } from '@/screens/members/shared/MoreButton';
import { PersonHeader } from '@/screens/members/shared/PersonHeader';
import { SearchBar } from '@/screens/members/shared/SearchBar';
import { useThrottleToastMaxMemberShare } from '@/screens/members/shared/useThrottleToastMaxMemberShare';
import { useGuestInvitations } from './useGuestInvitations';

interface InviteGuestsProps {
  eventId: number;
  guestEmails: readonly string[];
  /** While it is hidden it keeps what was typed and collected. */
  isShown: boolean;
  /**
   * The parent works this out from the members plus the addresses just sent. LimitGuard receives
   * it together with the toast that names the limit.
   */
  isMaxMember: boolean;
  /**
   * Receives the addresses of a finished send; the parent uses them to return to the list and
   * start its closing timer.
   */
  onSent: (emails: string[]) => void;
}

/**
 * The validator returns something truthy for a bad address, hence the negation. The result only
 * steers the look, meaning the button's colour and the line under the typed text; whether an
 * address is accepted is decided by add.
 */
const canBeInvited = (newEmail: string) => !validator({ newEmail }, createConstrains(['newEmail']));

export function InviteGuests({ eventId, guestEmails, isShown, isMaxMember, onSent }: InviteGuestsProps) {
  const t = useTranslate();
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const sayFull = useThrottleToastMaxMemberShare();
  const { emails, add, remove, isSending, send } = useGuestInvitations(eventId, guestEmails, onSent);
  // No value is passed to the field, so emptying it takes this handle; resetting the state alone
  // would leave the old text visible.
  const field = useRef<FormKitTextInputHandle>(null);
  const [typed, setTyped] = useState('');
  const isValid = canBeInvited(typed);

  // The text stays only when it is no address, so the host can correct it. A duplicate also clears
  // the field, because add returns true for it after showing its toast.
  function addTyped() {
    if (!add(typed)) return;
    field.current?.removeText();
    setTyped('');
  }
  // Removal takes a second step in a bottom sheet, and afterClosing wraps the callback that takes
  // the address off the list. That callback can still be refused: remove does nothing but show a
  // toast while offline.
  const offerRemoval = (email: string) =>
    navigate('BottomSheet', {
      contentComponent: <PersonHeader name={email} />,
      buttons: [
        {
          testID: 'LeaveFrameOrRemove',
          tl: 'common.remove',
          textColor: 'red',
          onPress: afterClosing(() => remove(email)),
        },
      ],
    });
  // Draws both the address being typed and those collected. The typed row passes no action, since
  // there is nothing to remove yet. The two kinds sit in separate child slots, so typing an
  // address that is already collected does not make their keys clash.
  const addressRow = (email: string, tl: TextKey, action?: ReactNode) => (
    <BaseItem key={email} name={email} subText={t(tl)} showAvatar={false} isEmail actionComponent={action} />
  );

  return (
    <View style={isShown ? styles.fill : styles.hidden}>
      <LimitGuard fills isMaxMember={isMaxMember} onPressFull={() => sayFull(EVENT_MAX_MEMBER_LIMIT)}>
        <ListHeaderShadowContainer style={styles.entry}>
          <SearchBar
            ref={field}
            placeholderTl="common.Email"
            onChange={setTyped}
            onSubmitEditing={addTyped}
          />
          <GuardedButton
            testID="btnAddGuest"
            accessibilityLabel={t('common.add')}
            onPress={addTyped}
            style={[styles.add, isValid && styles.ready]}
          >
            <LumoraIcon name="back" size={24} color="white" style={styles.forward} />
          </GuardedButton>
        </ListHeaderShadowContainer>
        <ScrollView keyboardShouldPersistTaps="handled">
          {!!typed && addressRow(typed, isValid ? 'playlists.inviteByEmail' : 'playlists.invalidEmail')}
          {emails.map(email =>
            addressRow(
              email,
              'playlists.inviteByEmail',
              <MoreButton name={email} onPress={() => offerRemoval(email)} />,
            ),
          )}
        </ScrollView>
        <PrimaryButton
          tl="events.sentInvites"
          tp={{ count: emails.length }}
          checkConnection
          disabled={emails.length === 0}
          loading={isSending}
          onPress={send}
          style={[styles.send, { marginBottom: bottom + 20 }]}
        />
      </LimitGuard>
      <KeyboardSpace />
    </View>
  );
}

/**
 * Hiding by style instead of unmounting is what preserves the typed text and the list.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  add: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: color.disabled,
  },
  ready: { backgroundColor: color.teal700 },
  forward: { transform: [{ rotate: '180deg' }] },
  send: { marginTop: 12, marginHorizontal: 24 },
});
