/*
 * Lays out one invitation with avatar, name, status line and the two answers. It serves friend
 * requests and album invitations alike, so it takes the finished status text and two callbacks and
 * knows nothing of what an answer does. `Answer` draws both buttons and disables them while there
 * is no connection.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MemberAvatar } from '@/components/avatar/MemberAvatar';
import { useLargeText } from '@/components/shownState';
import type { FriendInvite } from '@/core/records/friendRecords';
import { useTranslate } from '@/i18n/useTranslate';
import { LumoraIcon } from '@/kit/icons/LumoraIcon';
import { debounceWrapper } from '@/kit/press/pressGuards';
import { KitText } from '@/kit/text/KitText';
import { color } from '@/kit/theme/colorPalette';
import { selectIsConnected } from '@/state/selectors';
import { requesterName } from '../friendQuestions';
import { rowStyles } from './rowStyles';

interface InviteListItemProps {
  /**
   * Only what the row draws is asked for, which lets an album owner be passed as a pair of names
   * without a `requester` or a picture.
   */
  invite: Pick<FriendInvite, 'requesterFirstName' | 'requesterLastName' | 'avatar'>;
  status: string;
  highlighted?: boolean;
  onAccept: () => void;
  onReject: () => void;
}

/**
 * Stands outside `Answer` so that its component type survives each render and the buttons are not
 * remounted.
 */
const Touchable = debounceWrapper(TouchableOpacity);

function Answer({
  accepts = false,
  name,
  onPress,
}: {
  /**
   * Left out, the button declines. This one flag decides label, test id, icon and colours, so they
   * cannot contradict each other.
   */
  accepts?: boolean;
  name: string;
  onPress: () => void;
}) {
  const t = useTranslate();
  const isConnected = useSelector(selectIsConnected);
  // The person's name is part of the label because a screen reader would otherwise meet the same
  // two labels in each row.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${t(accepts ? 'common.accept' : 'common.decline')}: ${name}`}
      testID={accepts ? 'Check' : 'Close'}
      disabled={!isConnected}
      onPress={onPress}
      style={styles.target}
    >
      <View style={[styles.circle, accepts ? styles.accept : styles.decline, !isConnected && styles.faded]}>
        <LumoraIcon name={accepts ? 'check' : 'close'} size={16} color={accepts ? 'white' : 'red'} />
      </View>
    </Touchable>
  );
}

/** Somebody who waits for the user's answer. */
export function InviteListItem({ invite, status, highlighted, onAccept, onReject }: InviteListItemProps) {
  const largeText = useLargeText();
  const name = requesterName(invite);
  // The highlight is optional; album invitations ask for it, friend requests do not.
  return (
    <View style={[rowStyles.row, highlighted && styles.highlighted]}>
      <MemberAvatar
        size="default"
        firstName={invite.requesterFirstName}
        lastName={invite.requesterLastName}
        source={{ uri: invite.avatar?.url }}
      />
      <View style={rowStyles.texts}>
        <KitText textStyle={largeText ? 'headline' : 'body'} color="black" numberOfLines={1} isSensitive>
          {name}
        </KitText>
        <KitText textStyle={largeText ? 'subhead' : 'footnote'} color="grey04">
          {status}
        </KitText>
      </View>
      <View style={styles.answers}>
        <Answer name={name} onPress={onReject} />
        <Answer accepts name={name} onPress={onAccept} />
      </View>
    </View>
  );
}

/**
 * A target of 44 around a circle of 32 leaves an invisible rim of 6 on each side. The margin of -6
 * takes that rim back, so the outer circle ends at the row's padding while the area to press stays
 * large.
 */
const styles = StyleSheet.create({
  highlighted: { backgroundColor: color.mistBlue02 },
  answers: { flexDirection: 'row', marginHorizontal: -6 },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  accept: { backgroundColor: color.blue },
  decline: { borderWidth: 1, borderColor: color.red },
  faded: { opacity: 0.5 },
});
