/*
 * Lists the people of an event in three parts: the owner, the guests who joined and the addresses
 * still waiting. PeopleList gets the request for the members, while the rows are drawn from the
 * props that the parent reads from the store. Only joined guests have a button for the action
 * sheet.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import type { EventMember } from '@/core/records/eventRecords';
import type { TextKey } from '@/i18n/i18n';
import { BaseItem } from '@/screens/members/shared/BaseItem';
import { MoreButton } from '@/screens/members/shared/MoreButton';
import { PeopleList } from '@/screens/members/shared/PeopleList';
import { RowLabel } from '@/screens/members/shared/RowLabel';
import type { RootState } from '@/state/rootState';
import { guestName } from './guestName';
import { useGuestSheet } from './useGuestSheet';

const oneLine = { nameNumberOfLines: 1, subTextNumberOfLines: 1 };

/**
 * The owner comes from the signed-in user's profile, not from the members.
 */
function EventOwnerItem() {
  const profile = useSelector((state: RootState) => state.user.profile);
  const url = useSelector((state: RootState) => state.avatar.source?.uri);
  // Trimming removes the stray space when one name is missing. With both missing, the address
  // becomes the title and is left out below, so it does not appear twice.
  const name = `${profile?.first_name ?? ''} ${profile?.last_name ?? ''}`.trim();
  return (
    <BaseItem
      {...oneLine}
      isYou
      name={name || profile?.old_email}
      subText={name ? undefined : profile?.old_email}
      avatar={{ url }}
      actionComponent={<RowLabel tl="playlists.owner" color="teal700" />}
    />
  );
}

function GuestRow({ guest, onPressMore }: { guest: EventMember; onPressMore: () => void }) {
  // An empty fullName is kept by ??, so the row then shows the address without an avatar; only
  // null or undefined falls back to guestName.
  const name = guest.fullName ?? guestName(guest);
  return (
    <BaseItem
      {...oneLine}
      name={name || guest.email}
      subText={guest.email}
      showAvatar={!!name}
      isEmail
      avatar={{ url: guest.avatarUrl }}
      actionComponent={
        <>
          {guest.status === 'banned' && <RowLabel tl="events.blocked" color="red" />}
          <MoreButton name={name || guest.email} onPress={onPressMore} />
        </>
      }
    />
  );
}

interface GuestListProps {
  eventId: number;
  members: readonly EventMember[];
  /** Addresses that were invited and have not joined. */
  inviteSent: readonly string[];
}

export function GuestList({ eventId, members, inviteSent }: GuestListProps) {
  const { bottom } = useSafeAreaInsets();
  // One opener serves all rows; the guest is passed at the press.
  const openSheet = useGuestSheet(eventId);
  // An empty group gets no heading, since a count of 0 yields false.
  const heading = (tl: TextKey, count: number) =>
    count > 0 && (
      <NText role="heading" tl={tl} tp={{ count }} typeScale="heading4Lg" mh={16} mt={20} mb={4} />
    );
  return (
    <PeopleList request={{ type: types.LIST_EVENT_MEMBERS, payload: { eventId } }} spaceBelow={bottom + 50}>
      <EventOwnerItem />
      {heading('playlists.members', members.length)}
      {members.map(guest => (
        <GuestRow key={guest.eventGuestId} guest={guest} onPressMore={() => openSheet(guest)} />
      ))}
      {heading('events.inviteSent', inviteSent.length)}
      {inviteSent.map(email => (
        <BaseItem key={email} name={email} showAvatar={false} isEmail />
      ))}
    </PeopleList>
  );
}
