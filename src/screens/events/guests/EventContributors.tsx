/*
 * Shows an event's members and, within the same screen, the form for inviting more. The route
 * params hold the state: isInviteMode picks the view and eventContributors carries the addresses
 * just sent. After a send, InviteGuests reports them through onSent, setIsInvite returns to the
 * list, and a timer closes the screen.
 */
import { useCallback, useEffect, useLayoutEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HeaderButton } from '@/components/headers/HeaderButton';
import { headerEdge } from '@/components/headers/headerEdge';
import { NoInternetBar } from '@/components/NoInternetBar';
import { NText } from '@/components/text/NText';
import { EVENT_MAX_MEMBER_LIMIT } from '@/core/playlists/playlistConstants';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useSteeredBack } from '@/screens/members/shared/useSteeredBack';
import {
  useCreateSelectContributorsByEventHostId,
  useCreateSelectStepDataByEventHostId,
} from '@/state/selectors';
import { GuestList } from './GuestList';
import { InviteGuests } from './InviteGuests';

const CLOSE_AFTER_SEND_MS = 1500;

export function EventContributors() {
  const t = useTranslate();
  const params = useRouteParams<'EventContributors'>();
  const { eventId = 0, isInviteMode = false, eventContributors = [], origin = 'onboarding' } = params;
  const { navigate, setParams, setOptions } = useAppNavigation();
  const close = useCloseScreen();
  const { list: members = [], emails = [] } = useSelector(
    useCreateSelectContributorsByEventHostId({ eventHostId: eventId }),
  );
  const invited = useSelector(
    useCreateSelectStepDataByEventHostId({ eventHostId: eventId, stepKey: 'addContributor' }),
  );
  const hasSent = eventContributors.length > 0;

  // Omitting sent empties eventContributors, so reopening the form during the countdown turns
  // hasSent false and thereby cancels the close.
  const setIsInvite = useCallback(
    (isInvite: boolean, sent: string[] = []) =>
      setParams({ isInviteMode: isInvite, eventContributors: sent }),
    [setParams],
  );
  // The header button closes over the mode, so it is set again when the mode changes; in the
  // invite form it yields false and nothing is drawn.
  useLayoutEffect(() => {
    const headerRight = () =>
      !isInviteMode && (
        <HeaderButton
          icon="friends-add"
          label={t('events.inviteAlbum')}
          color={color.neutralBase}
          onPress={() => setIsInvite(true)}
          style={headerEdge}
        />
      );
    setOptions({ headerRight });
  }, [t, isInviteMode, setIsInvite, setOptions]);

  // Back unwinds one level: from the form to the list, from the list to the checklist during
  // onboarding, otherwise out of the screen. The doneKey goes along only after a send.
  useSteeredBack(() => {
    if (isInviteMode) {
      Keyboard.dismiss();
      setIsInvite(false);
    } else if (origin === 'onboarding') {
      navigate('EventSetupSteps', { eventId, doneKey: hasSent ? 'addContributor' : undefined });
    } else close();
  });
  useEffect(() => {
    if (!hasSent) return;
    const timer = setTimeout(close, CLOSE_AFTER_SEND_MS);
    return () => clearTimeout(timer);
  }, [hasSent, close]);

  // Invited addresses that have not joined yet: with A and B invited and B already among the
  // event's emails, only A remains.
  const inviteSent = (invited?.list ?? []).filter(email => !emails.includes(email));
  return (
    <View style={styles.page}>
      <NText
        role="heading"
        tl={isInviteMode ? 'events.inviteAlbum' : 'events.albumMembers'}
        typeScale="heading2NotoSans"
        mh={16}
        mb={12}
      />
      {!isInviteMode && <GuestList eventId={eventId} members={members} inviteSent={inviteSent} />}
      <InviteGuests
        eventId={eventId}
        guestEmails={emails}
        isShown={isInviteMode}
        isMaxMember={eventContributors.length + members.length >= EVENT_MAX_MEMBER_LIMIT}
        onSent={sent => setIsInvite(false, sent)}
      />
      <NoInternetBar />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
