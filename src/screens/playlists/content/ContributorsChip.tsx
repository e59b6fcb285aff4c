/*
 * Shows a chip that opens the guests' contributions to an event. Two selectors made for the event
 * supply the undecided and the approved items, and from these come the text colour, the dot and
 * what a press does.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { RedDot } from '@/components/avatar/RedDot';
import { GuardedButton } from '@/components/buttons/GuardedButton';
import { NText } from '@/components/text/NText';
import { useTranslate } from '@/i18n/useTranslate';
import { color } from '@/kit/theme/colorPalette';
import { useAppNavigation } from '@/navigation/navigation';
import { useToast } from '@/state/notifications/toastHooks';
import { useCreateSelectAllApprovedItems, useCreateSelectEventContributorsContent } from '@/state/selectors';

/** Leads to what an event's guests have sent; the dot says that some of it waits for a decision. */
export function ContributorsChip({ playlistId, eventId }: { playlistId: number; eventId: number }) {
  const t = useTranslate();
  const toast = useToast();
  const navigation = useAppNavigation();
  const { contents } = useSelector(useCreateSelectEventContributorsContent({ eventId }));
  const approved = useSelector(useCreateSelectAllApprovedItems({ eventId }));
  // The contents are lists under keys, and a key may hold an empty list, so the lengths are
  // checked: one empty list and one with two items still means waiting.
  const isWaiting = Object.values(contents).some(items => items.length > 0);
  // Approved items alone keep the chip active without a dot; only when both are missing does a
  // press give a toast instead of the album.
  const isEmpty = !isWaiting && approved.length === 0;
  return (
    <GuardedButton
      testID="btnContributors"
      hitSlop={12}
      onPress={() => {
        if (isEmpty) toast.say(t('common.Empty'));
        else navigation.push('EventContributorsAlbum', { playlistId, eventId });
      }}
      style={styles.chip}
    >
      <NText tl="events.contributors" typeScale="bodyxs" color={isEmpty ? 'grey400' : 'teal700'} />
      {isWaiting && <RedDot scale={0.4} />}
    </GuardedButton>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 24,
    marginLeft: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.mistBlue03,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
