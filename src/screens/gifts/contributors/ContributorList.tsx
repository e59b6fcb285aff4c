/*
 * Lists the owner and the contributors of a gift, with a button on each contributor's row that
 * opens a sheet for that person. The members come from the parent, while the request handed to the
 * shared people list names the action that loads them into the store. Scroll offsets go out
 * through a shared value that the parent also gives to the invite bar.
 */
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { GET_GIFT_CONTRIBUTORS } from '@/core/actionTypes';
import type { GiftContributor } from '@/core/records/giftRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { BaseItem } from '@/screens/members/shared/BaseItem';
import { MoreButton } from '@/screens/members/shared/MoreButton';
import { PeopleList } from '@/screens/members/shared/PeopleList';
import { RowLabel } from '@/screens/members/shared/RowLabel';
import { selectAvatar, selectUserProfile } from '@/state/selectors';
import { useContributorSheet } from './useContributorSheet';

interface ContributorListProps {
  giftId: number;
  members: readonly GiftContributor[];
  /**
   * Owned by the parent and written here with the vertical offset on each scroll event.
   */
  scroll: SharedValue<number>;
  /**
   * True in invite mode. The list component stays rendered and is only told to hide.
   */
  hide: boolean;
}

/** The last row clears the button that floats over the list. */
const SPACE_BELOW = 76;

/**
 * The signed-in user's own row, which has no sheet. Empty name parts are dropped before joining,
 * so a first name alone leaves no trailing space; with neither part the e-mail stands in as the
 * name.
 */
function OwnerItem() {
  const { first_name, last_name, old_email } = useSelector(selectUserProfile) ?? {};
  const url = useSelector(selectAvatar).source?.uri;
  const name = [first_name, last_name].filter(Boolean).join(' ');
  return (
    <BaseItem
      name={name || old_email}
      subText={name ? undefined : old_email}
      avatar={{ url }}
      isYou
      nameNumberOfLines={1}
      actionComponent={<RowLabel tl="playlists.owner" color="teal700" />}
    />
  );
}

/**
 * Until acceptedDate is set the second line says pending, in red. After that it holds the e-mail,
 * but only below a full name: without one the e-mail is already the first line.
 */
function ContributorItem({ member, onPressMore }: { member: GiftContributor; onPressMore: () => void }) {
  const t = useTranslate();
  const { fullName, email, avatarUrl, acceptedDate } = member;
  return (
    <BaseItem
      name={fullName || email}
      subText={acceptedDate ? fullName && email : t('friends.pendingFriend')}
      subTextStyle={!acceptedDate && styles.pending}
      avatar={{ url: avatarUrl }}
      showAvatar={!!fullName}
      isEmail
      nameNumberOfLines={1}
      subTextNumberOfLines={1}
      actionComponent={<MoreButton name={fullName || email} onPress={onPressMore} />}
    />
  );
}

export function ContributorList({ giftId, members, scroll, hide }: ContributorListProps) {
  const { bottom } = useSafeAreaInsets();
  const openSheet = useContributorSheet(giftId);
  // A bottom inset of 34 gives 34 + 76 = 110 of space below. Setting the shared value on scroll
  // doesn't render the list again.
  return (
    <PeopleList
      request={{ type: GET_GIFT_CONTRIBUTORS, payload: { giftId } }}
      hide={hide}
      spaceBelow={bottom + SPACE_BELOW}
      onScroll={({ nativeEvent }) => scroll.set(nativeEvent.contentOffset.y)}
    >
      <OwnerItem />
      {members.map(member => (
        <ContributorItem key={member.contributorId} member={member} onPressMore={() => openSheet(member)} />
      ))}
    </PeopleList>
  );
}

const styles = StyleSheet.create({ pending: { color: color.red } });
