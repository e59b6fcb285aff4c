/*
 * Lists an event's contributors as cards that open the guest's items when pressed. Two store
 * selections are joined for each guest: pending content, looked up by email, and approved items,
 * gathered from a list of lookups that are also keyed by email. Pending items come first in the
 * joined array, so they take the large picture and the front of the strip before any approved one
 * does. Whether any are pending also decides the colour of the dot beside the guest's name.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { splitName } from '@/components/avatar/splitName';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import type { CensoredContent, EventMember } from '@/core/records/eventRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation, useRouteParams } from '@/navigation/navigation';
import { useCreateSelectAllApprovedItems, useCreateSelectEventContributorsContent } from '@/state/selectors';
import { guestName } from '../guests/guestName';
import { Dot } from './Dot';
import { GuestPicture } from './GuestPicture';

/**
 * Serves both as the list's side padding and in the width of a card's large picture, so the two
 * stay in step: a window 390 wide gives a picture of 390 - 2 * 16 = 358.
 */
const MARGIN = 16;

interface GuestCardProps {
  guest: EventMember;
  items: CensoredContent[];
  /**
   * True while the guest has pending items. The red dot then gets a spoken label, since colour
   * alone tells a screen reader nothing; the green one has none.
   */
  isWaiting: boolean;
  onPress: () => void;
}

/**
 * The strip leaves out the picture already shown large and holds at most five more: of eight
 * items, index 0 is large and 1 to 5 are small. A single item appears in both places, so the strip
 * is never empty.
 */
function GuestCard({ guest, items, isWaiting, onPress }: GuestCardProps) {
  const t = useTranslate();
  const { width } = useWindowDimensions();
  const [first] = items;
  // A guest without items gets no card. The hooks stand above this return because React needs them
  // to run in the same order on every render.
  if (!first) return null;
  const name = guestName(guest);
  return (
    <GuardedButton onPress={onPress} style={styles.card}>
      <GuestPicture item={first} width={width - 2 * MARGIN} height={287} style={styles.rounded} />
      <View style={styles.row}>
        {(items.length > 1 ? items.slice(1, 6) : items).map(item => (
          <GuestPicture
            key={item.eventCensoredContentId}
            item={item}
            width={48}
            height={48}
            style={styles.rounded}
          />
        ))}
      </View>
      <View style={styles.row}>
        <MemberAvatar size="small" {...splitName(name)} />
        <View style={styles.shrinking}>
          <View style={styles.name}>
            <NText text={name} typeScale="heading4" numberOfLines={1} style={styles.shrinking} />
            <View {...(isWaiting && { role: 'img', accessibilityLabel: t('events.pendingApprovals') })}>
              <Dot tint={isWaiting ? 'red' : 'green'} />
            </View>
          </View>
          <NText text={guest.email} typeScale="bodyxs" color="grey600" numberOfLines={1} />
        </View>
      </View>
    </GuardedButton>
  );
}

export function EventContributorsAlbum() {
  const { eventId = 0 } = useRouteParams<'EventContributorsAlbum'>();
  const { push } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { list, contents } = useSelector(useCreateSelectEventContributorsContent({ eventId }));
  const approved = useSelector(useCreateSelectAllApprovedItems({ eventId }));
  return (
    <ScrollView contentContainerStyle={{ paddingHorizontal: MARGIN, paddingBottom: bottom + 24 }}>
      <NText role="heading" tl="events.contributors" typeScale="heading1" />
      <NText tl="events.moderateContributors" typeScale="bodySmall" color="neutralLight" mt={8} />
      {list.map(guest => {
        const { email, eventGuestId, firstName, lastName } = guest;
        // A guest without an entry gets an empty array, so the card falls back to approved items
        // and a green dot.
        const pending = contents[email] ?? [];
        return (
          <GuestCard
            key={eventGuestId}
            guest={guest}
            items={[...pending, ...approved.flatMap(byEmail => byEmail[email] ?? [])]}
            isWaiting={pending.length > 0}
            onPress={() =>
              push('EventContributorItems', { eventId, email, eventGuestId, firstName, lastName })
            }
          />
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 24, gap: 8 },
  rounded: { borderRadius: 8, overflow: 'hidden', backgroundColor: color.grey100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexDirection: 'row', alignItems: 'center' },
  shrinking: { flexShrink: 1 },
});
