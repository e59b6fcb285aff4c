/*
 * Builds the confirmation questions for refusing a friend request, ending a friendship and
 * withdrawing a request. `wording` supplies the shared texts and layout, and each question adds a
 * `request` function, which turns the dialog's callbacks into the action to dispatch. Nothing is
 * sent from here.
 */
import { StyleSheet, View } from 'react-native';
import type { Question } from '@/components/dialogs/confirmAndRun';
import { LegacyTText } from '@/components/text/LegacyTText';
import { NText } from '@/components/text/NText';
import * as types from '@/core/actionTypes';
import { FRIEND_REJECT } from '@/core/commonConstants';
import type { Friend, FriendInvite } from '@/core/records/friendRecords';
import type { TextKey } from '@/i18n/i18n';
import { color } from '@/kit/theme/colorPalette';

/** Holds the name's place while the text is split at its tags, so that a name is never read as one. */
const NAME = '\ufffc';

/**
 * Without a `name` the placeholder is replaced by nothing, which is what the withdrawal relies on.
 */
function wording(descriptionTl: TextKey, confirmTl: TextKey, name = ''): Omit<Question, 'request'> {
  const titleTl = 'common.confirmation';
  // The replacement is a function because a plain string would have sequences such as `$&`
  // expanded by `replace`, and a name has to appear as it was typed.
  const nameLook = { style: styles.name, formatText: (text: string) => text.replace(NAME, () => name) };
  return {
    titleTl,
    descriptionTl,
    confirmTl,
    contentComponent: (
      <View style={styles.content}>
        <LegacyTText tl={titleTl} role="heading" textStyle="headline" color="black" textAlign="center" />
        <NText
          tl={descriptionTl}
          tp={{ requesterName: NAME }}
          linkTextParams={nameLook}
          color="grey03"
          align="center"
        />
      </View>
    ),
  };
}

/**
 * An absent part counts as empty and the trim drops the space it leaves: a last name "Lee" alone
 * gives "Lee", and no names give an empty string.
 */
export const requesterName = ({ requesterFirstName = '', requesterLastName = '' }: Partial<FriendInvite>) =>
  `${requesterFirstName} ${requesterLastName}`.trim();

export const declineQuestion = (invite: FriendInvite): Question => ({
  ...wording('friends.rejectFriendInviteConfirm', 'common.decline', requesterName(invite)),
  request: callbacks => ({
    type: types.REJECT_FRIEND_INVITE,
    payload: { requester: invite.requester, type: FRIEND_REJECT, ...callbacks },
  }),
});

/** Ends a friendship, or takes back the request for one. */
export function unfriendQuestion({ status, fullName, username, email = username }: Friend): Question {
  // Any status but "pending", an absent one included, is treated as a friendship to remove. In
  // both branches the person is identified by `email`, or by `username` where there is no email.
  if (status !== 'pending') {
    return {
      ...wording('friends.removeFriendConfirm', 'common.remove', fullName),
      request: callbacks => ({ type: types.REMOVE_FRIEND, payload: { lookupKey: email, ...callbacks } }),
    };
  }
  const type = types.REJECT_FRIEND_INVITE;
  return {
    ...wording('friends.withdrawFriendInviteConfirm', 'common.ok'),
    // The service tells a withdrawal from a refusal by this very value.
    request: callbacks => ({ type, payload: { requester: email, type, ...callbacks } }),
  };
}

const styles = StyleSheet.create({ content: { padding: 24, gap: 8 }, name: { color: color.blue } });
